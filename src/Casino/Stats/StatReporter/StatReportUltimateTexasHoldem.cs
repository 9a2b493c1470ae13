/*
 * Takes its counting from StatReporterPokerTable, under a stored name of its own.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportUltimateTexasHoldem() : StatReporterPokerTable("StatReportUltimateTexasHoldem", GameType.ULTIMATE_TEXAS_HOLDEM);
