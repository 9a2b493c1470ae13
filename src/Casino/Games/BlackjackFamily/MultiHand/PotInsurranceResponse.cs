namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>What the dealer has found under an ace. Insurance that was declined has no stake.</summary>
public sealed record PotInsurranceResponse(BetResult Insurance, bool IsDealerHaveBlackjack);
