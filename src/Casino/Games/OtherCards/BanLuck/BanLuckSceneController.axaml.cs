/*
 * Runs a hand of Ban Luck on screen, from the wager to the cleared table. OnClickOKSelectWager
 * gets one answer from the server that already holds the whole deal, and AnimStartGame replays it
 * step by step, so the server is ahead of what the player sees. A complete banker's hand goes
 * straight to the showdown; otherwise ShowFlopButton asks for a decision, Decide passes it to the
 * server, and the matching animation either asks again or finishes. Finished hands come together
 * in CleanUpAndShowUIAfterGame, which opens the table anew.
 */
using Avalonia;
using static Platform.Time.Wait;

namespace Casino.Games.OtherCards.BanLuck;

/// <summary>The Ban Luck table: the wager, the seats' turns and the banker's.</summary>
[TableScene(SceneName.BanLuck)]
public sealed partial class BanLuckSceneController : BaseGameScene
{
    const double TimeWaitBetweenComputerCardDeal = 1;

    /// <summary>
    /// Results find their seat by _listSeat[ComID], so the seats must stand in Furniture.Texts in
    /// the order of their ComID, starting at 0.
    /// </summary>
    readonly BanLuckComputerSeat[] _listSeat;
    readonly BanLuckChipController _chipController;

    public BanLuckSceneController()
    {
        InitializeComponent();
        Cards.SweepPace = .25;
        _chipController = new BanLuckChipController(Furniture.Chips);
        _listSeat = [.. Furniture.Texts.OfType<BanLuckComputerSeat>()];
        foreach (var seat in _listSeat) seat.RevealButton.Click += (_, _) => OnClickReveal(seat);
    }

    protected override BanLuckServer Server { get; } = new();

    protected override void OpenTable()
    {
        // Seats start one after another: ComID 3 waits .3 and ComID 5 waits .5, so the last has
        // begun before the wager appears at .6.
        foreach (var seat in _listSeat) seat.Reset(delay: .1 * seat.ComID);
        Timeline.After(.6, ShowWager);
    }

    protected override void OnChangeBankroll() => ShowWager();

    protected override void OnRefill() => WagerSelector.Reset();

    void ShowWager()
    {
        // Settlements change the bankroll in the middle of a hand, and OnChangeBankroll leads
        // here; without this check the betting buttons could replace those of the hand.
        if (IsGamePlaying) return;
        if (WagerSelector.Open()) Buttons.ShowBetting([new("OK", OnClickOKSelectWager, IsGold: true)]);
        else Buttons.HideAll();
    }

    void OnClickOKSelectWager()
    {
        // The server is asked last because a granted request opens the hand. It answers null for a
        // wager of zero or less, for unpaid settlements or if the hand cannot be opened, and then
        // nothing on the table changes.
        if (IsGamePlaying || Server.RequestStartGame(WagerSelector.GetCurrentWagerAmount()) is not { } start) return;
        BeginHand();
        WagerSelector.Close();
        AnalManager.GetInstance().LogRoundStart();
        AnalManager.GetInstance().LogStartGame("");
        Play(AnimStartGame(start));
    }

    void OnClickHit() => Decide(Server.RequestHit, AnimHandleHit);

    void OnClickReveal(BanLuckComputerSeat seat) => Decide(() => Server.RequestReveal(seat.ComID), AnimCheckResponse);

    void OnClickRevealAll() => Decide(Server.RevealAll, AnimCheckAllResponse);

    void OnClickEscape()
    {
        // RequestEscape closes the server's hand when it succeeds, so it may be called only while
        // a decision is awaited. It gives a bool and no answer to show, which is why this does not
        // go through Decide.
        if (Buttons.IsAsking && Server.RequestEscape()) Answer(AnimEscape());
    }

    /// <summary>One decision at a time: the seats' buttons rest too until the next is asked for.</summary>
    void Decide(Func<BanLuckAnswer?> request, Func<BanLuckAnswer, IEnumerable<Wait>> show)
    {
        // IsAsking is tested before the request, since the request itself draws cards or settles
        // seats. A refused request returns null and leaves the buttons as they are, so the player
        // can choose again.
        if (!Buttons.IsAsking || request() is not { } answer) return;
        foreach (var seat in _listSeat) seat.RevealButton.IsEnabled = false;
        Answer(show(answer));
    }

    /// <summary>A banker has no stake to give up: one who leaves settles with the open seats.</summary>
    void ShowFlopButton()
    {
        // Just one button is the way out: "Free hand" when the banker may give up, otherwise
        // "Reveal all".
        bool isFreeHand = Server.UserHandInfo.HandRank == BLHandRank.FreeHand;
        List<TableAction> actions =
        [
            new("Reveal all", OnClickRevealAll) { Cell = new Rect(1214, 733, 176, 62), IsWayOut = !isFreeHand },
            new("Hit", OnClickHit, IsGold: true) { Cell = new Rect(1404, 733, 136, 62) },
        ];
        if (isFreeHand) actions.Add(new("Free hand", OnClickEscape) { Cell = new Rect(1214, 809, 326, 62), IsWayOut = true });
        Ask(actions);
        LightOpenSeats();
        // Sets both properties from CanBeChecked, which undoes the disabling in Decide for open
        // seats and hides the buttons of settled ones.
        foreach (var seat in _listSeat) seat.RevealButton.IsVisible = seat.RevealButton.IsEnabled = InfoOf(seat).CanBeChecked;
    }

    IEnumerable<Wait> AnimStartGame(BanLuckAnswer start)
    {
        Announce("Betting round", 1);
        yield return Pause(.5);
        yield return Play(AnimBettingStartGame());
        yield return Pause(1.84);
        Misc.HideTyped(1.25 / Speed);
        yield return Pause(.5);
        // Seats already hold their final hands on the server. Only the first two cards are dealt
        // here; AnimComTurnStartGame adds the rest as if they were drawn in turn.
        foreach (var seat in _listSeat) yield return seat.Hand.Deal(InfoOf(seat).HandInfo.Cards.Take(2), Cards.TimeCardMove / 4);
        yield return Hand.Deal(start.UserHandInfo.Cards, Cards.TimeCardMove / 2);
        yield return Pause(1);
        yield return Play(AnimComTurnStartGame());
        yield return Pause(2);
        Misc.HideTyped(1.05 / Speed);
        yield return Pause(1);
        Hand.TurnUp();
        yield return Pause(1.3);
        // Counted once a hand, unlike ReportRound, which is counted for each settled seat.
        StatController.BanLuck.ReportDeal();
        ShowBanLuckRank(start.UserHandInfo);
        yield return Pause(2.2);
        BlackoutAllSeat();
        // RequestStartGame chose its settlements by the same IsComplete, so the branch fits the
        // list: all seats at the banker's factor, or just those settled early at their own.
        Play(start.UserHandInfo.IsComplete ? AnimUserHaveBlackjackStartGame(start) : AnimUserDontHaveBlackjackStartGame(start));
    }

    IEnumerable<Wait> AnimBettingStartGame()
    {
        var chance = Run.Current.Decoration;
        BlackoutAllSeat();
        // Order and pauses come from Decoration, not from the Chance with which the server draws
        // stakes. A fraction of .5 makes a pause of .4.
        foreach (var seat in _listSeat.OrderBy(_ => chance.Fraction()))
        {
            yield return Pause(.2 + .4 * chance.Fraction());
            seat.ShowBet(InfoOf(seat).BetMoney);
            seat.DoNormalEffect();
            _chipController.AddChipBetComputer(seat, InfoOf(seat).BetMoney);
        }
        Announce("Players finish Betting", 1.35);
    }

    IEnumerable<Wait> AnimComTurnStartGame()
    {
        BlackoutAllSeat();
        WaitingText.AnimWaiting();
        foreach (var seat in _listSeat)
        {
            seat.DoNormalEffect();
            Misc.ShowNoWinObject($"{seat.PlayerName}'s turn");
            yield return Pause(.2);
            // A seat that stands on two cards skips this loop and waits once below; one with four
            // cards adds two and waits three times.
            foreach (int card in InfoOf(seat).HandInfo.Cards.Skip(2))
            {
                seat.Hand.Add(card);
                seat.ShowCards();
                yield return Pause(TimeWaitBetweenComputerCardDeal);
            }
            seat.ShowCards();
            yield return Pause(TimeWaitBetweenComputerCardDeal);
        }
        WaitingText.Dismiss();
        Announce("All player finished their turn", 1.5);
    }

    IEnumerable<Wait> AnimUserHaveBlackjackStartGame(BanLuckAnswer start)
    {
        yield return Pause(.5);
        yield return Play(AnimPlayerSpecialHand(start));
        yield return Play(AnimShowResultOfAllCom(start.ListComResult));
        yield return Pause(1.2);
        Play(CleanUpAndShowUIAfterGame());
    }

    IEnumerable<Wait> AnimUserDontHaveBlackjackStartGame(BanLuckAnswer start)
    {
        foreach (var result in start.ListComResult) yield return Play(AnimResultOfSeat(result));
        LightOpenSeats();
        // With every seat settled early there is nothing to decide, but the server has kept the
        // hand open. RequestStand closes it and returns an empty list, so AnimCheckAllResponse
        // merely hides the buttons and cleans up.
        if (start.ListComResult.Count == _listSeat.Length)
        {
            Play(AnimCheckAllResponse(Server.RequestStand()!));
            yield break;
        }
        yield return Pause(.5);
        Announce("Your turn", 1);
        yield return Pause(1);
        Misc.Hide();
        ShowFlopButton();
    }

    IEnumerable<Wait> AnimHandleHit(BanLuckAnswer hit)
    {
        // The server appends a drawn card at the end of the hand, so the last one is the new one.
        Hand.Add(hit.UserHandInfo.Cards[^1], isFaceUp: true);
        yield return Pause(.5);
        ShowBanLuckRank(hit.UserHandInfo);
        yield return Pause(.5);
        // A hit finishes the hand when it completes the banker's cards; the answer then carries
        // the settlements of all seats that were still open.
        if (!hit.IsFinish)
        {
            ShowFlopButton();
            yield break;
        }
        HideRevealButtons();
        yield return Play(AnimPlayerSpecialHand(hit));
        yield return Play(AnimShowResultOfAllCom(hit.ListComResult));
        yield return Pause(.5);
        Play(CleanUpAndShowUIAfterGame());
    }

    IEnumerable<Wait> AnimEscape()
    {
        HideRevealButtons();
        foreach (var seat in _listSeat) _chipController.MoveChipOfSeatToOwner(seat);
        yield return Pause(.2);
        Play(CleanUpAndShowUIAfterGame(isEscape: true));
    }

    IEnumerable<Wait> CleanUpAndShowUIAfterGame(bool isEscape = false)
    {
        foreach (var seat in _listSeat) seat.SpecialHand.IsVisible = false;
        yield return Cards.AnimMoveAllCardToPot();
        yield return Pause(1.3);
        // Reported before it is cleared below. After an escape the sum is cleared without a
        // report, so it cannot run into the next hand.
        if (!isEscape) StatController.BanLuck.ReportBiggestWin(_currentWinMoney);
        _currentWinMoney = 0;
        EndHand(hasPrompts: !isEscape, isWin: true);
        // Must follow EndHand, because ShowWager does nothing while a game is playing.
        OpenTable();
    }

    /// <summary>Names the banker's hand, and counts it if it is special or bust.</summary>
    void ShowBanLuckRank(BanLuckHandInfo handInfo)
    {
        // Ranks other than these two are shown by name, with "FreeHand" standing in for a hand
        // whose Name is null.
        if (handInfo.HandRank is BLHandRank.none or BLHandRank.License) UserHandRank.ShowTotal(handInfo.Point);
        else UserHandRank.ShowCustom(handInfo.Name ?? "FreeHand");
        switch (handInfo.HandRank)
        {
            case BLHandRank.Bust: StatController.BanLuck.ReportBusted(); break;
            case BLHandRank.FiveDragon: StatController.BanLuck.ReportFiveDragon(); break;
            case BLHandRank.BanLuck: StatController.BanLuck.ReportBanLuck(); break;
            case BLHandRank.BanBan: StatController.BanLuck.ReportBanBan(); break;
        }
    }

    BLComHandInfo InfoOf(BanLuckComputerSeat seat) => Server.ListComHandInfo[seat.ComID];

    void Announce(string phase, double pace) => Misc.ShowTyped(phase, pace / Speed);

    void LightOpenSeats()
    {
        foreach (var seat in _listSeat.Where(seat => InfoOf(seat).CanBeChecked)) seat.DoNormalEffect();
    }

    void BlackoutAllSeat()
    {
        foreach (var seat in _listSeat) seat.DoBlackout();
    }

    void HideRevealButtons()
    {
        foreach (var seat in _listSeat) seat.RevealButton.IsVisible = false;
    }
}
