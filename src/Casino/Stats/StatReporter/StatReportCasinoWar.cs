/*
 * Adds ties and surrenders to the inherited counters. Both are late: they reach storage only
 * through Save, which Reset also calls.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportCasinoWar : BaseStatReporterPoker
{
    public StatReportCasinoWar() : base("StatReportCasinoWar", GameType.WAR) =>
        DeclareLateCounters("_totalTie", "_totalSurrender");

    public void ReportTie() => Count("_totalTie");

    public void ReportSurrender() => Count("_totalSurrender");

    public int GetTieCount() => GetCount("_totalTie");

    public int GetSurrenderCount() => GetCount("_totalSurrender");
}
