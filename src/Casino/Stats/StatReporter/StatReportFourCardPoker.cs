/*
 * Keeps the basic counters and royal flushes, stored under StatReportFourCardPoker.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportFourCardPoker() : BaseStatReporterPoker("StatReportFourCardPoker", GameType.FOUR_CARD_POKER);
