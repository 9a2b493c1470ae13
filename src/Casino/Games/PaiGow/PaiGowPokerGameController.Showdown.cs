/*
 * Plays out a hand that the server has already settled, so nothing here decides a result.
 * AnimEndGame is the spine: it waits in turn for the Fortune bet, the dealer's hand with Push Ace
 * High, the showdown, the two hand wagers and the ante, then saves and opens the road to the next
 * hand. Each step is an iterator of waits and goes on only when the one before has ended. The
 * steps read _deal from the start of the hand and add to _currentWinMoney, which the side bets
 * also write.
 */
using Avalonia.Media;
using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.Views;

namespace Casino.Games.PaiGow;

public sealed partial class PaiGowPokerGameController
{
    const double TimeVeil = .5;
    const string Foul = "Foul hand";

    static readonly IBrush _veil = new SolidColorBrush(Color.Parse("#160B18"), .88);

    IEnumerable<Wait> AnimEndGame(PaiGowResult result)
    {
        HouseWayPanel.Dismiss();
        ShowUserHand(isFinished: true);
        // Only Face Up starts the dealer's moves while the player is still setting. A quick player
        // can finish first, and without this wait the end would play over cards that are still
        // moving.
        if (_dealerSetting is { } stillSetting) yield return stillSetting;
        yield return Play(AnimFortune(result.Fortune, result.FortuneWinType));
        // A dealer push comes before a foul in the rules, so a foul hand is not announced when the
        // game is pushed.
        if (!result.User.IsQualified && !result.Showdown.IsDealerPush) Misc.ShowNoWinObject(Foul);
        yield return Play(AnimDealerHand(result));

        // A foul without a dealer push takes neither branch: it has lost without a comparison, so
        // there is no showdown to play.
        if (result.Showdown.IsDealerPush) yield return Play(Tell($"Dealer has {(IsFaceUp ? "Ace-high" : "Nine-high")} pai gow!\nThe game push"));
        else if (result.User.IsQualified) yield return Play(AnimShowdown(result.Showdown));
        yield return Play(AnimHiLowSideBet(LowWager, result.LowHand, after: .51));
        yield return Play(AnimHiLowSideBet(HighWager, result.HighHand, after: .3));

        ShowAnteResult(result);
        yield return Pause(1);
        // A hand set by force or given up shows nothing of the player's skill and is not graded.
        if (_isTraining && !_deal.MustUseHouseWay && !Server.IsGivenUp) OnSubmitHandTrainMode(result);
        yield return Pause(1);
        // ShowAnteResult must have run by now, since it adds the ante's win to the sum from which
        // the ante is taken here.
        StatController.PaiGowPoker.ReportBiggestWin(_currentWinMoney - result.Ante.Stake);
        yield return Croupier.Collect((Ante, result.Ante));
        MyPlayerDataSaver.Save();
        EndHand();

        Action? clearTable = Cards.CardsOnTable.Count > 0 ? ClearTable : null; // another variant has cleared it already
        if (Settings.AutoRebet && !_isTraining) Road.RebetAfter(1.234, clearTable);
        else Road.Open(clearTable);
    }

    IEnumerable<Wait> AnimDealerHand(PaiGowResult result)
    {
        if (!IsFaceUp)
        {
            yield return DealerHigh.TurnUp(.1);
            yield return Pause(.1);
            yield return DealerLow.TurnUp(.1);
        }
        Explain(_deal.Dealer, isDealer: true);
        yield return Pause(2.15);
        yield return Play(AnimPushAceHigh(result.PushAceHigh));
        // In Face Up these moves have already been played beside the player's own setting; here
        // they would run a second time.
        if (!IsFaceUp) yield return Play(AnimDealerSets(delay: 0));
        yield return Pause(.5);
        if (_deal.NoPushCards is not null)
        {
            DealerExtra.TurnUp();
            yield return Pause(.7);
        }
        yield return Pause(2);
    }

    /// <summary>The table is veiled; the low hands meet in its middle, then the high ones, then the extra cards.</summary>
    IEnumerable<Wait> AnimShowdown(PaiGowShowdown showdown)
    {
        // The progress p raises the veil from 0 to full; the tween at the end runs 1 - p to take
        // it away again.
        Timeline.Tween(Speed * TimeVeil, p => Furniture.SetVeil(_veil, p));
        foreach (var panel in HandPanels) panel.DoBlackout();
        yield return Pause(TimeVeil / 2);
        yield return Play(AnimCompare(LowPanel, DealerLowPanel, showdown.LowHand));
        yield return Pause(.5);
        yield return Play(AnimCompare(HighPanel, DealerHighPanel, showdown.HighHand));
        yield return Pause(1.05);
        if (showdown.UseTieBreak)
        {
            Misc.ShowNoWinObject("Tie Break");
            yield return Pause(1.18);
            Misc.Hide();
            yield return Pause(.5);
            // With a tie break the outcome is the result of the extra cards alone, so it can mark
            // their panels. This round has shorter pauses than the two before it.
            yield return Play(AnimCompare(ExtraPanel, DealerExtraPanel, showdown.Outcome, beforeMarks: .7, afterMarks: .85));
        }
        Timeline.Tween(Speed * TimeVeil, p => Furniture.SetVeil(_veil, 1 - p));
        foreach (var panel in HandPanels) panel.DoNormal();
        yield return Pause(1);
    }

    /// <summary>
    /// Both panels are darkened again at the end, so that the next pair stands out alone.
    /// AnimShowdown brings all panels back to normal after the last pair.
    /// </summary>
    IEnumerable<Wait> AnimCompare(PaigowPokerCardPanel user, PaigowPokerCardPanel dealer, CardHandCompareResult result, double beforeMarks = 1.5, double afterMarks = 1.05)
    {
        PaigowPokerCardPanel[] both = [user, dealer];
        foreach (var panel in both) panel.MoveToShowdown();
        yield return Pause(beforeMarks);
        foreach (var panel in both) panel.ShowResult(result);
        yield return Pause(afterMarks);
        foreach (var panel in both) panel.DoBlackout();
    }

    void ShowAnteResult(PaiGowResult result)
    {
        // A draw does not stop here: it goes on with the wins and shows what comes back of the
        // ante.
        if (result.Showdown.Outcome == CardHandCompareResult.Lose)
        {
            SoundManager.PlayLostSound();
            ResultPanel.ShowLose(Game, result.User.IsQualified ? "LOSE" : Foul);
            return;
        }
        _currentWinMoney += result.Ante.Win;
        Croupier.LayWins((Ante, result.Ante));
        ResultPanel.Show(Game, result.Showdown.Outcome, result.Ante.Back, timeDelayFade: 2.5);
    }

    /// <summary>Grades the player's setting, and counts what the dealer's house way would have saved.</summary>
    void OnSubmitHandTrainMode(PaiGowResult result)
    {
        // Two house ways can be at work: the train mode rule grades the setting, while the chips
        // lost are measured against the dealer's house way. With an ante of 10, a loss that the
        // dealer's way would have pushed costs 10, and one that it would have won costs 20.
        var graded = PaigowAi.CalculateMove(_options.TrainModeRule.Value, result.User);
        var lost = Server.CheckChipLostWrongPlay(result, _options.HouseWay.Value);
        _stats.Report(graded, lost?.Chips ?? 0);
        VerdictPanel.Show(_deal.User, graded, _options.Names.GetHouseWayName(graded.AiType), lost?.Supposed);
    }
}
