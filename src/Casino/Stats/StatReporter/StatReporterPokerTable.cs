/*
 * Declares nine counters by rank of hand for a derived table, which passes in its name and game,
 * and itself reports and reads one pair and high card.
 */
namespace Casino.Stats.StatReporter;

/// <summary>Counts every rank of hand.</summary>
public abstract class StatReporterPokerTable : BaseStatReporterHandRanks
{
    /// <summary>
    /// These names must match the strings that the report and read methods pass.
    /// </summary>
    protected StatReporterPokerTable(string name, GameType game) : base(name, game) =>
        DeclareCounters(
            "_totalStraightFlush", "_totalFourOfKind", "_totalFullHouse", "_totalFlush", "_totalStraight",
            "_totalThreeOfKind", "_totalTwoPair", "_totalOnePair", "_totalHighCard");

    public void ReportOnePair() => Count("_totalOnePair");

    public void ReportHighCard() => Count("_totalHighCard");

    public int GetOnePairCount() => GetCount("_totalOnePair");

    public int GetHighCardCount() => GetCount("_totalHighCard");
}
