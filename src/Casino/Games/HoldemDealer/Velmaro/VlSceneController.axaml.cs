/*
 * Runs the table's screen from the deal to the end of the hand. A button handler asks Server
 * first, which decides at once and moves to its next round; the matching iterator then only shows
 * that answer. Flop and turn end by asking for the next decision, while the river and a fold play
 * the settlement and close the hand. Handlers must read the round and its price before they make
 * the request.
 */
namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship table: shows what its server has decided.</summary>
[TableScene(SceneName.Velmaro)]
public sealed partial class VlSceneController : BaseDealerScene
{
    const GameType Game = GameType.VELMARO;

    public VlSceneController()
    {
        InitializeComponent();
        Cards.SweepPace = 1 / 3.0;
        Settings.Options = Utility.IsAllInOneApp()
            ? [SettingList.AutoRebet, SettingList.JackPot]
            : [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot, SettingList.Hints];
        if (Utility.IsAllInOneApp()) AdsManager.SetAdsId(GameType.ALL_IN_ONE);
    }

    protected override PokerVLServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(Bonus) { Memory = BetMemory.MainBetAfterRefusal }, new(C5)];

    protected override bool IsJackpotBetFirst(bool isAutomatic) => isAutomatic;

    protected override bool LogsStart(bool isAutomatic) => !isAutomatic;

    /// <summary>
    /// A null from the server means that the hand was not opened, and it is passed on as null so
    /// that nothing is dealt.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, Bonus.Wager, C5.Wager) is { } deal ? StartGameResponse(deal) : null;

    /// <summary>
    /// The community cards and the dealer's cards are laid out before the first decision, but only
    /// the player's hand is turned up here. The fold hint travels with the deal and is shown only
    /// in train mode.
    /// </summary>
    IEnumerable<Wait> StartGameResponse(PokerLVStartGameModel deal)
    {
        Trail.MoveToPos(Flop);
        yield return Hand.Deal(deal.UserCards, .25);
        yield return Pause(.15);
        yield return Board.Deal(deal.CommunityCards, .175);
        yield return Dealer.Deal(deal.DealerCards, .25);
        yield return Hand.TurnUp();
        yield return Pause(.825);
        Ask(new("Fold", OnFoldButtonClick), new("Bet", OnBetButtonClick, Server.GetRaiseMoney(), IsGold: true));
        if (Settings.EnableTrainMode) Buttons.ShowHint(deal.IsHintFold ? "Fold" : "Bet");
    }

    void OnBetButtonClick()
    {
        // Both values are read before RequestBet, which moves the server on. With an Ante of 10
        // the flop raise costs 20, but right after the request GetRaiseMoney gives 10 and the
        // round is already Turn.
        var (round, money) = (Server.GetCurrentRount(), Server.GetRaiseMoney());
        var spot = round switch { VelmaroRound.Flop => Flop, VelmaroRound.Turn => Turn, _ => River };
        AnswerRaise(Server.RequestBet(), spot, money, answer => GoOn(round, answer), spot.Stacks.Count);
    }

    void OnCheckButtonClick()
    {
        var round = Server.GetCurrentRount();
        // The server answers null where checking is not allowed, as on the flop, and then nothing
        // is played.
        if (Server.RequestCheck() is { } answer) Answer(GoOn(round, answer));
    }

    void OnFoldButtonClick()
    {
        if (Server.RequestFold() is { } result) Answer(AnimFoldAndRestart(result));
    }

    /// <summary>
    /// The round is the one that was just decided, not the server's present one. Only the river's
    /// answer carries a Result, so the last case may rely on it.
    /// </summary>
    IEnumerable<Wait> GoOn(VelmaroRound round, VelmaroAnswer answer) => round switch
    {
        VelmaroRound.Flop => FlopRoundResponse(answer.UserHand),
        VelmaroRound.Turn => AnimTurnRound(answer.UserHand),
        _ => RiverRoundResponse(answer.Result!),
    };

    IEnumerable<Wait> FlopRoundResponse(CardHand userHand)
    {
        Trail.MoveToPos(Turn);
        yield return Board.TurnUp(..3);
        yield return Pause(.75);
        yield return AnimWinJackpotPoker();
        AskForRaise(userHand);
    }

    IEnumerable<Wait> AnimTurnRound(CardHand userHand)
    {
        Trail.MoveToPos(River);
        // The turn-up is not waited for; it runs during the pause that follows.
        Board.TurnUp(..4);
        yield return Pause(1);
        AskForRaise(userHand);
    }

    /// <summary>
    /// The dealer's cards are turned up before the Bonus is shown, because its win text is built
    /// from both hands. The Bonus comes next, then the main bets, and C5 last.
    /// </summary>
    IEnumerable<Wait> RiverRoundResponse(PokerLVGameResultModel result)
    {
        Trail.Dissmiss();
        Board.TurnUp();
        yield return Pause(1);
        ShowUserHand(result.UserHandRank);
        yield return Pause(.75);
        Dealer.TurnUp();
        yield return Pause(1.5);
        yield return AnimBonusBet(result.Bonus);
        Cards.ShowHighestCards(result.DealerHandRank, isWin: false);
        yield return Pause(.5);
        DealerHandRank.ShowPokerHandRank(result.DealerHandRank, Game, isMyUserRank: false, isThreeCard: false);
        // Hands of equal rank, such as a pair against a pair, stay in view longer, since the rank
        // names alone don't tell which one is better.
        yield return Pause(result.UserHandRank.HandRank == result.DealerHandRank.HandRank ? 3.35 : 2);

        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (Flop, result.Flop), (Turn, result.Turn), (River, result.River)];
        bool isLost = result.CompareResult == CardHandCompareResult.Lose;
        ResultPanel.Show(Game, result.CompareResult, result.Back, 2.5);
        // Lost bets are collected at once. In the other case, a tie included, the wins are laid
        // out first and everything is collected after the pause, once the hand ranks have gone.
        if (isLost) Croupier.Collect(bets);
        else Croupier.LayWins(bets);
        yield return Pause(2);
        UserHandRank.Dissmiss();
        DealerHandRank.Dissmiss();
        if (!isLost) Croupier.Collect(bets);
        if (!isLost && result.C5.Stake > 0) yield return Pause(3.25);
        yield return Play(AnimC5Bet(result.C5));
        Cards.AnimMoveAllCardToPot();
        ResultPanel.HideAll();
        yield return Pause(1.5);
        FinishHand();
    }

    IEnumerable<Wait> AnimFoldAndRestart(PokerLVGameResultModel result)
    {
        Trail.Dissmiss();
        StatController.PokerLV.ReportFoldedRound(isLoss: true);
        // The dealer's cards are needed for the Bonus or when the setting asks for them, whereas
        // C5 needs only the board. With just a C5 stake the board is turned up, the dealer stays
        // face down and the pause is 1 instead of 1.75.
        bool showsDealer = result.Bonus.Stake > 0 || Settings.EnableShowCardAfterFold;
        if (showsDealer || result.C5.Stake > 0)
        {
            yield return Board.TurnUp(.3);
            yield return Pause(.3);
            if (showsDealer) yield return Dealer.TurnUp();
            yield return Pause(showsDealer ? 1.75 : 1);
        }
        yield return AnimBonusBet(result.Bonus);
        yield return Play(AnimC5Bet(result.C5));
        // The Ante is given up only after both side bets have been shown, since a fold doesn't
        // decide those.
        Croupier.Forfeit(Ante);
        yield return Cards.AnimMoveAllCardToPot();
        EndHand(isWin: false);
        Road.Open();
    }

    Sequence AnimBonusBet(BetResult bonus) => Croupier.ShowBet(Bonus, bonus, new BetShow { WinText = HoleCardBonus.Describe(Hand.Ids, Dealer.Ids) });

    IEnumerable<Wait> AnimC5Bet(BetResult c5)
    {
        // Leaving on a zero stake lets the river and the fold play this without checking for a bet
        // first.
        if (c5.Stake == 0) yield break;
        yield return Pause(.125);
        ResultPanel.HideAll();
        yield return Pause(.5);
        Cards.ShowHighestCards(c5.Hand!, c5.IsWin, Game);
        yield return Pause(.75);
        UserHandRank.ShowPokerHandRank(c5.Hand!, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(1.25);
        yield return Croupier.ShowBet(C5, c5, new BetShow { WinText = "C5 Win", Between = .5 });
        UserHandRank.Dissmiss();
    }

    void AskForRaise(CardHand userHand)
    {
        // The server has already moved on, so this is the price of the coming decision: one Ante
        // for the turn as well as for the river.
        Ask(new("Check", OnCheckButtonClick) { IsWayOut = true }, new("Bet", OnBetButtonClick, Server.GetRaiseMoney(), IsGold: true));
        ShowUserHand(userHand);
    }

    void ShowUserHand(CardHand hand)
    {
        Cards.ShowHighestCards(hand, isWin: true, Game);
        UserHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: true, isThreeCard: false);
    }
}
