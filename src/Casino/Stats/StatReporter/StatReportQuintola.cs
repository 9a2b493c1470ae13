/*
 * Keeps the basic counters and royal flushes, stored under StatReportQuintola.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportQuintola() : BaseStatReporterPoker("StatReportQuintola", GameType.QUINTOLA);
