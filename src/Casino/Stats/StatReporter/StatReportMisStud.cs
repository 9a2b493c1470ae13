namespace Casino.Stats.StatReporter;

public sealed class StatReportMisStud : BaseStatReporterPoker
{
    public StatReportMisStud() : base("StatReportMisStud", GameType.MIS_STUD) => DeclareCounters("_totalFlushRush");

    /// <summary>A hand of the flush variant that was played to its end: it knows no royal flush.</summary>
    public void ReportFlushRush() => Count("_totalFlushRush");

    public int GetFlushRushCount() => GetCount("_totalFlushRush");
}
