namespace Casino.Games.OtherCards.PokerWar;

/// <summary>The player's card and the dealer's two.</summary>
public sealed record PokerWarDeal(int UserCardID, IReadOnlyList<int> DealerCards);
