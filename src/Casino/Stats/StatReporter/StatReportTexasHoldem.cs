/*
 * Keeps the basic counters and royal flushes, stored under StatReportTexasHoldem.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportTexasHoldem() : BaseStatReporterPoker("StatReportTexasHoldem", GameType.TEXAS_HOLDEM);
