/*
 * Keeps the basic counters and royal flushes, stored under StatReportBaccarat.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportBaccarat() : BaseStatReporterPoker("StatReportBaccarat", GameType.BACCARAT);
