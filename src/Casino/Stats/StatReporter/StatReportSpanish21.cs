/*
 * Counts as StatReportBlackjack does, under a stored name of its own.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportSpanish21() : StatReportBlackjack("StatReportSpanish21", GameType.SPANISH21);
