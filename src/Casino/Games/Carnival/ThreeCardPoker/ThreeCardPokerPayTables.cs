using Casino.Games.HoldemDealer;

namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>What the bets pay beside even money. Settlement, settings and payout panel read the same lists.</summary>
public static class ThreeCardPokerPayTables
{
    /// <summary>Times the Ante.</summary>
    public static IReadOnlyList<PayRow> AnteBonus { get; } = PayoutTables.ThreeCardsFromStraightFlushDown(5, 4, 1);

    /// <summary>For a hand that has won.</summary>
    public static IReadOnlyList<PayRow> Blind { get; } =
    [
        new("Mini royal", 100, ThreeCardHandRank.ROYAL_FLUSH_RANK),
        .. PayoutTables.ThreeCardsFromStraightFlushDown(20, 10, 2, 1),
        new("Anything less", Odds.Push),
    ];

    public static SettingSideBet PairPlus { get; } = new("Pair Plus",
        () => PlayerPrefKey.ThreeCardPokerPairPlusOption, PayoutTables.ThreeCard, () => PlayerPrefKey.ThreeCardTableOption + Utility.GetGameName(), firstPayTable: 2);

    public static SettingSideBet PairSuited { get; } = new("Pair/Suited", PlayerPrefKey.ThreeCardPokerPairSuitedOption, ThreeCardHoldemPayTables.PairSuited);

    public static SettingSideBet StraightUp { get; } = new("Straight/Up", PlayerPrefKey.ThreeCardPokerStraightUpOption, ThreeCardHoldemPayTables.StraightUp);
}
