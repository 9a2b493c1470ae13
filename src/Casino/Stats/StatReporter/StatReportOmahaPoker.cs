/*
 * Adds low hands to the inherited counters; their count is late, so it is stored with Save only.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportOmahaPoker : BaseStatReporterPoker
{
    public StatReportOmahaPoker() : base("StatReportOmahaPoker", GameType.OMAHA_POKER) =>
        DeclareLateCounters("_totalLowHand");

    public void ReportLowHand() => Count("_totalLowHand");

    public int GetLowHandCount() => GetCount("_totalLowHand");
}
