namespace Casino.Games.HoldemDealer;

/// <summary>What the side bets of Three Card Hold'em pay.</summary>
public static class ThreeCardHoldemPayTables
{
    /// <summary>In the order of <see cref="PairSuitedWinType"/>.</summary>
    public static IReadOnlyList<PayRow> PairSuited { get; } =
        [new("A-K suited", 30), new("A-A", 20), new("K-K", 10), new("2-2 to Q-Q", 4), new("Two suited cards", 1), new("Anything less", Odds.Lost)];

    /// <summary>In the order of <see cref="StraightUpWinType"/>.</summary>
    public static IReadOnlyList<PayRow> StraightUp { get; } =
    [
        new("Mini royal + pair", 100),
        new("Mini royal", 40),
        new("Straight flush", 10),
        new("Three of a kind", 9),
        new("Straight", 1),
        new("Anything less", Odds.Lost),
    ];
}
