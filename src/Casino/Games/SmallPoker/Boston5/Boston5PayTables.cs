namespace Casino.Games.SmallPoker.Boston5;

/// <summary>What the two bonuses pay. Settlement and payout panel read the same lists.</summary>
public static class Boston5PayTables
{
    /// <summary>Times the ante, whether the hand wins or not.</summary>
    public static IReadOnlyList<PayRow> AnteBonus { get; } = PayoutTables.FromRoyalFlushDown(1000, 200, 100, 25, 15, 8, 5, 2);

    public static IReadOnlyList<PayRow> ThreeCard { get; } = [.. PayoutTables.ThreeCardsFromStraightFlushDown(40, 30, 6, 4, 1), new("Anything less", Odds.Lost)];
}
