/*
 * Plays a hand of either variant from the answers of its server. StartHand has the stakes taken
 * and the cards dealt, AnimDealCard shows them with the Six Card Bonus, and AskForBet then offers
 * Fold, Bet and, while the server allows it, Switch. Bet leads to AnimateResult, which shows the
 * main bets, then Power Play, and finishes the hand; Fold leads to AnimFoldAndRestart. The server
 * has settled the hand before either animation begins, so the animations only show results and
 * decide nothing.
 */
namespace Casino.Games.Carnival.StudPoker;

/// <summary>The table of Caribbean Stud and Oasis Poker: shows what its server has decided.</summary>
[TableScene(SceneName.StudPoker)]
public sealed partial class PokerStudController : BaseDealerScene
{
    const GameType Game = GameType.CARIBEAN_POKER;

    static readonly SixCardShow _sixCardShow = new()
    {
        BeforeCard = .75,
        BeforeLight = 0,
        BeforeName = .15,
        Bet = new SixCardShow().Bet with { AfterCollect = 1, AfterWin = 2.35, AfterLoss = .85 },
    };

    /// <summary>
    /// Has to stay below _sixCardShow: static fields are initialized in the order of the text, and
    /// above it this would read null. Timings not named here, such as AfterLoss, come from that
    /// field.
    /// </summary>
    static readonly BetShow _powerPlayShow = _sixCardShow.Bet with
    {
        WinText = "Power Play win",
        LostText = "No Power Play bonus win",
        PushText = "Power Play push",
        BeforeWin = .75,
        Between = .5,
        AfterCollect = 2,
        BeforeLoss = 1.75,
    };

    public PokerStudController()
    {
        InitializeComponent();
        Settings.Variants = GameVariants.Shared("Caribbean Stud", "Oasis Poker");
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];
    }

    protected override PokerStudServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(SixCard), new(PowerPlay)];

    /// <summary>
    /// The server tests only for Oasis, so a number other than 1 plays without switching.
    /// </summary>
    PokerStudGameVariant GameVariant => (PokerStudGameVariant)Settings.GameVariant;

    protected override void ExecuteChangeVariant() =>
        Furniture.PlayingPanel.SetNewGameName(GameVariant == PokerStudGameVariant.Oasis ? "Oasis Poker" : "Caribbean Stud Poker");

    /// <summary>
    /// Null means that the server did not open the hand, so nothing is dealt on the table.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestDealCard(GameVariant, Ante.Amount, SixCard.Wager, PowerPlay.Amount) is { } deal ? AnimDealCard(deal) : null;

    IEnumerable<Wait> AnimDealCard(PokerStudDeal deal)
    {
        Trail.MoveToPos(Bet);
        yield return Hand.Deal(deal.UserCards, .15);
        yield return Pause(.2);
        yield return Dealer.Deal(deal.DealerCards, .15);
        yield return Pause(.3);
        yield return Hand.TurnUp(.15);
        yield return Pause(.15);
        // Opens just the dealer's first card, the sixth card of the bonus that is shown next.
        Dealer.TurnUp(..1);
        yield return Pause(.75);
        yield return Play(AnimSixCardResult(deal.SixCard));
        UserHandRank.ShowPokerHandRank(deal.UserHand, Game, isMyUserRank: true, isThreeCard: false);
        yield return AnimWinJackpotPoker();
        ShowHighestCardPlayer(deal.UserHand);
        AskForBet();
    }

    IEnumerable<Wait> AnimSixCardResult(SixCardBonusResult result)
    {
        // Without a stake on the Six Card Bonus the deal goes straight on to the player's hand.
        if (result.Stake == 0) yield break;
        yield return ShowSixCardBonus(SixCard, result, Hand, _sixCardShow);
        Trail.MoveToPos(Bet);
        // Clears the lights of the bonus, because the player's own five cards are lit soon after.
        Cards.ResetHightLight();
        Payouts.ResetHightLight();
        yield return Pause(.5);
    }

    void AskForBet()
    {
        List<TableAction> actions = [new("Fold", OnClickFold), new("Bet", OnClickBet, Server.BetMoney, IsGold: true)];
        // Switch goes between Fold and Bet. It is gone when this runs again after a switch, since
        // the server allows one in a hand.
        if (Server.CanSwitch) actions.Insert(1, new("Switch", OnClickSwitchCard));
        Ask(actions);
    }

    /// <summary>
    /// RequestBet takes two antes and settles at once; it gives null when the hand is not open or
    /// the Bet cannot be paid.
    /// </summary>
    void OnClickBet() => AnswerIfPaid(Server.RequestBet(), Server.BetMoney, AnimateResult);

    void OnClickFold()
    {
        if (Server.RequestFold() is { } dealerHand) Answer(AnimFoldAndRestart(dealerHand));
    }

    IEnumerable<Wait> AnimateResult(PokerStudResultResponse result)
    {
        Croupier.Stake(Bet, result.Bet.Stake, Bet.Stacks.Count);
        yield return Pause(.7);
        Trail.Dissmiss();
        yield return Play(AnimDealerHand(result.DealerHand, beforeLight: 3));
        yield return Pause(2);
        if (result.Bet.IsWin) Payouts.HightLight(result.Bet);
        yield return Pause(1);
        // Against a dealer who does not qualify the Ante wins but the Bet is a push, so
        // CompareResult is Win while Bet.IsWin is false and no payout row is lit.
        if (!result.IsQualified)
        {
            QualifiedText.ShowNotQualified(2);
            yield return Pause(1.5);
            QualifiedText.Dissmiss();
        }
        Croupier.LayWins((Ante, result.Ante));
        if (result.Bet.IsWin) yield return Play(AnimAddChipWin(result));
        // The sum leaves out Power Play, which is shown only after these two bets are collected.
        ResultPanel.Show(Game, result.CompareResult, result.Ante.Back + result.Bet.Back, 2.5);
        yield return Pause(2);
        Croupier.Collect((Ante, result.Ante), (Bet, result.Bet));
        UserHandRank.Dissmiss();
        DealerHandRank.Dissmiss();
        yield return Play(AnimPowerPlayResult(result.PowerPlay));
        ResultPanel.HideAll();
        yield return SweepTable();
        FinishHand();
    }

    /// <summary>Even money lies beside the Bet; what it wins beyond that is laid out in antes.</summary>
    IEnumerable<Wait> AnimAddChipWin(PokerStudResultResponse result)
    {
        var (ante, bet) = (result.Ante.Stake, result.Bet);
        yield return Pause(.2);
        yield return Croupier.LayBeside(Bet, bet.Stake);
        // With an ante of 10 the Bet is 20, and a flush at 5 to 1 wins 100: 20 lies beside the Bet
        // and (100 - 20) / 10 gives 8 stacks of one ante. A pair or less wins even money and gets
        // no stack.
        yield return Croupier.LayOutStacks(Bet, ante, (int)((bet.Win - bet.Stake) / ante));
        yield return Pause(1);
    }

    IEnumerable<Wait> AnimPowerPlayResult(BetResult powerPlay)
    {
        if (powerPlay.Stake == 0) yield break;
        Trail.MoveToPos(PowerPlay);
        yield return Pause(2.55);
        yield return Croupier.ShowBet(PowerPlay, powerPlay, _powerPlayShow);
        yield return Pause(.5);
    }

    /// <summary>After a fold the table waits for the player, even with the automatic rebet.</summary>
    IEnumerable<Wait> AnimFoldAndRestart(CardHand dealerHand)
    {
        StatController.CaribeanStud.ReportFoldedRound(isLoss: true);
        Trail.Dissmiss();
        // The Six Card Bonus is missing here because it was settled right after the deal.
        Croupier.Forfeit(Ante, PowerPlay);
        yield return Pause(.5);
        if (Settings.EnableShowCardAfterFold)
        {
            yield return Play(AnimDealerHand(dealerHand, beforeLight: 2));
            yield return Pause(1.25);
        }
        yield return Pause(.5);
        yield return SweepTable();
        // These calls stand where AnimateResult uses FinishHand, so that the next hand waits for
        // the player.
        EndHand();
        Road.Open();
        AnalManager.GetInstance().LogRoundStart();
    }

    IEnumerable<Wait> AnimDealerHand(CardHand hand, double beforeLight)
    {
        Dealer.TurnUp();
        yield return Pause(beforeLight);
        Cards.AnimShowHighestCardStandardPoker(hand, isWin: false, Dealer.Cards);
        yield return Pause(.5);
        DealerHandRank.ShowPokerHandRank(hand, Game, isMyUserRank: false, isThreeCard: false);
    }

    /// <summary>
    /// Runs after the deal and again after a switch, so both hands of such a round are logged.
    /// </summary>
    void ShowHighestCardPlayer(CardHand hand)
    {
        Wallet.LogHighestHand(hand.GetListCardID(), hand.HandRank, Game);
        Hand.Light(CardHandRanker.GetHighestCards(hand.GetListCardID(), hand), isWin: true);
    }
}
