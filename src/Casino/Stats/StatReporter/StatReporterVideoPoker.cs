namespace Casino.Stats.StatReporter;

public sealed class StatReporterVideoPoker : BaseStatReporterPoker
{
    public StatReporterVideoPoker() : base("StatReporterVideoPoker", GameType.VIDEO_POKER) =>
        DeclareLateCounters(
            "_totalStraightFlush", "_totalFourOfKind", "_totalFullHouse", "_totalFlush", "_totalStraight",
            "_totalThreeOfKind", "_totalTwoPair", "_totalJacksOrBetter");

    public void ReportStraightFlush() => Count("_totalStraightFlush");

    public void ReportFourOfKind() => Count("_totalFourOfKind");

    public void ReportFullHouse() => Count("_totalFullHouse");

    public void ReportFlush() => Count("_totalFlush");

    public void ReportStraight() => Count("_totalStraight");

    public void ReportThreeOfKind() => Count("_totalThreeOfKind");

    public void ReportTwoPair() => Count("_totalTwoPair");

    public void ReportJacksOrBetter() => Count("_totalJacksOrBetter");

    public int GetStraightFlushCount() => GetCount("_totalStraightFlush");

    public int GetFourOfKindCount() => GetCount("_totalFourOfKind");

    public int GetFullHouseCount() => GetCount("_totalFullHouse");

    public int GetFlushCount() => GetCount("_totalFlush");

    public int GetStraightCount() => GetCount("_totalStraight");

    public int GetThreeOfKindCount() => GetCount("_totalThreeOfKind");

    public int GetTwoPairCount() => GetCount("_totalTwoPair");

    public int GetJacksOrBetterCount() => GetCount("_totalJacksOrBetter");
}
