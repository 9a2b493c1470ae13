namespace Casino.Games.OtherCards.PokerWar;

/// <summary>What the side bet pays. Settlement and payout panel read the same list.</summary>
public static class PokerWarPayTables
{
    /// <summary>In the order of <see cref="PokerWarPerfectMatchType"/>.</summary>
    public static IReadOnlyList<PayRow> PerfectMatch { get; } =
    [
        new("Perfect match, both", 100),
        new("Match, both", 30),
        new("Perfect match, one", 10),
        new("Match, one", 3),
        new("No matches", Odds.Lost),
    ];
}
