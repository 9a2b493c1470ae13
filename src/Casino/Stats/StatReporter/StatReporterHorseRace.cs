namespace Casino.Stats.StatReporter;

public sealed class StatReporterHorseRace() : BaseStatReporter("StatReporterHorseRace", GameType.HORSE_RACE)
{
    /// <summary>A race is one hand, but every horse that was backed in it wins or loses.</summary>
    public override int GetContests() => GetWin() + GetLose();
}
