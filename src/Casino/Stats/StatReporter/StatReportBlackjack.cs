namespace Casino.Stats.StatReporter;

public class StatReportBlackjack : BaseStatReporter
{
    public StatReportBlackjack() : this("StatReportBlackjack", GameType.BLACKJACK)
    {
    }

    protected StatReportBlackjack(string name, GameType game) : base(name, game) =>
        DeclareLateCounters("_totalBlackjack", "_totalBusted", "_totalSurrender", "_totalSplit");

    public void ReportBlackjack() => Count("_totalBlackjack");

    public void ReportBusted() => Count("_totalBusted");

    public void ReportSurrender() => Count("_totalSurrender");

    /// <summary>For a table that counts both hands of a split as one round.</summary>
    public void ReportSplit() => Count("_totalSplit");

    /// <summary>The hands that could bust: both of a split.</summary>
    public int GetPlayedHands() => GetRound() + GetCount("_totalSplit");

    public int GetBlackjackCount() => GetCount("_totalBlackjack");

    public int GetBusted() => GetCount("_totalBusted");

    public int GetSurrenderCount() => GetCount("_totalSurrender");
}
