namespace Casino.Games.Flush.Rush;

/// <summary>What Flush Rush pays, at whichever table it is played.</summary>
public static class FlushRushPayTables
{
    /// <summary>For the ante, in the order of <see cref="MisStudFlushRushWinType"/>.</summary>
    public static IReadOnlyList<PayRow> Main { get; } =
    [
        new("7 straight flush", 1000), new("6 straight flush", 500), new("7 flush", 300), new("5 straight flush", 100),
        new("6 flush", 20), new("4 straight flush", 15), new("5 flush", 9), new("4 flush", 5), new("Anything less", Odds.Lost),
    ];

    /// <summary>In the order of <see cref="MisStudAllOrNothingWinType"/>.</summary>
    public static IReadOnlyList<PayRow> AllOrNothing { get; } = [new("One suit", 30), new("Four suits", 5), new("Anything else", Odds.Lost)];
}
