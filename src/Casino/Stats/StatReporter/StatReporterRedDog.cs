/*
 * Tallies Red Dog spreads and three-card matches in counters, the spread's number being part of
 * the counter's name.
 */
namespace Casino.Stats.StatReporter;

/// <summary>Counts spreads from one to four; wider ones count as four.</summary>
public sealed class StatReporterRedDog : BaseStatReporter
{
    public StatReporterRedDog() : base("StatReporterRedDog", GameType.RED_DOG) =>
        DeclareLateCounters("_spreadCount1", "_spreadCount2", "_spreadCount3", "_spreadCount4", "_3cardMatch");

    public void ReportSpreadCount(int count)
    {
        // A spread of 7 goes to _spreadCount4; zero or less is not counted.
        if (count >= 1) Count($"_spreadCount{Math.Min(count, 4)}");
    }

    public void Report3CardMatch() => Count("_3cardMatch");

    /// <summary>
    /// Clamped like the report, so 4 and 9 read the same total; below 1 gives 0 without a lookup.
    /// </summary>
    public int GetSpreadCount(int spread) => spread >= 1 ? GetCount($"_spreadCount{Math.Min(spread, 4)}") : 0;

    public int Get3CardMatch() => GetCount("_3cardMatch");
}
