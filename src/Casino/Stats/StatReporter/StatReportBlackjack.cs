namespace Casino.Stats.StatReporter;

public class StatReportBlackjack : BaseStatReporter
{
    public StatReportBlackjack() : this("StatReportBlackjack", GameType.BLACKJACK)
    {
    }

    protected StatReportBlackjack(string name, GameType game) : base(name, game) =>
        DeclareLateCounters("_totalBlackjack", "_totalBusted", "_totalSurrender");

    public void ReportBlackjack() => Count("_totalBlackjack");

    public void ReportBusted() => Count("_totalBusted");

    public void ReportSurrender() => Count("_totalSurrender");

    public int GetBlackjackCount() => GetCount("_totalBlackjack");

    public int GetBusted() => GetCount("_totalBusted");

    public int GetSurrenderCount() => GetCount("_totalSurrender");
}
