using Casino.Games.HoldemDealer;

namespace Casino.Games.Carnival.ThreeCardPoker;

/// <summary>What the bets pay beside even money. Settlement, settings and payout panel read the same lists.</summary>
public static class ThreeCardPokerPayTables
{
    /// <summary>Times the Ante. A mini royal is a straight flush here.</summary>
    public static IReadOnlyList<PayRow> AnteBonus { get; } =
    [
        new("Straight flush", 5, ThreeCardHandRank.STRAIGHT_FLUSH_RANK),
        new("Three of a kind", 4, ThreeCardHandRank.THREE_OF_KIND_RANK),
        new("Straight", 1, ThreeCardHandRank.STRAIGHT_RANK),
    ];

    /// <summary>For a hand that has won.</summary>
    public static IReadOnlyList<PayRow> Blind { get; } =
    [
        new("Mini royal", 100, ThreeCardHandRank.ROYAL_FLUSH_RANK),
        new("Straight flush", 20, ThreeCardHandRank.STRAIGHT_FLUSH_RANK),
        new("Three of a kind", 10, ThreeCardHandRank.THREE_OF_KIND_RANK),
        new("Straight", 2, ThreeCardHandRank.STRAIGHT_RANK),
        new("Flush", 1, ThreeCardHandRank.FLUSH_RANK),
        new("Anything less", Odds.Push),
    ];

    public static SettingSideBet PairPlus { get; } = new("Pair Plus",
        () => PlayerPrefKey.ThreeCardPokerPairPlusOption, PayoutTables.ThreeCard, () => PlayerPrefKey.ThreeCardTableOption + Utility.GetGameName(), firstPayTable: 2);

    public static SettingSideBet PairSuited { get; } = new("Pair/Suited", PlayerPrefKey.ThreeCardPokerPairSuitedOption, ThreeCardHoldemPayTables.PairSuited);

    public static SettingSideBet StraightUp { get; } = new("Straight/Up", PlayerPrefKey.ThreeCardPokerStraightUpOption, ThreeCardHoldemPayTables.StraightUp);
}
