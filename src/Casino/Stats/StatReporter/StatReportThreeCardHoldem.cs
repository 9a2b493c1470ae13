/*
 * Keeps the basic counters and royal flushes, stored under StatReportThreeCardHoldem.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportThreeCardHoldem() : BaseStatReporterPoker("StatReportThreeCardHoldem", GameType.THREE_CARD_HOLDEM);
