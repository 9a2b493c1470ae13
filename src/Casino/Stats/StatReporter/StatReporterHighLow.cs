/*
 * Keeps the best High Low streak in a counter.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterHighLow : BaseStatReporter
{
    public StatReporterHighLow() : base("StatReporterHighLow", GameType.HIGH_LOW) => DeclareCounters("_highestStreak");

    /// <summary>
    /// Adds what exceeds the record: with 5 stored, 7 adds 2 and 3 adds 0.
    /// </summary>
    public void ReportHighestStreak(int streak) => Count("_highestStreak", Math.Max(0, streak - GetHighestStreak()));

    public int GetHighestStreak() => GetCount("_highestStreak");
}
