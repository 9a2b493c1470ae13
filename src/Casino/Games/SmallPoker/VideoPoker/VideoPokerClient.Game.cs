/*
 * Plays one round, from the Deal button to the return of the betting buttons. OnDealClick has the
 * server take the stake and deal, and AnimStartGame shows the cards and offers Draw.
 * OnClickStartGame sends the held places to the server, which fills and pays all hands at once,
 * and AnimGamePlay then reveals them one after another. The animations therefore show results that
 * are already settled and never decide them. _unstaked links the two halves: it is noted at the
 * deal and used when the return is shown.
 */
namespace Casino.Games.SmallPoker.VideoPoker;

// One game: the deal, the holding and the draw.
public sealed partial class VideoPokerClient
{
    /// <summary>From so many hands on, a win is summed up in a dialog.</summary>
    const int HandsForSummary = 5;

    /// <summary>What the credits that were not staked are worth. A hand counts all that is on the table as staked, so they are shown as coming back with the win.</summary>
    decimal _unstaked;

    void OnDealClick()
    {
        if (Server.RequestStartGame(_currentBetCreditCount, HandCount) is not { } cards)
        {
            Refuse();
            return;
        }
        // Read after RequestStartGame, which has already taken the stake off the credits. With 100
        // credits at 100 chips and a stake of 15, this is 85 * 100 = 8500. Where credits are not
        // bought it is 0.
        _unstaked = Server.SetAside;
        BeginHand();
        Money.ShowStake(_currentBetCreditCount * HandCount * Server.CreditPrice);
        Utility.AnimHide(Rebuy);
        // Beyond closing the pay table, this reads Server.IsInHand again and so lets the front
        // cards take taps.
        OnClickSeePay(false);
        Play(AnimStartGame(cards));
    }

    IEnumerable<Wait> AnimStartGame(IReadOnlyList<int> listCard)
    {
        WinPanel.IsVisible = false;
        WinText.UpdateMoneyNoAnim(0);
        HandSet.Reset();
        yield return Wait.Seconds(.15);
        ShowCredits();
        HandSet.Front.SetInfoStartGame(listCard);
        yield return Pause(1.5);
        Ask(InGroove(3, "Draw", OnClickStartGame, isGold: true));
        FadeButtonsIn(ButtonFade);
    }

    void OnClickCard(int place)
    {
        SoundManager.PlaySoundTap();
        HandSet.ToggleHold(place);
    }

    void OnClickStartGame()
    {
        var held = HandSet.Front.GetListHoldingCard();
        // The draw happens here, before any animation. A null answer leaves the table as it is.
        if (Server.RequestDraw(held) is not { } results) return;
        // Must follow RequestDraw, because the touch state of the front cards is taken from
        // Server.IsInHand.
        OnClickSeePay(false);
        Answer(AnimGamePlay(results, held));
    }

    IEnumerable<Wait> AnimGamePlay(IReadOnlyList<VideoPokerHandResult> results, IReadOnlyList<int> held)
    {
        yield return Wait.Seconds(.1);
        HandSet.Front.FoldUnHoldCard();
        yield return Wait.Seconds(.2);
        int totalWin = 0;
        // Hands and results are paired by position, the front hand first in both. The running
        // total is raised as the argument is passed, so wins of 5, 0 and 10 hand on 5, 5 and 15.
        foreach (var (hand, result) in HandSet.Hands.Zip(results))
            yield return Play(AnimHand(hand, result, held, totalWin += result.WinCredit));
        yield return Pause(1);

        // With the dialog, the credits are updated by its callback once it is answered; otherwise
        // they are updated right here. A player who is leaving gets no dialog.
        if (HandCount >= HandsForSummary && totalWin > 0 && !IsLeaving)
        {
            ShowResultPanel(totalWin, results);
            yield return Pause(1);
        }
        else ShowCredits();

        // Wins are in credits and must be priced, while _unstaked is in chips already: 8500 + 20 *
        // 100 gives 10500.
        Money.ShowReturn(_unstaked + totalWin * Server.CreditPrice);
        CalculateWinLoseMoney();
        EndHand(hasPrompts: false);
        Furniture.SpeedPanel.Show();
        StatController.VideoPoker.Save();
        MyPlayerDataSaver.Save();
        if (!IsLeaving) Prompts.AfterHand(isWin: totalWin > 0);
        yield return Pause(.1);
        ShowEntryButton(ButtonFade);
    }

    IEnumerable<Wait> AnimHand(VideoPokerCardHand hand, VideoPokerHandResult result, IReadOnlyList<int> held, int winSoFar)
    {
        // Held places are skipped because ToggleHold has already laid those cards in every hand.
        // Index supplies the place, which is what held contains.
        foreach (var (place, card) in result.Cards.Index().Where(entry => !held.Contains(entry.Index)))
        {
            hand.SetCardAtIndex(place, card);
            yield return Pause(.1);
        }
        yield return Pause(.25);
        // Comes before the branch so that lost hands are counted too.
        Report(result);
        if (result.WinCredit == 0)
        {
            hand.ShowLoseHand();
            yield return Pause(.25);
            yield break;
        }
        hand.ShowWinHand(CardHandRanker.GetHighestCards(result.Cards, result.Hand));
        yield return Pause(.75);
        hand.ShowResultPanel(result);
        yield return Pause(.25);
        Utility.AnimFadeIn(WinPanel);
        WinText.UpdateMoneyValue(winSoFar);
        yield return Pause(.25);
    }

    void ShowResultPanel(int totalWin, IEnumerable<VideoPokerHandResult> results)
    {
        // Equal names are merged, so two flushes among ten hands give the line "Flush: 2". Sorting
        // comes first because the counted pairs no longer carry the hand type.
        var lines = results.Where(result => result.WinCredit > 0).OrderBy(result => result.HandType).CountBy(result => result.Row.Name);
        // The empty first line leaves the dialog without a title.
        DialogManager.Show($"\n{string.Concat(lines.Select(line => $"{line.Key}: {line.Value}\n"))}Total Win: {totalWin}", callback: () => ShowCredits(isWin: true));
    }

    /// <summary>Every hand is a round, and one that only returns its stake is won.</summary>
    static void Report(VideoPokerHandResult result)
    {
        var record = StatController.VideoPoker;
        record.ReportRound(1);
        if (result.WinCredit > 0) record.ReportWin(1);
        else record.ReportLose(1);

        // HandType is None for a hand that pays nothing, so OnePair here means jacks or better; a
        // pair of nines counts as a loss and nothing more.
        Action? count = result.HandType switch
        {
            PokerHandType.RoyalFlush => record.ReportRoyalFlush,
            PokerHandType.StraightFlush => record.ReportStraightFlush,
            PokerHandType.FourOfKind => record.ReportFourOfKind,
            PokerHandType.FullHouse => record.ReportFullHouse,
            PokerHandType.Flush => record.ReportFlush,
            PokerHandType.Straight => record.ReportStraight,
            PokerHandType.ThreeOfKind => record.ReportThreeOfKind,
            PokerHandType.TwoPair => record.ReportTwoPair,
            PokerHandType.OnePair => record.ReportJacksOrBetter,
            _ => null,
        };
        count?.Invoke();
    }
}
