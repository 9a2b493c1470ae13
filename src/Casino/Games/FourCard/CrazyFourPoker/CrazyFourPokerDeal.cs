namespace Casino.Games.FourCard.CrazyFourPoker;

/// <summary>The cards of a hand, and the side bet that they have decided.</summary>
public sealed record CrazyFourPokerDeal(FourCardDeal Cards, BetResult QueenUp);
