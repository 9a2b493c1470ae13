/*
 * Adds the side bet and its five results to the blackjack counters, all of them stored with Save
 * only.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReportLuckyLadyBlackjack : StatReportBlackjack
{
    public StatReportLuckyLadyBlackjack() : base("StatReportLuckyLadyBlackjack", GameType.LUCKY_LADY_BLACKJACK)
    {
        DeclareLateCounters("_qHeartDealerBJ", "_qHeart", "_match20", "_suit20", "_unsuit20");
        // The base constructor has already loaded the rounds, so GetRound is ready here. A record
        // with 120 rounds and no stored bet count starts at 120, and the next bet makes it 121.
        DeclareWhole("_totalLuckyLadyBet", estimate: GetRound(), isLate: true);
    }

    public void ReportLuckyLadyBet() => Count("_totalLuckyLadyBet");

    public void ReportQheartDealerBJ() => Count("_qHeartDealerBJ");

    public void ReportQheart() => Count("_qHeart");

    public void ReportMatch20() => Count("_match20");

    public void ReportSuit20() => Count("_suit20");

    public void ReportUnSuit20() => Count("_unsuit20");

    public int GetLuckyLadyBetCount() => GetCount("_totalLuckyLadyBet");

    public int GetQheartDealerBJCount() => GetCount("_qHeartDealerBJ");

    public int GetQheartCount() => GetCount("_qHeart");

    public int GetMatch20Count() => GetCount("_match20");

    public int GetSuit20Count() => GetCount("_suit20");

    public int GetUnSuit20Count() => GetCount("_unsuit20");
}
