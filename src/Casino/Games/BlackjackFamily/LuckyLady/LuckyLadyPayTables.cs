/*
 * Holds the side bet's odds, which the server looks up by the win type's number, so rows and enum
 * must change together.
 */
namespace Casino.Games.BlackjackFamily.LuckyLady;

public static class LuckyLadyPayTables
{
    /// <summary>In the order of <see cref="LuckyLadyWinType"/>.</summary>
    public static IReadOnlyList<PayRow> LuckyLady { get; } =
    [
        new("Queens & dealer BJ", 1000),
        new("Queens of Heart", 125),
        new("Matched 20", 19),
        new("Suited 20", 9),
        new("Unsuited 20", 4),
        new("No match", Odds.Lost),
    ];
}
