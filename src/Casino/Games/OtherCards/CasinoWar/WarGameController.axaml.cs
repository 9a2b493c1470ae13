/*
 * Shows a hand of Casino War and asks the server for each step in the order it demands. StartHand
 * opens the hand, and AnimStartGame deals and settles the tie bet. Unequal cards go on to
 * AnimEndGame, while equal ones stop at a choice between AnimSurrender and AnimWar, the latter of
 * which also leads to AnimEndGame. Both endings pass through Restart, which reports the sum kept
 * in _currentTotalWin.
 */
namespace Casino.Games.OtherCards.CasinoWar;

/// <summary>The Casino War table: shows what its server has decided.</summary>
[TableScene(SceneName.CasinoWar)]
public sealed partial class WarGameController : BaseDealerScene
{
    const string CardsEqual = "Both card equal";

    decimal _currentTotalWin;

    public WarGameController() => InitializeComponent();

    protected override WarServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(Tie) { IsAskedAgainAfterClear = true }];

    protected override bool LogsStart(bool isAutomatic) => true;

    protected override IEnumerable<Wait>? StartHand() => Server.RequestStartGame(Ante.Amount, Tie.Amount) is { } deal ? AnimStartGame(deal) : null;

    IEnumerable<Wait> AnimStartGame(WarDeal deal)
    {
        Trail.Dissmiss();
        yield return Play(AnimDeal(deal));
        yield return Pause(1);
        // Needed even without a tie stake, since the server offers war or surrender only after
        // this call. It cannot be null here: StartHand has just opened the hand and the bet is not
        // settled yet.
        var tieBet = Server.RequestTie()!;
        // Assigned, not added, which drops the sum of the hand before.
        _currentTotalWin = tieBet.Back;
        if (deal.IsTie)
        {
            ShowTie();
            yield return Pause(.5);
            if (tieBet.IsWin) yield return Play(AnimWinTieBet(tieBet));
            Trail.MoveToPos(War);
            Ask(new("Surrender", OnClickSurrender) { IsWayOut = true }, new("War", OnClickWar, Ante.Amount, IsGold: true));
            yield break;
        }
        yield return Croupier.ShowBet(Tie, tieBet, new BetShow { LostText = "No Tie", BeforeLoss = 1, AfterLoss = 1.5 });
        Play(AnimEndGame(Server.RequestEndGame()!));
    }

    IEnumerable<Wait> AnimDeal(WarDeal deal)
    {
        foreach (var (row, card) in new[] { (Hand, deal.UserCardID), (DealerHand, deal.DealerCardID) })
        {
            yield return row.Deal([card], 1.2 * Cards.TimeCardMove);
            row.TurnUp();
            yield return Pause(.75);
        }
    }

    /// <summary>
    /// Counts a tie at each call, so a hand whose war ends equal as well counts two.
    /// </summary>
    void ShowTie()
    {
        HandIndicator.ShowCustom(CardsEqual);
        StatController.CasinoWar.ReportTie();
    }

    IEnumerable<Wait> AnimWinTieBet(BetResult tieBet)
    {
        Misc.ShowWinPanel(tieBet.Back);
        yield return Pause(.65);
        Croupier.LayOutWin(Tie, tieBet);
        yield return Pause(2.85);
        yield return Croupier.Collect((Tie, tieBet));
        yield return Pause(1);
        Misc.Hide();
    }

    /// <summary>
    /// RequestWar runs before AnswerIfPaid is entered and takes the second ante itself. It gives
    /// null if war is not offered or the wallet cannot cover the stake.
    /// </summary>
    void OnClickWar() => AnswerIfPaid(Server.RequestWar(), Ante.Amount, AnimWar);

    void OnClickSurrender()
    {
        if (Server.RequestSurrender() is { } result) Answer(AnimSurrender(result));
    }

    IEnumerable<Wait> AnimWar(WarDeal deal)
    {
        HandIndicator.Dissmiss();
        Trail.Dissmiss();
        Croupier.Stake(War, Ante.Amount);
        yield return Pause(1);
        yield return Play(AnimDeal(deal));
        // RequestWar replaced the server's cards, so this judges the war and not the first two
        // cards.
        Play(AnimEndGame(Server.RequestEndGame()!));
    }

    /// <summary>The whole ante comes back, and the player hands half of it to the dealer.</summary>
    IEnumerable<Wait> AnimSurrender(BetResult result)
    {
        Trail.Dissmiss();
        // Only this copy shows the full stake. For an ante of 100 with 50 back, 100 is collected,
        // then 50 is laid on War and forfeited.
        Croupier.Collect((Ante, result with { Back = result.Stake }));
        yield return Pause(.5);
        Croupier.Stake(War, result.Stake - result.Back);
        yield return Pause(.65);
        Croupier.Forfeit(War);
        yield return Pause(.75);
        yield return SweepTable();
        StatController.CasinoWar.ReportSurrender();
        Restart();
    }

    IEnumerable<Wait> AnimEndGame(WarResult result)
    {
        // A tie after war counts as a win, because the server pays the war bet even money for it.
        bool isWin = result.EndGameType != WarEndGameType.DEALER_WIN;
        yield return Pause(.45);
        if (result.EndGameType == WarEndGameType.TIE_AFTER_WAR) ShowTie();
        else HandIndicator.ShowCustom(isWin ? "User card higher" : "Dealer card higher");
        yield return Pause(2.45);
        HandIndicator.Dissmiss();
        yield return Pause(.25);
        _currentTotalWin += result.WinMoney;
        ResultPanel.Show(GameType.WAR, isWin ? CardHandCompareResult.Win : CardHandCompareResult.Lose, result.WinMoney, 2.5);
        // Without a war, result.War is BetResult.None, so both bets can be passed in either case.
        Croupier.LayWins((Ante, result.Ante), (War, result.War));
        if (result.War.IsWin) yield return Pause(.3);
        yield return Pause(isWin ? 1.25 : 1.15);
        Croupier.Collect((Ante, result.Ante), (War, result.War));
        yield return Pause(.95);
        yield return SweepTable();
        Restart();
    }

    void Restart()
    {
        StatController.CasinoWar.ReportBiggestWin(_currentTotalWin);
        FinishHand();
    }
}
