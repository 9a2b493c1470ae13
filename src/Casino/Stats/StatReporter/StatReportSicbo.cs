/*
 * Adds the largest bet to the basic counters; it only grows until Reset, and is stored with Save
 * only.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportSicbo : BaseStatReporter
{
    public StatReportSicbo() : base("StatReportSicbo", GameType.SICBO) => DeclareAmount("_biggestBet", isLate: true);

    public void ReportBiggestBet(decimal betAmount) => KeepLarger("_biggestBet", betAmount);

    public decimal GetBiggestBet() => GetAmount("_biggestBet");
}
