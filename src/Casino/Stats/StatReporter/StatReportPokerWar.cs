/*
 * Keeps the basic counters alone, without royal flushes.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportPokerWar() : BaseStatReporter("StatReportPokerWar", GameType.POKER_WAR);
