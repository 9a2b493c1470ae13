/*
 * Leads the player through a race by a chain of single buttons: Deal, Skip, Bet, OK, then Pause
 * and Resume, and Deal again. The race arrives complete with the deal, its cards and winner
 * included, so everything after that only shows it. The server takes the bets at OK, and AnimRace
 * then begins the hand, turns the race cards one by one and requests the result. AnimEndGame pays,
 * sends the horses home, ends the hand and offers the next deal.
 */
using Avalonia;

namespace Casino.Games.HorseRace;

/// <summary>The horse race: odds, bets, the race and its payment. The hand begins with the bets; up to them, leaving costs nothing.</summary>
[TableScene(SceneName.HorseRace)]
public sealed partial class HorseRaceClient : BaseGameScene
{
    const int StacksOfABet = 3;

    static readonly Rect _besideTrack = new(1656, 829, 200, 62), _inBetPanel = new(1072, 826, 200, 62);

    public HorseRaceClient()
    {
        InitializeComponent();
        Cards.MakeCard = () => new Card { TimeFlipCard = TimeShowCard };
        Cards.SweepPace = .1 / Cards.TimeCardMove;
        HorseLayer.Children.AddRange(_horses);
    }

    protected override HorseRaceServer Server { get; } = new();

    /// <summary>Pause and Resume decide nothing: a race that is left is run to its end.</summary>
    protected override bool IsWaitingForPlayer => false;

    protected override void OpenTable()
    {
        Play(AnimFirstStart());
        // The button comes on a timer of its own and doesn't wait for the aces and horses to be in
        // place.
        Timeline.After(.75, ShowDealButton);
    }

    protected override void OnChangeBankroll() => BetPanel.FitRanges();

    protected override void OnRefill() => BetPanel.ReUpdateBetMoney();

    protected override void OnEnd()
    {
        // The clock belongs to the run, not to this scene. Leaving during a pause would otherwise
        // keep game time at 0 after the table is gone.
        Run.Current.Clock.TimeScale = 1;
        base.OnEnd();
    }

    void ShowButton(string caption, Action action, bool isGold) => Ask(new TableAction(caption, action, IsGold: isGold) { Cell = _besideTrack });

    void ShowDealButton() => ShowButton("Deal", OnClickDeal, isGold: true);

    void OnClickDeal()
    {
        if (Server.RequestStartGame() is { } race) Answer(AnimStartGame(race));
    }

    void OnClickSkipIconAnimate(HorseRaceDeal race)
    {
        // The flights are stopped before the button changes; if they went on, their end would put
        // Skip back in place of Bet.
        ShowPayoutInfo(race);
        ShowButton("Bet", () => OnClickStartBet(race), isGold: true);
    }

    void OnClickStartBet(HorseRaceDeal race)
    {
        Utility.AnimShow(BetPanel);
        Ask(new TableAction("OK", () => OnClickOkBet(race), IsGold: true) { Cell = _inBetPanel });
    }

    void OnClickOkBet(HorseRaceDeal race)
    {
        // The order matters: a game in play ignores the click, an empty choice never reaches the
        // server, and only a bet that the server accepted starts the race. A refusal is answered
        // with the total of all stakes.
        if (IsGamePlaying) return;
        var bets = BetPanel.GetListBet();
        if (bets.Count == 0) DialogManager.Show("Please place your bet!", 5);
        else if (Server.RequestBet(bets)) Play(AnimRace(race, bets));
        else DialogManager.ShowNotEnoughMoney(bets.Values.Sum());
    }

    /// <summary>Only game time stands still: dialogs and windows run on real time.</summary>
    void OnClickPause()
    {
        Run.Current.Clock.TimeScale = 0;
        ShowButton("Resume", OnClickResume, isGold: true);
    }

    void OnClickResume()
    {
        Run.Current.Clock.TimeScale = 1;
        ShowPauseButton();
    }

    void ShowPauseButton() => ShowButton("Pause", OnClickPause, isGold: false);

    IEnumerable<Wait> AnimStartGame(HorseRaceDeal race)
    {
        AnalManager.GetInstance().LogStartGame("");
        yield return StartCards.Deal(race.StartCards, .15, isFaceUp: true);
        // The flights are not waited for, so the player can skip them while they run. When they
        // end by themselves, the callback shows the same button again in gold.
        _iconFlights = Play(AnimIcons(race, then: () => ShowSkip(isGold: true)));
        yield return Pause(.15);
        ShowSkip(isGold: false);
        // The panel is filled once per race here, not when it opens, because this also resets its
        // tab and stakes.
        BetPanel.UpdatePanel(race);

        void ShowSkip(bool isGold) => ShowButton("Skip", () => OnClickSkipIconAnimate(race), isGold);
    }

    IEnumerable<Wait> AnimRace(HorseRaceDeal race, Dictionary<CardSuit, decimal> bets)
    {
        BeginHand();
        Utility.AnimHide(BetPanel);
        foreach (var lane in Track.Lanes) lane.ShowPayout(false);
        yield return Pause(.3);
        foreach (var (suit, stake) in bets)
        {
            AddChipBet(suit, stake);
            yield return Pause(.5);
        }
        yield return Pause(.5);
        yield return Cards.MoveListCardToPot(StartCards.Cards);
        Track.AnimShowLine();
        yield return Pause(.8);
        ShowPauseButton();
        // Counts the cards turned for each suit. The count is raised before it is passed on, so
        // the first card of a suit leads its horse to square 1 and the third to square 3.
        int[] turned = new int[_horses.Length];
        // Each card is played to its end before the next one starts.
        foreach (int card in race.RaceCards) yield return Play(AnimDealCardRace(card, ++turned[CardUtils.GetCardSuitInt(card)]));
        Answer(AnimEndGame(Server.RequestResult()!, race.WinningSuit));
    }

    IEnumerable<Wait> AnimEndGame(IReadOnlyList<HorseRaceResult> results, CardSuit winningSuit)
    {
        ShowWinLose(winningSuit);
        yield return Pause(2);
        StatController.HorseRace.ReportRound(1);
        foreach (var lost in results.Where(result => result.WinMoney == 0))
        {
            Croupier.Forfeit(BoxOf(lost.SuitCard));
            yield return Pause(.8);
            StatController.HorseRace.ReportLose(1);
        }
        // At most one result may have won, since only one horse does; a second one would throw
        // here. Without a win there is no result panel and nothing to collect.
        var won = results.SingleOrDefault(result => result.WinMoney > 0);
        if (won is not null)
        {
            yield return Play(AddChipWinAtSuit(won));
            yield return Pause(.8);
            ResultPanel.Show(GameType.HORSE_RACE, CardHandCompareResult.Win, won.WinMoney, 1);
        }
        yield return Pause(2);
        ResultPanel.HideAll();
        // Not waited for: the horses run home while the chips are collected and the table is
        // cleared.
        Play(AnimBackToStart());
        if (won is not null) Croupier.Collect((BoxOf(won.SuitCard), won.Bet));
        yield return Pause(1);
        Track.Reset();
        ShowAds(CalculateWinLoseMoney());
        EndHand();
        yield return Pause(.5);
        ShowDealButton();
    }

    /// <summary>
    /// The boxes are found by position, so the order of the spots must follow the numeric values of
    /// CardSuit.
    /// </summary>
    HorseRaceBetBox BoxOf(CardSuit suit) => (HorseRaceBetBox)Furniture.Spots.ElementAt((int)suit);

    void AddChipBet(CardSuit suit, decimal stake)
    {
        var box = BoxOf(suit);
        // A stake below 3 gets one stack, as a third of it would round down to nothing. A stake of
        // 100 shows three stacks of 33, while the box's Amount keeps the full 100.
        int stacks = stake < StacksOfABet ? 1 : StacksOfABet;
        box.Scatter(stacks);
        box.Amount = stake;
        Money.ShowStake(stake);
        for (int stack = 0; stack < stacks; stack++) Furniture.Chips.AddChipToBet(box, Math.Floor(stake / stacks), stack);
    }

    /// <summary>The stake is laid on as many squares of the winner's lane as its odds say.</summary>
    IEnumerable<Wait> AddChipWinAtSuit(HorseRaceResult won)
    {
        var chips = Furniture.Chips;
        // A rate of 3 lays the stake on squares 1, 2 and 3; square 0 is where the horse starts.
        for (int square = 1; square <= won.PayoutRate; square++)
        {
            chips.Join(BoxOf(won.SuitCard), chips.AddChip(chips.DealerPos, Track.PlaceOf(won.SuitCard, square).Moved(new Vector(0, 18)), won.Bet.Stake));
            yield return Pause(.3);
        }
    }
}
