/*
 * Runs a deal at a table of two equal hands and an optional poker bet, while the server decides
 * cards and money. StartHand turns an accepted deal into an animation that settles the poker bet
 * before the hands open for play. Once no decision is left, AnimEndGame fetches the settled result
 * and plays it out: busted hands first, then pushes and losses, then wins.
 */
using Avalonia;
using Avalonia.Media;
using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Caribbean;

/// <summary>The table with two hands, and a poker bet that is chosen with a slider.</summary>
[TableScene(SceneName.CaribbeanBlackjack)]
public sealed partial class CaribbeanBlackjackClient : BaseMultiHandScene
{
    static readonly IBrush _mask = new SolidColorBrush(Color.Parse("#030B07"));

    public CaribbeanBlackjackClient() : base(GameType.CARIBBEAN_BLACKJACK)
    {
        InitializeComponent();
        LayHands(2);
        WagerSlider.Changed += ShowWager;
    }

    protected override CaribbeanBlackjackServer Server { get; } = new();

    /// <summary>
    /// Both rings share a phase because StartHand passes only the first ring's amount and the
    /// server stakes it once for each hand.
    /// </summary>
    protected override IReadOnlyList<BetPhase> Phases =>
    [
        new(Hands[0].Ring, Hands[1].Ring),
        new(Poker) { Asks = ShowPokerBet, StopsAsking = () => ShowChooser(false), Memory = BetMemory.BorrowedUpToMainBet },
    ];

    protected override BetSpot InsuranceSpot => Insurance;

    protected override bool LogsStart(bool isAutomatic) => true;

    /// <summary>
    /// Null when the server refuses: no ante, a poker bet above the ante, or stakes that OpenHand
    /// does not take.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() => Server.RequestDeal(Hands[0].Ring.Amount, Poker.Amount) is { } deal ? AnimStartGame(deal) : null;

    protected override IEnumerable<Wait> AnimEndGame()
    {
        // Answers only in the dealer's turn and closes the hand, so ask once; everything after
        // this only shows money already settled.
        var result = Server.RequestEndGame()!;
        yield return Play(AnimBustedHands(result.Pots));
        // Against two naturals the dealer has not looked yet whether it is a tie.
        bool couldTie = result.Pots.All(pot => pot.Rank.IsBlackjack) && BlackjackHandRanker.GetPointOfCard(result.Dealer.Cards[0]) is 1 or 10;
        if (result.DidDealerPlay || couldTie) yield return Play(ShowHoleCard(.6, 1));
        yield return Play(AnimDealerDraws(result.Dealer.Cards, beforeRank: .6));
        yield return Pause(.5);

        // Pairs by position, so both lists must keep the order of play. Pushes fall under false,
        // and a key without hands yields an empty sequence.
        var standing = Hands.InPlay.Zip(result.Pots).Where(pair => !pair.Second.IsBust).ToLookup(pair => pair.Second.Bet.IsWin);
        foreach (var (hand, pot) in standing[false])
        {
            yield return Pause(.55);
            hand.Label.ShowWinLose(pot.CompareResult);
            yield return Pause(.5);
            ReportAndCollectNoWin(hand, pot);
            yield return Pause(1.15);
        }
        decimal total = 0;
        foreach (var (hand, pot) in standing[true])
        {
            yield return Croupier.LayWins((hand.Ring, pot.Bet));
            yield return Pause(.35);
            hand.Label.ShowWinLose(pot.CompareResult);
            // The panel shows a running total: hands that give back 20 and 25 show 20, then 45.
            Misc.ShowWinPanel(total += pot.Bet.Back);
            yield return Pause(1.7);
            Report(pot);
            Croupier.Collect((hand.Ring, pot.Bet));
            yield return Pause(1.15);
        }
        yield return Pause(1);
        Misc.Hide();
        yield return Play(ClearHands());
        FinishHand(hasAds: false);
    }

    /// <summary>
    /// The slider ends at the first hand's stake because the server rejects a larger poker bet; "No
    /// Bet" places 0 wherever the slider stands.
    /// </summary>
    void ShowPokerBet(Action<decimal> place)
    {
        WagerSlider.InitThenShow(0, Hands[0].Ring.Amount);
        ShowWager();
        ShowChooser(true);
        Buttons.ShowBetting(
        [
            new("No Bet", () => place(0)) { Cell = new Rect(732, 836, 221, 62) },
            new("Poker Bet", () => place(WagerSlider.GetCurrentValue()), IsGold: true) { Cell = new Rect(967, 836, 221, 62) },
        ]);
    }

    void ShowWager() => WagerText.Text = Utility.ConvertMoneyNormal(WagerSlider.GetCurrentValue());

    void ShowChooser(bool isShown)
    {
        Chooser.IsVisible = isShown;
        Furniture.SetVeil(_mask, isShown ? .3 : 0);
    }

    IEnumerable<Wait> AnimStartGame(CaribbeanBlackjackDeal deal)
    {
        yield return DealCards(deal.Cards);
        yield return Pause(.4);
        yield return AnimWinJackpotPoker();
        if (deal.PokerBet.Stake > 0) yield return Play(AnimPokerBet(deal.PokerBet));
        yield return Play(AnimOpenCards(deal.Cards));
    }

    /// <summary>
    /// Highlights among the same five cards that the server ranked: both hands' first two and the
    /// dealer's up card. It must therefore run before any hand draws or splits.
    /// </summary>
    IEnumerable<Wait> AnimPokerBet(BetResult bet)
    {
        yield return Cards.AnimShowHighestCardStandardPoker(bet.Hand!, bet.IsWin, [.. Hands[0].Row.Cards, .. Hands[1].Row.Cards, Dealer.Row[0]]);
        if (bet.IsWin) Record.ReportBiggestWin(bet.Win);
        yield return Croupier.ShowPokerBet(Poker, bet, new BetShow
        {
            IsAmountFirst = true,
            BeforeWin = .8,
            BeforeCollect = 1,
            AfterCollect = .95,
            BeforeLoss = 1.05,
            AfterLoss = .85,
        });
        Cards.ResetHightLight();
        yield return Pause(2.2);
    }
}
