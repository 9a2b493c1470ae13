/*
 * Plays a hand on screen from the server's answers. StartHand asks the server for a deal, and
 * FlopRoundResponse shows the cards, settles the Pair bet and hands over to the shared
 * ThreeCardHoldemShow for the decisions. That show calls back through End, which leads to the fold
 * or the result animation. The money is decided by the server before an animation starts, so the
 * steps here only present it.
 */
namespace Casino.Games.HoldemDealer.ThreeCardHoldem;

/// <summary>The Three Card Hold'em table: shows what its server has decided.</summary>
[TableScene(SceneName.ThreeCardHoldem)]
public sealed partial class ThreeCardHoldemSceneController : BaseDealerScene
{
    const GameType Game = GameType.THREE_CARD_HOLDEM;
    /// <summary>
    /// WinText is left out because it depends on the hole cards; each deal adds it to a copy.
    /// </summary>
    static readonly BetShow _pairShow = new()
    {
        LostText = "No Pair or Suited",
        BeforeWin = 1.15,
        BeforeCollect = 2.35,
        AfterCollect = .5,
        BeforeLoss = 1.55,
        AfterLoss = .75,
    };

    readonly ThreeCardHoldemShow _show;
    /// <summary>
    /// Carried from the deal to the showdown, where it joins the main bets in the report of the
    /// biggest win.
    /// </summary>
    decimal _currentPairBetWin;

    public ThreeCardHoldemSceneController()
    {
        InitializeComponent();
        Phases = [new(Ante), new(Pair) { Memory = BetMemory.MainBetAtFirstAndAfterRefusal }];
        // Must follow InitializeComponent, which assigns the named rows, spots and captions handed
        // over here.
        _show = new ThreeCardHoldemShow(this, Server)
        {
            Pace = new(SecondCard: 1, Name: 0, Question: 0, LastCard: .85, DealerCards: 1.5, DealerName: 0, Verdict: 4, CloseVerdict: 2.35),
            Rows = (Hand, Board, Dealer),
            Spots = (Ante, Turn, River),
            Captions = (UserHandRank, DealerHandRank),
            Raise = "Bet",
            Record = Game,
            End = result => result.IsFold ? AnimFoldAndRestart() : AnimGameResult(result),
        };
    }

    protected override ThreeCardHoldemServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases { get; }

    protected override bool IsJackpotBetFirst(bool isAutomatic) => false;

    protected override bool LogsStart(bool isAutomatic) => true;

    /// <summary>
    /// A null deal means that the server did not open the hand, and null is passed on so that
    /// nothing is animated.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestFlopRound(Ante.Amount, Pair.Amount) is { } deal ? FlopRoundResponse(deal) : null;

    static string Describe(PairSuitedWinType winType) => winType switch
    {
        PairSuitedWinType.AkSuited => "AK Suited",
        PairSuitedWinType.AA => "Pair of Ace",
        PairSuitedWinType.KK => "Pair of King",
        PairSuitedWinType.QQ22 => "Pair",
        _ => "2 Suited Cards",
    };

    IEnumerable<Wait> FlopRoundResponse(ThreeCardHoldemDeal deal)
    {
        bool hasPairBet = deal.Pair.Stake > 0;
        if (!hasPairBet) Wallet.LastBet1 = Ante.Amount;
        // A losing bet counts as 0 here, so that it cannot lower the total reported at the end.
        _currentPairBetWin = Math.Max(0, deal.Pair.Win);
        yield return Hand.Deal(deal.Cards.UserCards);
        yield return Pause(.2);
        yield return Board.Deal(deal.Cards.CommunityCards, .1);
        yield return Dealer.Deal(deal.Cards.DealerCards);
        yield return Hand.TurnUp();
        yield return Pause(hasPairBet ? 1.4 : .2);
        if (deal.Pair.IsWin) StatController.ThreeCardHoldem.ReportBiggestWin(deal.Pair.Win);
        yield return Croupier.ShowBet(Pair, deal.Pair, _pairShow with { WinText = Describe(deal.Pair.WinType) });
        // Turns one board card only, since deal.UserHand was ranked with just the first of them.
        Board.TurnUp(..1);
        yield return Pause(hasPairBet ? .5 : .7);
        yield return Play(_show.AskFirst(deal.UserHand));
    }

    /// <summary>
    /// A fold is possible only before the first raise, so of the main bets just the Ante lies on
    /// the table; the Pair bet was settled at the deal.
    /// </summary>
    IEnumerable<Wait> AnimFoldAndRestart()
    {
        StatController.ThreeCardHoldem.ReportFoldedRound(isLoss: false);
        Croupier.Forfeit(Ante);
        yield return Pause(.5);
        yield return SweepTable();
        EndHand();
        Road.Open();
    }

    IEnumerable<Wait> AnimGameResult(ThreeCardHoldemGameResultModel result)
    {
        var bets = _show.BetsOf(result);
        bool isWon = result.CompareResult == CardHandCompareResult.Win, isLost = result.CompareResult == CardHandCompareResult.Lose;
        yield return Pause(.5);
        yield return Play(_show.Showdown(result));
        // The dealer's failure to qualify matters only when the player wins: the Ante then pushes
        // while the raises are paid.
        if (isWon && !result.IsDealerQualified)
        {
            QualifiedText.ShowCustom("Dealer's hand less than pair of fours");
            yield return Pause(1.85);
            QualifiedText.Dissmiss();
        }
        ResultPanel.Show(Game, result.CompareResult, result.Back, 2.5);
        if (isWon) StatController.ThreeCardHoldem.ReportBiggestWin(result.Back + _currentPairBetWin);
        // A lost hand gives up its bets at once. A win or a draw takes the other path: LayWins
        // first, a pause, then the collection below, which must skip a lost hand because its bets
        // are already gone.
        if (isLost) Croupier.Collect(bets);
        else Croupier.LayWins(bets);
        yield return Pause(2);
        if (!isLost) Croupier.Collect(bets);
        Furniture.HideResult();
        Cards.AnimMoveAllCardToPot();
        yield return Pause(1.5);
        FinishHand();
    }
}
