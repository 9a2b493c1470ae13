namespace Casino.Games.Flush.Rush;

/// <summary>The seven cards of a hand, and the side bet that its first four have decided.</summary>
public sealed record FlushRushDeal(IReadOnlyList<int> Cards, MisStudFlushRushAllOrNothingResult AllOrNothing);
