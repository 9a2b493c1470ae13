namespace Casino.Stats.StatReporter;

/// <summary>Counts every rank of hand.</summary>
public abstract class StatReporterPokerTable : BaseStatReporterPoker
{
    protected StatReporterPokerTable(string name, GameType game) : base(name, game) =>
        DeclareCounters(
            "_totalStraightFlush", "_totalFourOfKind", "_totalFullHouse", "_totalFlush", "_totalStraight",
            "_totalThreeOfKind", "_totalTwoPair", "_totalOnePair", "_totalHighCard");

    public void ReportStraightFlush() => Count("_totalStraightFlush");

    public void ReportFourOfKind() => Count("_totalFourOfKind");

    public void ReportFullHouse() => Count("_totalFullHouse");

    public void ReportFlush() => Count("_totalFlush");

    public void ReportStraight() => Count("_totalStraight");

    public void ReportThreeOfKind() => Count("_totalThreeOfKind");

    public void ReportTwoPair() => Count("_totalTwoPair");

    public void ReportOnePair() => Count("_totalOnePair");

    public void ReportHighCard() => Count("_totalHighCard");

    public int GetStraightFlushCount() => GetCount("_totalStraightFlush");

    public int GetFourOfKindCount() => GetCount("_totalFourOfKind");

    public int GetFullHouseCount() => GetCount("_totalFullHouse");

    public int GetFlushCount() => GetCount("_totalFlush");

    public int GetStraightCount() => GetCount("_totalStraight");

    public int GetThreeOfKindCount() => GetCount("_totalThreeOfKind");

    public int GetTwoPairCount() => GetCount("_totalTwoPair");

    public int GetOnePairCount() => GetCount("_totalOnePair");

    public int GetHighCardCount() => GetCount("_totalHighCard");
}
