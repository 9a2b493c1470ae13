namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>The cards of a hand, and the side bets that they have decided.</summary>
public sealed record FourCardPokerDeal(FourCardDeal Cards, BetResult AceUp, BetResult AceBaby, BetResult Prime);
