/*
 * Plays the Flush Rush variant at the Mississippi Stud table. AnimStartGameFlushRush shows the
 * deal, the all-or-nothing bet and the hand seen so far, then asks for a decision. EndFlushRush
 * has the server settle the main bets and bonuses before anything moves, and picks the animation
 * for a fold or a showdown.
 */
using Casino.Games.Flush.Rush;

namespace Casino.Games.Carnival.MisStud;

public sealed partial class MisStudGameController
{
    static readonly BetShow _allOrNothingShow = AllOrNothingShow with { BeforeWin = 1.65, BeforeLoss = 2.4, AfterLoss = .85 };

    /// <summary>
    /// Built on first use and then kept, so the places are read only once the table's controls are
    /// needed.
    /// </summary>
    protected override FlushRushPlaces Rush => field ??= new(RushHand, Board, AllOrNothing, RushAnte, Raise1, Raise2, UserHandRank);

    protected override void AskForFlushRush()
    {
        base.AskForFlushRush();
        if (Settings.EnableTrainMode) Buttons.ShowHint(Server.GetHintAction() == MisStudAction.Fold ? "Fold" : "Raise");
    }

    protected override IEnumerable<Wait> EndFlushRush(bool isFold)
    {
        // Without a result from the server nothing is played.
        if (Server.RequestEndGameFlushRush(isFold) is not var (main, bonuses)) return [];
        return isFold
            ? AnimEndGameFold(bonuses, AnimShowFlushRushHand(Server.CalculateFlushRushHand(6), isWin: false, beforeName: .2))
            : AnimEndGameFlushRush(main, bonuses);
    }

    IEnumerable<Wait> AnimStartGameFlushRush(FlushRushDeal deal)
    {
        var hand = Server.SeenFlushRushHand;
        yield return Play(AnimDealFlushRush(deal, interval: .175, pause: .2));
        yield return Play(AnimAllOrNothingResult(deal.AllOrNothing, beforeLight: 1.25, _allOrNothingShow));
        yield return Play(AnimShowFlushRushHand(hand, hand.IsWin, beforeName: .3));
        AskForFlushRush();
    }

    IEnumerable<Wait> AnimEndGameFlushRush(FlushRushBets main, MisStudBonuses bonuses)
    {
        yield return Play(AnimBeforeResult(main.Win, bonuses));
        yield return Play(AnimMainResult(main.Ante, main.Back, AnimAddChipWinFlushRush(main)));
        StatController.MisStud.ReportFlushRush();
        // Collected only after AnimMainResult has shown the outcome, and before AnimAfterResult,
        // which ends by sweeping the table.
        CollectFlushRush(main);
        yield return Play(AnimAfterResult(bonuses));
    }
}
