/*
 * Keeps the basic counters and royal flushes, stored under StatReportStud5.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportStud5() : BaseStatReporterPoker("StatReportStud5", GameType.STUD5);
