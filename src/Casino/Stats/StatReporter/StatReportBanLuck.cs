namespace Casino.Stats.StatReporter;

/// <summary>Every seat that is settled is a hand. The banker's own cards are counted once a deal, however many seats they meet.</summary>
public sealed class StatReportBanLuck : BaseStatReporter
{
    const int Seats = 6;

    public StatReportBanLuck() : base("StatReportBanBan", GameType.BAN_LUCK)
    {
        DeclareLateCounters("_totalBanLuck", "_totalBanBan", "_totalFiveDragon", "_totalBusted");
        DeclareWhole("_totalDeal", estimate: GetRound() / Seats, isLate: true);
    }

    public void ReportDeal() => Count("_totalDeal");

    public void ReportBanLuck() => Count("_totalBanLuck");

    public void ReportBanBan() => Count("_totalBanBan");

    public void ReportFiveDragon() => Count("_totalFiveDragon");

    public void ReportBusted() => Count("_totalBusted");

    public int GetDealCount() => GetCount("_totalDeal");

    public int GetBanLuckCount() => GetCount("_totalBanLuck");

    public int GetBanBanCount() => GetCount("_totalBanBan");

    public int GetFiveDragon() => GetCount("_totalFiveDragon");

    public int GetBusted() => GetCount("_totalBusted");
}
