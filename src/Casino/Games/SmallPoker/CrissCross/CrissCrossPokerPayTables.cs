namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>What Criss Cross Poker pays. Settlement, settings and payout panel read the same lists.</summary>
public static class CrissCrossPokerPayTables
{
    const int Sixes = CardHandRank.ONE_PAIR_RANK + CardRankNumber.Six, Jacks = CardHandRank.ONE_PAIR_RANK + CardRankNumber.Jack;

    /// <summary>For the bets across, down and in the middle.</summary>
    public static IReadOnlyList<PayRow> Main { get; } =
    [
        .. PayoutTables.FromRoyalFlushDown(500, 100, 40, 12, 8, 5, 3, 2),
        new("Jacks or better", 1, Jacks),
        new("Sixes to tens", Odds.Push, Sixes),
        new("Anything less", Odds.Lost),
    ];

    /// <summary>An ante wins even money, however good its hand is.</summary>
    public static IReadOnlyList<PayRow> Ante { get; } = [PayRow.EvenMoney with { LeastHandRank = Jacks }, PayRow.Push with { LeastHandRank = Sixes }, PayRow.Lost];

    /// <summary>On the five cards of the cross.</summary>
    public static SettingSideBet FiveCard { get; } = new("Five Card Bonus", PlayerPrefKey.CrissCrossPokerFiveCardBonusOption,
        [.. PayoutTables.FromRoyalFlushDown(250, 100, 40, 15, 10, 6, 4, 3), new("Sixes or better", 1, Sixes), new("Anything less", Odds.Lost)]);
}
