namespace Casino.Games.Flush.NineCard;

/// <summary>The first three cards of a hand, and the side bet that they have decided.</summary>
public sealed record NineCardFortuneFlushDeal(IReadOnlyList<int> UserCards, FlushBetResult First3);
