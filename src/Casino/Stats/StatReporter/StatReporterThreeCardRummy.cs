/*
 * Binds Three Card Rummy to the poker statistics of its base, adding no counters itself.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterThreeCardRummy() : BaseStatReporterPoker("StatReporterThreeCardRummy", GameType.THREE_CARD_RUMMY);
