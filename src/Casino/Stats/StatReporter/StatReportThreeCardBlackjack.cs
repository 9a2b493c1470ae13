/*
 * Adds seven late counters to those of StatReportBlackjack, each raised by one report method. A
 * suffix must read the same in the declaration and in Count, or the lookup throws.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportThreeCardBlackjack : StatReportBlackjack
{
    public StatReportThreeCardBlackjack() : base("StatReportThreeCardBlackjack", GameType.THREE_CARD_BLACKJACK) =>
        DeclareLateCounters("_aaa", "_aat", "_aax", "_att", "_atx", "_axx", "_noAce");

    public void ReportAaa() => Count("_aaa");

    public void ReportAat() => Count("_aat");

    public void ReportAax() => Count("_aax");

    public void ReportAtt() => Count("_att");

    public void ReportAtx() => Count("_atx");

    public void ReportAxx() => Count("_axx");

    public void ReportNoAce() => Count("_noAce");
}
