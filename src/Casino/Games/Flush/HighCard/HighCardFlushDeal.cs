namespace Casino.Games.Flush.HighCard;

/// <summary>The cards of a hand against the dealer, and the side bets that they have decided.</summary>
/// <param name="HighestRaiseCount">The most antes that the player may raise.</param>
public sealed record HighCardFlushDeal(IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, HighCardFlushSideBets SideBets, int HighestRaiseCount);
