namespace Casino.Stats.StatReporter;

/// <summary>Stands in for the record of a game that keeps none: what it is told is stored nowhere.</summary>
public sealed class NoRecord(GameType game) : BaseStatReporter(nameof(NoRecord), game)
{
    protected override bool IsStored => false;
}
