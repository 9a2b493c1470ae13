/*
 * Binds Let It Ride to the poker statistics of its base, adding no counters itself.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterLetItRide() : BaseStatReporterPoker("StatReporterLetItRide", GameType.LET_IT_RIDE);
