/*
 * Counts flushes by length as StatReportHighCardFlush does, under its own name.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportNineCardFortuneFlush() : StatReportHighCardFlush("StatReportNineCardFortuneFlush", GameType.NINE_CARD_FORTUNE_FLUSH);
