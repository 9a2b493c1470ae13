namespace Casino.Games.Carnival.LetItRide;

/// <summary>What the five cards pay. Settlement, settings and payout panel read the same lists.</summary>
public static class LetItRidePayTables
{
    /// <summary>For each bet that rides.</summary>
    public static IReadOnlyList<PayRow> Main { get; } =
    [
        .. PayoutTables.FromRoyalFlushDown(1000, 200, 50, 11, 8, 5, 3, 2),
        new("Tens or better", 1, CardHandRank.ONE_PAIR_RANK + CardRankNumber.Ten),
        new("Anything less", Odds.Lost),
    ];

    /// <summary>In the order of <see cref="LetItRideFiveCardBonusWinType"/>.</summary>
    public static SettingSideBet FiveCard { get; } = new("Five Card Bonus", PlayerPrefKey.LetItRideFiveCardOption,
        [.. PayoutTables.FromRoyalFlushDown(20000, 2000, 100, 75, 50, 25, 9, 6), new("Anything less", Odds.Lost)]);
}
