/*
 * Counts as StatReportBlackjack does, under a stored name of its own.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportCaribbeanBlackjack() : StatReportBlackjack("StatReportCaribbeanBlackjack", GameType.CARIBBEAN_BLACKJACK);
