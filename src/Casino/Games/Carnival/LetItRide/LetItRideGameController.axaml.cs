/*
 * Plays a hand of Let It Ride from the deal to the sweep, with LetItRideServer deciding cards,
 * turns and payments. StartHand opens the hand, and AnimStartGame shows the deal and asks about
 * Bet1. Each answer goes to the server and then to GoOn: after Bet1 the fourth card is turned and
 * Bet2 is asked about, after Bet2 the hand is settled and AnimEndGame shows the main bets, the
 * remaining bonuses and the sweep.
 */
namespace Casino.Games.Carnival.LetItRide;

/// <summary>The Let It Ride table: shows what its server has decided.</summary>
[TableScene(SceneName.LetItRide)]
public sealed partial class LetItRideGameController : BaseDealerScene
{
    const GameType Game = GameType.LET_IT_RIDE;

    static readonly SixCardShow _sixCardShow = new() { BeforeCard = 2.85 };
    /// <summary>
    /// Copies _sixCardShow.Bet, so _sixCardShow has to be initialized first and must stay declared
    /// above.
    /// </summary>
    static readonly BetShow _fiveCardShow = _sixCardShow.Bet with
    {
        LostText = "Lost Five Cards Bonus",
        CountsStake = false,
        BeforeCollect = 1.95,
        AfterLoss = .95,
    };

    public LetItRideGameController()
    {
        InitializeComponent();
        Settings.Options = [SettingList.AutoRebet, SettingList.JackPot];
    }

    protected override LetItRideServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Bet1, Bet2, Ante),
        new(ThreeCard),
        new(FiveCard) { Memory = BetMemory.InSlot(3) },
        new(SixCard) { Memory = BetMemory.InSlot(2) },
    ];

    protected override IEnumerable<Wait>? StartHand() =>
        Server.HandleStartGame(Ante.Amount, ThreeCard.Wager, SixCard.Wager, FiveCard.Wager) is { } deal ? AnimStartGame(deal) : null;

    IEnumerable<Wait> AnimStartGame(LetItRideDeal deal)
    {
        Trail.Dissmiss();
        yield return Hand.Deal(deal.UserCards, .175);
        yield return Board.Deal(deal.CommunityCards, .175);
        yield return Hand.TurnUp();
        yield return Pause(.725);
        // This bonus rests on the player's own three cards and was settled with the deal, so it
        // can be shown before any decision.
        yield return ShowThreeCardBonus(ThreeCard, deal.ThreeCard);
        if (deal.ThreeCard.IsWin) StatController.LetItRide.ReportBiggestWin(deal.ThreeCard.Win);
        AskAbout(Bet1);
    }

    void AskAbout(BetSpot bet)
    {
        Trail.MoveToPos(bet);
        Ask(new("Withdraw", () => OnClickWithDraw(bet)), new("Continue", () => OnClickContinue(bet), IsGold: true) { IsWayOut = true });
    }

    void OnClickWithDraw(BetSpot bet)
    {
        // Null means that it is not this bet's turn, as on a second click, and the click is then
        // ignored.
        if (Server.RequestWithdraw(isPos1: bet == Bet1) is not { } withdrawn) return;
        Croupier.Collect((bet, withdrawn));
        GoOn(bet, isWithdrawn: true);
    }

    void OnClickContinue(BetSpot bet)
    {
        if (Server.RequestContinue(isPos1: bet == Bet1)) GoOn(bet, isWithdrawn: false);
    }

    void GoOn(BetSpot decided, bool isWithdrawn)
    {
        if (decided == Bet1) Play(AnimFourthCard(isWithdrawn));
        else Answer(AnimEndGame(Server.HandleEndGame()!, isWithdrawn));
    }

    IEnumerable<Wait> AnimFourthCard(bool afterWithdrawal)
    {
        Buttons.Dim();
        if (afterWithdrawal) yield return Pause(.15);
        // Turns only the first community card. The fifth card stays hidden until Bet2 is decided.
        Board.TurnUp(..1);
        yield return Pause(.5);
        AskAbout(Bet2);
    }

    IEnumerable<Wait> AnimEndGame(LetItRideResult result, bool afterWithdrawal)
    {
        Trail.Dissmiss();
        if (afterWithdrawal) yield return Pause(.65);
        Board.TurnUp();
        yield return Pause(1);
        yield return AnimWinJackpotPoker();
        Cards.ShowHighestCards(result.Hand, result.Riding.IsWin, Game);
        UserHandRank.ShowPokerHandRank(result.Hand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(1.5);
        // Riding is one result for all the bets left: with 10 on each and one withdrawn, it was
        // settled as a single stake of 20.
        Payouts.HightLight(result.Riding);
        yield return Pause(.5);
        if (result.Riding.IsWin) yield return Play(AnimWin(result.Riding));
        else ResultPanel.Show(Game, CardHandCompareResult.Lose);
        yield return Pause(.95);
        Croupier.Collect(result.Riding, Bet1, Bet2, Ante);
        yield return Pause(.75);
        yield return Play(AnimFiveCardResult(result.FiveCard));
        yield return ShowSixCardBonus(SixCard, result.SixCard, Hand, _sixCardShow);
        yield return SweepTable();
        FinishHand(beforeRebet: .8);
    }

    /// <summary>The higher the odds, the longer the win stays in sight.</summary>
    IEnumerable<Wait> AnimWin(BetResult riding)
    {
        // Even money adds nothing, 11 to 1 adds .95 seconds, and 50 to 1 would add 4.655 but is
        // capped at 2.
        double longer = Math.Min((double)(riding.Row.Payout - 1) * .095, 2);
        SoundManager.PlayWinSoundEffect();
        yield return Croupier.LayOutWin(Ante, riding);
        yield return Pause(.5);
        ResultPanel.ShowWin(Game, riding.Back, longer);
        if (riding.Row.Payout >= 3) yield return Pause(.5 + longer);
    }

    IEnumerable<Wait> AnimFiveCardResult(BetResult bonus)
    {
        // A bonus without a hand has nothing to show, and the main result is left in view.
        if (bonus.Hand is not { } hand) yield break;
        Trail.MoveToPos(FiveCard);
        yield return Pause(1.05);
        Furniture.HideResult();
        Cards.ShowHighestCards(hand, bonus.IsWin);
        yield return Croupier.ShowPokerBet(FiveCard, bonus, _fiveCardShow);
    }
}
