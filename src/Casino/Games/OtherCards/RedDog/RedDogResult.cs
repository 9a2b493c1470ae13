namespace Casino.Games.OtherCards.RedDog;

/// <summary>The third card, and the bets that it has settled.</summary>
public sealed record RedDogResult(int CardID, BetResult Ante, BetResult Raise);
