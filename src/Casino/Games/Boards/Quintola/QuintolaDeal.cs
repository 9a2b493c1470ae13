namespace Casino.Games.Boards.Quintola;

/// <summary>Five cards, their hand, and the bets in the order in which they were made, all settled.</summary>
public sealed record QuintolaDeal(IReadOnlyList<int> Cards, CardHand Hand, IReadOnlyList<(QuintolaBetSlot Slot, BetResult Result)> Bets);
