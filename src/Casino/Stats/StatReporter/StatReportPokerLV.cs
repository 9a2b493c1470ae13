/*
 * Keeps the basic counters and royal flushes for GameType.VELMARO.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportPokerLV() : BaseStatReporterPoker("StatReportPokerLV", GameType.VELMARO);
