namespace Casino.Stats.StatReporter;

public sealed class StatReporterHorseRace() : BaseStatReporter("StatReporterHorseRace", GameType.HORSE_RACE);
