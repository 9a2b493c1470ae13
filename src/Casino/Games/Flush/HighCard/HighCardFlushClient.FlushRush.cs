/*
 * Plays the Flush Rush variant at the High Card Flush table. AnimStartGameFlushRush shows the
 * deal, settles All or Nothing and asks the player to go on. When the hand is over, EndFlushRush
 * has the server settle it, and AnimEndGameFlushRush shows the side bets before the ante and
 * raises. Dealing, asking and collecting are done by inherited steps, which find the spots and
 * rows of this table through Rush.
 */
using Casino.Games.Flush.Rush;

namespace Casino.Games.Flush.HighCard;

public sealed partial class HighCardFlushClient
{
    static readonly BetShow _allOrNothingShow =
        AllOrNothingShow with { CountsStake = true, BeforeWin = 2.02, BeforeLoss = 2.87, AfterLoss = .5, SlowAbove = BigOdds };

    protected override FlushRushPlaces Rush => field ??= new(RushHand, Board, AllOrNothing, RushAnte, Raise1, Raise2, UserHandRank);

    protected override bool NamesFinishedHandLater => StraightFlush.Amount > 0;

    /// <summary>
    /// The pattern does not match null, so without a settlement an empty run of steps is returned,
    /// not null.
    /// </summary>
    protected override IEnumerable<Wait> EndFlushRush(bool isFold) =>
        Server.RequestEndGameFlushRush(isFold) is var (main, sideBets) ? AnimEndGameFlushRush(main, sideBets, isFold) : [];

    IEnumerable<Wait> AnimStartGameFlushRush(FlushRushDeal deal)
    {
        var hand = Server.SeenFlushRushHand;
        yield return Play(AnimDealFlushRush(deal, interval: .1, pause: .7));
        yield return Play(AnimAllOrNothingResult(deal.AllOrNothing, beforeLight: .65, _allOrNothingShow));
        yield return Play(AnimShowFlushRushHand(hand, hand.IsWin, beforeName: .3));
        Record.ReportRound(1);
        yield return Pause(.85);
        AskForFlushRush();
    }

    IEnumerable<Wait> AnimEndGameFlushRush(FlushRushBets main, HighCardFlushSideBets sideBets, bool isFold)
    {
        var (flush, straightFlush) = sideBets;
        bool hasSideBet = flush.Stake + straightFlush.Stake > 0;
        Trail.Dissmiss();
        Record.ReportBiggestWin(main.Back + flush.Back + straightFlush.Back);
        if (isFold) Record.ReportFold();
        yield return Pause(isFold ? 1.5 : 1);
        // After a fold the board is opened only if a side bet has to be shown on it or the setting
        // asks for it.
        if (isFold && (hasSideBet || Settings.EnableShowCardAfterFold))
        {
            UserHandRank.Dissmiss();
            yield return Board.TurnUp(.5);
            Cards.ResetHightLight();
            yield return Pause(.5);
        }
        yield return Play(AnimStraightFlushResut(straightFlush, RushHand, Board));
        // AnimStraightFlushResut checks its own stake, but AnimFlushResult lights, names and
        // records the flush even without one, so the check is made here.
        if (flush.Stake > 0) yield return Play(AnimFlushResult(flush, flush.IsWin, RushHand, Board));

        // The side bets have lit other cards than those that decide the ante.
        if (hasSideBet && !isFold) yield return Play(AnimShowFlushRushHand(Server.SeenFlushRushHand, main.Ante.IsWin));
        Payouts.HightLight(main.Ante);
        yield return Pause(1.05);
        if (main.Ante.IsWin)
        {
            // The better the odds, the longer the win stays, up to 2.5: a payout of 10 gives 1.5,
            // and one of 20 would give 3 but is cut to 2.5.
            double longer = Math.Min((double)main.Ante.Row.Payout * .15, 2.5);
            yield return Play(AnimAddChipWinFlushRush(main));
            ResultPanel.Show(Game, CardHandCompareResult.Win, main.Back, longer / 2);
            yield return Pause(longer);
        }
        else ResultPanel.Show(Game, CardHandCompareResult.Lose);
        yield return Pause(.5);
        CollectFlushRush(main);
        yield return AnimReset();
    }
}
