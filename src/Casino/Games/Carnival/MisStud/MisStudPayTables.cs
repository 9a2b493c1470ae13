namespace Casino.Games.Carnival.MisStud;

/// <summary>What Mississippi Stud pays. Settlement, settings and payout panel read the same lists.</summary>
public static class MisStudPayTables
{
    /// <summary>For the ante and every raise.</summary>
    public static IReadOnlyList<PayRow> Main { get; } =
    [
        .. PayoutTables.FromRoyalFlushDown(500, 100, 40, 10, 6, 4, 3, 2),
        new("Jacks or better", 1, CardHandRank.ONE_PAIR_RANK + CardRankNumber.Jack),
        new("Sixes to tens", Odds.Push, CardHandRank.ONE_PAIR_RANK + CardRankNumber.Six),
        new("Anything less", Odds.Lost),
    ];

    /// <summary>This table offers no choice: it always pays 50, 40, 30, 6, 3 and 1 to 1.</summary>
    public static SettingSideBet ThreeCard { get; } = new("Three Card Bonus", PlayerPrefKey.MisStudThreeCardOption, PayoutTables.ThreeCard[1]);

    public static SettingSideBet AllOrNothing { get; } = new("All or Nothing", PlayerPrefKey.MisStudAllOrNothingOption, Flush.Rush.FlushRushPayTables.AllOrNothing);
}
