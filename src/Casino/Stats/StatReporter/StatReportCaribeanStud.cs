/*
 * Keeps the basic counters and royal flushes for GameType.CARIBEAN_POKER.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportCaribeanStud() : BaseStatReporterPoker("StatReportCaribeanStud", GameType.CARIBEAN_POKER);
