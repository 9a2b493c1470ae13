/*
 * Plays a hand of Three Card Blackjack on the screen, while the server deals and decides.
 * StartHand gets the deal, and AnimStartGame shows the cards, settles the Ace Plus bet and asks
 * the player to fold or play. Either answer goes to RequestRaise, and AnimEndGame then plays the
 * matching animation, AnimFold or AnimShowdown, before it shows the result and clears the table.
 * The win on Ace Plus is kept in a field from the deal to the end, where it counts towards the
 * biggest win.
 */
using Casino.Stats.StatReporter;

namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>The Three Card Blackjack table: shows what its server has decided.</summary>
[TableScene(SceneName.ThreeCardBlackjack)]
public sealed partial class ThreeCardBlackjackClient : BaseDealerScene
{
    const GameType Game = GameType.THREE_CARD_BLACKJACK;

    /// <summary>
    /// Set anew at every deal, and 0 when the bet lost or was not placed, so nothing carries over
    /// from the hand before.
    /// </summary>
    decimal _acePlusWin;

    public ThreeCardBlackjackClient() => InitializeComponent();

    protected override ThreeCardBlackjackServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(AcePlus) { OffersMainBet = true }];

    static StatReportThreeCardBlackjack Record => StatController.ThreeCardBlackjack;

    protected override bool LogsStart(bool isAutomatic) => true;

    /// <summary>
    /// When the server refuses the stakes there is no deal, and null starts no animation.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() => Server.RequestStartGame(Ante.Amount, AcePlus.Wager) is { } deal ? AnimStartGame(deal) : null;

    IEnumerable<Wait> AnimStartGame(ThreeCardBlackjackDeal deal)
    {
        var hand = deal.UserHandRank;
        _acePlusWin = Math.Max(0, deal.AcePlus.Win);
        if (deal.AcePlus.Stake > 0) yield return Pause(.5);
        yield return DealRows(pause: .3, (Hand, deal.UserCards), (Dealer, deal.DealerCards));
        yield return Hand.TurnUp();
        yield return Pause(.2);
        // Only the dealer's first card is opened; the others stay down until the showdown.
        Dealer.TurnUp(..1);
        yield return Pause(.7);
        // Ace Plus depends on the player's cards alone, so it is settled before the decision and a
        // fold can't touch it.
        if (deal.AcePlus.Stake > 0) yield return Play(AnimAcePlus(deal));

        Trail.MoveToPos(PlayBet);
        // Started without waiting for it, so the rank appears while the cards are still being lit.
        Play(LightInTurn(Hand, hand.Cards.Contains, isUser: true));
        yield return Pause(.55);
        UserHandRank.ShowBlackjackRank(hand);
        BlackjackCaptions.Report(hand, Game);
        yield return Pause(.5);
        Ask(new("Fold", OnClickFold), new("Play", OnClickPlay, Ante.Amount, IsGold: true));
        // A blackjack is played without a click. The question is already open by then, so if the
        // money is short the buttons are still there.
        if (hand.IsBlackjack) OnClickPlay();
    }

    IEnumerable<Wait> AnimAcePlus(ThreeCardBlackjackDeal deal)
    {
        // A winning bet lights aces and cards worth ten: of A-K-5 the five is dimmed. A lost bet
        // dims the whole hand.
        yield return Play(LightInTurn(Hand, card => deal.AcePlus.IsWin && BlackjackHandRanker.GetPointOfCard(card) is 1 or 10, isUser: true));
        yield return Pause(.5);
        ShowThreeCardBlackjackAcePlusWinType(deal.UserHandRank.AcePlusWinType);
        Payouts.HightLight(deal.AcePlus);
        yield return Pause(2);
        UserHandRank.Dissmiss();
        yield return Croupier.ShowBet(AcePlus, deal.AcePlus, new BetShow
        {
            LostText = "No Aces",
            CountsStake = true,
            BeforeWin = 0,
            Between = 1,
            BeforeCollect = 1,
            AfterCollect = 3,
            AfterWin = 1,
            BeforeLoss = .75,
            AfterLoss = 1,
        });
        Payouts.HightLight(deal.AcePlus); // it stays lit for the rest of the hand
    }

    void ShowThreeCardBlackjackAcePlusWinType(ThreeCardBlackjackAcePlusWinType winType)
    {
        UserHandRank.ShowCustom($"{winType}".Replace('_', ' '));
        // The counters stand in the order of the enum, whose number is the index: ATx is 4 and
        // calls ReportAtx. A new win type needs its counter at the same place.
        Action[] counters = [Record.ReportAaa, Record.ReportAat, Record.ReportAax, Record.ReportAtt, Record.ReportAtx, Record.ReportAxx, Record.ReportNoAce];
        counters[(int)winType]();
    }

    void OnClickPlay()
    {
        // AnimShowdown is an iterator, so nothing of it runs until AnimEndGame plays it. Without a
        // result the dialog names the ante, which is also the price on the Play button.
        if (Server.RequestRaise(true) is { } result) Answer(AnimEndGame(result, AnimShowdown(result)));
        else DialogManager.ShowNotEnoughMoney(Ante.Amount);
    }

    void OnClickFold()
    {
        // Without a result nothing happens, and the question stays open.
        if (Server.RequestRaise(false) is { } result) Answer(AnimEndGame(result, AnimFold()));
    }

    IEnumerable<Wait> AnimShowdown(ThreeCardBlackjackResult result)
    {
        Croupier.Stake(PlayBet, result.Play.Stake);
        yield return Pause(1);
        Dealer.TurnUp();
        yield return Pause(1.95);
        Play(LightInTurn(Dealer, result.DealerHandRank.Cards.Contains, isUser: false));
        yield return Pause(.95);
        // The dealer's rank is shown only if the dealer qualifies; otherwise a notice takes its
        // place.
        if (result.IsDealerQualified) DealerHandRank.ShowBlackjackRank(result.DealerHandRank);
        else Qualified.ShowNotQualified(2);
        yield return Pause(result is { IsDealerQualified: true, Result: BlackjackResult.DRAW } ? 2.65 : 1.3);
        // A lost ante takes the play bet with it, so the two are forfeited together.
        if (result.Ante.IsLost) Croupier.Forfeit(Ante, PlayBet);
        yield return Pause(.6);
        yield return Croupier.LayWins((Ante, result.Ante), (PlayBet, result.Play));
        // The wait grows with the bets that were paid: .285 for the ante, .57 for the play bet,
        // .855 for both.
        yield return Wait.Seconds((result.Ante.IsWin ? .285 : 0) + (result.Play.IsWin ? .57 : 0));
    }

    IEnumerable<Wait> AnimFold()
    {
        Record.ReportFold();
        foreach (var card in Hand.Cards) card.DoBlackoutEffect(true);
        // Only the ante is given up, because no play bet was laid.
        Croupier.Forfeit(Ante);
        yield return Pause(1);
    }

    /// <summary>
    /// The common end of both decisions; the one passed in runs after the trail is gone and before
    /// the result is shown.
    /// </summary>
    IEnumerable<Wait> AnimEndGame(ThreeCardBlackjackResult result, IEnumerable<Wait> decision)
    {
        Trail.Dissmiss();
        Record.ReportBiggestWin(_acePlusWin + ((BetResult[])[result.Ante, result.Play]).Where(bet => bet.IsWin).Sum(bet => bet.Back));
        yield return Play(decision);
        // The amount is what comes back from ante and play bet; Ace Plus was shown and paid
        // earlier.
        ResultPanel.Show(Game, result.Result.ToCompareResult(), result.Ante.Back + result.Play.Back, 2);
        yield return Pause(2);
        // Bets are collected before the table is swept and the money is counted, and only then
        // does the hand end.
        Croupier.Collect((Ante, result.Ante), (PlayBet, result.Play));
        yield return SweepTable();
        Qualified.Dissmiss();
        yield return Pause(.2);
        CalculateWinLoseMoney();
        EndHand();
        Road.Open();
    }

    /// <summary>One card after the other is lit when it counts, and dimmed when not.</summary>
    IEnumerable<Wait> LightInTurn(CardRow row, Func<int, bool> counts, bool isUser)
    {
        // The copy keeps the loop valid if the row changes during a pause.
        foreach (var card in row.Cards.ToArray())
        {
            if (counts(card.ID)) card.DoHightLightEffect(isUser);
            else card.DoBlackoutEffect(true);
            yield return Pause(.2);
        }
    }
}
