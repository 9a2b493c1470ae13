/*
 * Shows a hand in timed steps after the server has decided it. StartHand sends the stakes and gets
 * the deal with Queen Up settled; HandleStartGame shows both and ends by asking for the Play bet.
 * AnimResult shows the FourCardResult of a played hand, and ReportFold records a folded one.
 * FourCardResult has no place for Queen Up, so _queenUp carries it from the deal to the report of
 * winnings.
 */
namespace Casino.Games.FourCard.CrazyFourPoker;

/// <summary>The Crazy 4 Poker table: shows what its server has decided.</summary>
[TableScene(SceneName.CrazyFourPoker)]
public sealed partial class CrazyFourPokerClient : BaseFourCardScene
{
    const GameType Game = GameType.CRAZY_FOUR;

    static readonly BetShow _queenUpShow = SideBet with { AmountText = "Queen Up Win", AfterCollect = 3, AfterWin = 2.35 };

    /// <summary>
    /// Copies _queenUpShow and so must stay below it: static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly BetShow _superBonusShow = _queenUpShow with
    {
        AmountText = "Super Bonus Win",
        BeforeCollect = 1.25,
        AfterCollect = 2,
        AfterWin = 2.05,
        BeforeLoss = 1.25,
        AfterLoss = 1.5,
    };

    BetResult _queenUp = BetResult.None;

    public CrazyFourPokerClient()
    {
        // Creates the named controls that Layout is built from, so it comes first.
        InitializeComponent();
        Layout = new(Hand, Dealer, UserHandRank, DealerHandRank, Ante, PlayBet, SixCard);
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];
    }

    protected override CrazyFourPokerServer Server { get; } = new();

    protected override FourCardLayout Layout { get; }

    protected override SixCardShow SixCardShow { get; } =
        new() { BeforeCard = 2.5, Bet = SixCardBet with { CountsStake = false, AfterCollect = 2, AfterWin = 2.35 } };

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante, SuperBonus), new(QueenUp), new(SixCard)];

    /// <summary>
    /// Null means that no hand was opened. The server stakes the Ante twice, for the Super Bonus:
    /// an Ante of 10 takes 20, plus the side bets.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, QueenUp.Wager, SixCard.Wager) is { } deal ? HandleStartGame(deal) : null;

    IEnumerable<Wait> HandleStartGame(CrazyFourPokerDeal deal)
    {
        _queenUp = deal.QueenUp;
        yield return Play(AnimStartGame(deal.Cards));
        yield return Pause(1.95);
        yield return Play(AnimUserHand(deal.Cards.UserHand, isWin: !_queenUp.IsLost));
        yield return Croupier.ShowBet(QueenUp, _queenUp, _queenUpShow);
        Hand.Light(deal.Cards.UserHand.GetListCardID(), isWin: true);
        AskForPlay();
    }

    protected override IEnumerable<Wait> AnimResult(FourCardResult result)
    {
        yield return Pause(1.15);
        yield return Croupier.ShowBet(SuperBonus, result.Bonus, _superBonusShow);
        ReportWinnings(result);
        yield return PauseToCompare(result);
        // The server has already made this hand a win, so the winning steps below follow the
        // notice; the Ante is pushed and Play pays.
        if (!result.IsDealerQualified)
        {
            yield return Pause(.5);
            NotQualifiedText.ShowNotQualified(2);
            yield return Pause(1.5);
            NotQualifiedText.Dissmiss();
        }
        bool isWin = result.CompareResult == CardHandCompareResult.Win;
        if (isWin)
        {
            Croupier.LayWins((Ante, result.Ante), (PlayBet, result.Play));
            yield return Pause(1.2);
        }
        ResultPanel.Show(Game, result.CompareResult, result.Back, 2.5);
        yield return Pause(isWin ? 1.5 : .95);
        yield return Play(AnimCollect(result));
        if (result.CompareResult == CardHandCompareResult.Draw) yield return Pause(1);
    }

    protected override void ReportFold(FourCardResult result)
    {
        // A folded hand can still have winnings: Queen Up was settled at the deal, and the Six
        // Card Bonus is settled after a fold too.
        ReportWinnings(result);
        StatController.CrazyFour.ReportFoldedRound(isLoss: true);
    }

    /// <summary>What the won bets of a hand bring together may be the biggest win.</summary>
    void ReportWinnings(FourCardResult result)
    {
        BetResult[] bets = [_queenUp, result.Ante, result.Play, result.Bonus, result.SixCard];
        // Pushed and lost bets are left out; if none has won, the sum is 0.
        StatController.CrazyFour.ReportBiggestWin(bets.Where(bet => bet.IsWin).Sum(bet => bet.Win));
    }
}
