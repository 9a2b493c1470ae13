namespace Casino.Stats.StatReporter;

public sealed class StatReportBanLuck : BaseStatReporter
{
    public StatReportBanLuck() : base("StatReportBanBan", GameType.BAN_LUCK) =>
        DeclareLateCounters("_totalBanLuck", "_totalBanBan", "_totalFiveDragon", "_totalBusted");

    public void ReportBanLuck() => Count("_totalBanLuck");

    public void ReportBanBan() => Count("_totalBanBan");

    public void ReportFiveDragon() => Count("_totalFiveDragon");

    public void ReportBusted() => Count("_totalBusted");

    public int GetBanLuckCount() => GetCount("_totalBanLuck");

    public int GetBanBanCount() => GetCount("_totalBanBan");

    public int GetFiveDragon() => GetCount("_totalFiveDragon");

    public int GetBusted() => GetCount("_totalBusted");
}
