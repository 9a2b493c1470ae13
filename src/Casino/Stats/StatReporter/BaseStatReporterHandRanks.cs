/*
 * Adds named access to seven counters, from two pair to straight flush, on top of the royal
 * flushes of BaseStatReporterPoker. A derived constructor must pass all seven suffixes to
 * DeclareCounters or DeclareLateCounters, spelled exactly as here. Count and GetCount look the
 * suffix up in a dictionary, and an undeclared one throws KeyNotFoundException.
 */
namespace Casino.Stats.StatReporter;

/// <summary>Counts the hands from two pair up. The game's own record declares the counters, and so when they are stored.</summary>
public abstract class BaseStatReporterHandRanks(string name, GameType game) : BaseStatReporterPoker(name, game)
{
    public void ReportStraightFlush() => Count("_totalStraightFlush");

    public void ReportFourOfKind() => Count("_totalFourOfKind");

    public void ReportFullHouse() => Count("_totalFullHouse");

    public void ReportFlush() => Count("_totalFlush");

    public void ReportStraight() => Count("_totalStraight");

    public void ReportThreeOfKind() => Count("_totalThreeOfKind");

    public void ReportTwoPair() => Count("_totalTwoPair");

    public int GetStraightFlushCount() => GetCount("_totalStraightFlush");

    public int GetFourOfKindCount() => GetCount("_totalFourOfKind");

    public int GetFullHouseCount() => GetCount("_totalFullHouse");

    public int GetFlushCount() => GetCount("_totalFlush");

    public int GetStraightCount() => GetCount("_totalStraight");

    public int GetThreeOfKindCount() => GetCount("_totalThreeOfKind");

    public int GetTwoPairCount() => GetCount("_totalTwoPair");
}
