/*
 * Keeps the basic counters and royal flushes, stored under StatReportCrazyFour.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportCrazyFour() : BaseStatReporterPoker("StatReportCrazyFour", GameType.CRAZY_FOUR);
