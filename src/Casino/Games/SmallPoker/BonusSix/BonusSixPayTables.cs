namespace Casino.Games.SmallPoker.BonusSix;

/// <summary>What a hand pays. Settlement and payout panel read the same list.</summary>
public static class BonusSixPayTables
{
    /// <summary>For the ante and the two further bets alike.</summary>
    public static IReadOnlyList<PayRow> Main { get; } =
    [
        .. PayoutTables.FromRoyalFlushDown(1000, 100, 50, 20, 6, 4, 3, 2),
        new("Sixes or better", 1, CardHandRank.ONE_PAIR_RANK + CardRankNumber.Six),
        new("Anything less", Odds.Lost),
    ];
}
