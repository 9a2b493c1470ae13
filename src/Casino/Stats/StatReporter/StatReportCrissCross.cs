/*
 * Keeps rounds, wins, losses and the biggest win of the five-card hand beside the inherited ones.
 * Neither set feeds the other, so GetRound leaves out what ReportRound5Card was told.
 */
namespace Casino.Stats.StatReporter;

/// <summary>The five-card bonus hand has counts of its own.</summary>
public sealed class StatReportCrissCross : BaseStatReporterPoker
{
    public StatReportCrissCross() : base("StatReportCrissCross", GameType.CRISS_CROSS_POKER)
    {
        DeclareCounters("_totalRound5Card", "_totalWin5Card", "_totalLose5Card");
        DeclareAmount("_biggestWin5Card");
    }

    public void ReportWin5Card(int count) => Count("_totalWin5Card", count);

    public void ReportLose5Card(int count) => Count("_totalLose5Card", count);

    public void ReportRound5Card(int count) => Count("_totalRound5Card", count);

    /// <summary>
    /// Only a larger amount replaces the kept one: after 50, a win of 40 changes and stores
    /// nothing.
    /// </summary>
    public void ReportBiggestWin5Card(decimal winAmount) => KeepLarger("_biggestWin5Card", winAmount);

    public int GetWin5Card() => GetCount("_totalWin5Card");

    public int GetLose5Card() => GetCount("_totalLose5Card");

    public int GetRound5Card() => GetCount("_totalRound5Card");

    public decimal GetBiggestWin5Card() => GetAmount("_biggestWin5Card");
}
