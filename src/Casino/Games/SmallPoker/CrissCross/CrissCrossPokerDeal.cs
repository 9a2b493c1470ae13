namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>The seven cards of a hand.</summary>
/// <param name="Column">From the top; its second card is the centre of the cross.</param>
/// <param name="Row">The cards left and right of the centre.</param>
public sealed record CrissCrossPokerDeal(IReadOnlyList<int> Column, IReadOnlyList<int> Row, IReadOnlyList<int> UserCards);
