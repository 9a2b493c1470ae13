/*
 * Adds the fortune bet and four special hands to the inherited counters, each stored as soon as it
 * changes.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportPaiGowPoker : BaseStatReporterPoker
{
    public StatReportPaiGowPoker() : base("StatReportPaiGowPoker", GameType.PAI_GOW_POKER)
    {
        DeclareCounters("_totalNaturalSF", "_totalWildSF", "_totalRoyalFlushRM", "_totalFiveAces");
        // Needs the rounds that the base constructor loaded. The estimate serves only a record
        // without a stored bet count: with 80 rounds it goes on from 80.
        DeclareWhole("_totalFortuneBet", estimate: GetRound());
    }

    public void ReportFortuneBet() => Count("_totalFortuneBet");

    public void ReportNaturalSF() => Count("_totalNaturalSF");

    public void ReportWildSF() => Count("_totalWildSF");

    public void ReportRoyalFlushRM() => Count("_totalRoyalFlushRM");

    public void ReportFiveAces() => Count("_totalFiveAces");

    public int GetFortuneBetCount() => GetCount("_totalFortuneBet");

    public int GetNaturalSFCount() => GetCount("_totalNaturalSF");

    public int GetWildSFCount() => GetCount("_totalWildSF");

    public int GetRoyalFlushRMCount() => GetCount("_totalRoyalFlushRM");

    public int GetFiveAcesCount() => GetCount("_totalFiveAces");
}
