namespace Casino.Stats.StatReporter;

/// <summary>The record of a game that counts royal flushes.</summary>
public abstract class BaseStatReporterPoker : BaseStatReporter
{
    protected BaseStatReporterPoker(string name, GameType game) : base(name, game) => DeclareCounters("_totalRoyalFlush");

    public void ReportRoyalFlush() => Count("_totalRoyalFlush");

    public int GetRoyalFlushCount() => GetCount("_totalRoyalFlush");
}
