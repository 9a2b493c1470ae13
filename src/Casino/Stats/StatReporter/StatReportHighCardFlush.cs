namespace Casino.Stats.StatReporter;

/// <summary>Counts flushes by their length: three or fewer cards count as three, more than seven as seven.</summary>
public class StatReportHighCardFlush : BaseStatReporter
{
    public StatReportHighCardFlush() : this("StatReportHighCardFlush", GameType.HIGH_CARD_FLUSH)
    {
    }

    protected StatReportHighCardFlush(string name, GameType game) : base(name, game) =>
        DeclareCounters("_highFlush2", "_highFlush3", "_highFlush4", "_highFlush5", "_highFlush6", "_highFlush7");

    public void ReportHighFlush(int count) => Count($"_highFlush{Math.Clamp(count, 3, 7)}");

    public int GetFlushCount(int flush) => flush is >= 2 and <= 7 ? GetCount($"_highFlush{flush}") : 0;
}
