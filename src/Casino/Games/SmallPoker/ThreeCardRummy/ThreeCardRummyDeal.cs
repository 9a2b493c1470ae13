namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>A new hand, with what the player's three cards have won by themselves.</summary>
public sealed record ThreeCardRummyDeal(
    IReadOnlyList<int> UserCards, IReadOnlyList<int> DealerCards, int PlayerPoints, BetResult PairPlus, BetResult Bonus, ThreeCardRummyBonusBetWinType BonusWinType);
