namespace Casino.Stats.StatReporter;

public sealed class StatReportMisStud() : BaseStatReporterPoker("StatReportMisStud", GameType.MIS_STUD);
