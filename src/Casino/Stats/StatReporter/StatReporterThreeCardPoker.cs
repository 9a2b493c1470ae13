/*
 * Binds Three Card Poker to the poker statistics of its base, adding no counters itself.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterThreeCardPoker() : BaseStatReporterPoker("StatReporterThreeCardPoker", GameType.THREE_CARD_POKER);
