/*
 * Runs the table for two games that share one scene and one server, told apart by the chosen
 * variant. StartHand sends the stakes to the server, and AnimStartGame shows the deal and the side
 * bets on the open cards. The player's decisions then go through the pad, with its own buttons
 * once a hand has been doubled. The server decides and the scene animates its answers, so the
 * rules must reach the server through TellRules whenever the variant or a setting changes.
 */
using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>The table of Spanish 21 and Free Bet Blackjack: settings, deal, side bets and decisions.</summary>
[TableScene(SceneName.Spanish21)]
public sealed partial class Spanish21Cllient : BaseMultiHandScene
{
    /// <summary>
    /// Free Bet Blackjack ignores the deck setting: both the options and TellRules take this number
    /// instead.
    /// </summary>
    const int FreeBetDecks = 6;

    /// <summary>
    /// A name's position is cast to BlackjackVariant, so the two orders must agree.
    /// </summary>
    static readonly GameVariants _variants = new("Spanish 21", "Free bet Blackjack");

    public Spanish21Cllient() : base(GameType.SPANISH21)
    {
        InitializeComponent();
        LayHands();
        (MatchUp.SideBet, MatchDown.SideBet, Settings.Variants) = (House.MatchDealerUp, House.MatchDealerDown, _variants);
    }

    protected override Spanish21Server Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Hands[0].Ring), new(MatchUp), new(MatchDown), new(Bet213), new(AnyPair), new(Hot3)];

    protected override BetSpot InsuranceSpot => Insurance;

    static Spanish21SettingPanel House => Spanish21SettingPanel.Spanish21;

    BlackjackVariant GameVariant => (BlackjackVariant)Settings.GameVariant;

    bool IsFreeBet => GameVariant == BlackjackVariant.FreeBetBlackjack;

    protected override void ExecuteChangeVariant()
    {
        Furniture.PlayingPanel.SetNewGameName(_variants.Names[Settings.GameVariant]);
        Furniture.GoldArc = Furniture.GoldArc! with { Text = IsFreeBet ? "Dealer pushes on 22" : "Your 21 always wins" };
        // For Free Bet Blackjack three settings turn into fixed text. The server bars redoubling
        // and hits soft 17 in that game by itself, whatever values are saved.
        Settings.Options =
        [
            SettingList.AutoRebet, SettingList.JackPot,
            InFreeBet(House.DeckCount, $"{FreeBetDecks}"), House.ShuffleMode, InFreeBet(House.RedoubleCount, "No"), InFreeBet(House.Hit17, "Always"),
            House.AlwayShowDealerCard,
        ];
        TellRules();

        Setting InFreeBet(Setting setting, string value) => IsFreeBet ? new SettingFixed(setting, value) : setting;
    }

    protected override void OnSettingsChanged()
    {
        TellRules();
        base.OnSettingsChanged();
    }

    /// <summary>Redouble comes and goes with its setting.</summary>
    protected override void AskAgain()
    {
        // A hand that was not doubled has no Redouble button, so its pad can stay as it is.
        if (Server.Doubles > 0) AskForRescue();
    }

    /// <summary>
    /// The server gives no deal if the main bet is zero or the hand can't be opened; then nothing
    /// is animated.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestDeal(GameVariant, Hands[0].Ring.Amount, MatchUp.Wager, MatchDown.Wager, Bet213.Wager, AnyPair.Wager, Hot3.Wager) is { } deal
            ? AnimStartGame(deal)
            : null;

    protected override void OnSplit() => BetJackPot();

    protected override void AskForDecision()
    {
        // Doubled hands are tested first, because they too may be allowed to surrender, but under
        // the name of a rescue and with other buttons.
        if (Server.Doubles > 0) AskForRescue();
        else if (Server.Allows(BlackjackAction.Surrender)) AskOnPad(HitAction, StandAction, DoubleAction, new("Surrender", () => GiveUp("Surrender")), SplitAction);
        else base.AskForDecision();
    }

    /// <summary>
    /// The server keeps the rules it was last given, so a changed setting has no effect on it until
    /// this runs.
    /// </summary>
    void TellRules() => Server.Rules = IsFreeBet ? House.Rules with { DeckCount = FreeBetDecks } : House.Rules;

    void AskForRescue()
    {
        bool canRedouble = Server.Allows(BlackjackAction.Double);
        // The remark sets the doubles made against the redoubles allowed: after the first double,
        // with two allowed, it reads 1\2.
        AskOnPad(
            StandAction with { Caption = "Skip" },
            canRedouble ? new("Redouble", OnClickDouble, IsGold: true) { Remark = $@"{Server.Doubles}\{Server.Rules.RedoubleCount}" } : null,
            new("Double Rescue", () => GiveUp("Rescue")) { Cell = BlackjackPad.Cell(Hands.Layout.PadX, 2, columns: 2) });
        // The button can be looked up only if it was laid out just now.
        if (canRedouble) Buttons.ButtonOf("Redouble").Classes.Add("stacked");
    }

    void GiveUp(string word)
    {
        // The hand's place is read before the request, because a surrender closes the pot and the
        // turn can pass on.
        if (Server.CurrentHand is { } hand && Server.RequestSurrender() is { } refund) Answer(AnimSurrender(hand, refund, word));
    }

    IEnumerable<Wait> AnimSurrender(int hand, BetResult refund, string word)
    {
        Record.ReportRound(1);
        Record.ReportSurrender();
        Hands[hand].GiveUp(word);
        Croupier.Collect((Hands[hand].Ring, refund));
        yield return Pause(1);
        yield return Play(GoOn(.25));
    }

    /// <summary>
    /// Match Down is left out here, as it would give the hole card away; it is shown in the
    /// dealer's turn.
    /// </summary>
    IEnumerable<Wait> AnimStartGame(Spanish21Deal deal)
    {
        yield return DealCards(deal.Cards);
        yield return Play(AnimMatchDealer(MatchUp, deal.MatchDealerUp, before: 1));
        yield return Play(AnimSideBet(Bet213, deal.Result213, before: .87, wordsStay: 1.2));
        yield return Play(AnimSideBet(AnyPair, deal.AnyPair, before: 1.37, wordsStay: 1.7));
        yield return Play(AnimSideBet(Hot3, deal.Hot3, before: 1.37, wordsStay: 2.3));
        yield return Play(AnimOpenCards(deal.Cards));
    }

    /// <summary>
    /// Serves both Match bets: the up card after the deal, the hole card at the end.
    /// </summary>
    IEnumerable<Wait> AnimMatchDealer(BetSpot spot, BetResult result, double before) => AnimAtSpot(spot, result, before, new BetShow
    {
        LostText = "Match The Dealer lost",
        Between = .5,
        BeforeCollect = 1.65,
        AfterCollect = 3.5,
        AfterWin = .5,
        BeforeLoss = 1.3,
        AfterLoss = 1.25,
    });

    IEnumerable<Wait> AnimSideBet(BetSpot spot, BetResult result, double before, double wordsStay) => AnimAtSpot(spot, result, before, new BetShow
    {
        LostText = $"{spot.Caption} lost",
        CountsStake = spot == Hot3,
        BeforeWin = wordsStay,
        BeforeCollect = 2.6,
        AfterCollect = 0,
        AfterWin = 1,
        BeforeLoss = wordsStay,
        AfterLoss = 1,
    });

    IEnumerable<Wait> AnimAtSpot(BetSpot spot, BetResult result, double before, BetShow show)
    {
        // A bet that was not placed takes no time, so callers need not check the stake.
        if (result.Stake == 0) yield break;
        Trail.MoveToPos(spot);
        yield return Pause(before);
        yield return Croupier.ShowBet(spot, result, show with { WinText = result.Row.Name });
        Payouts.HightLight(result); // it stays lit for the rest of the hand
        Trail.Dissmiss();
    }
}
