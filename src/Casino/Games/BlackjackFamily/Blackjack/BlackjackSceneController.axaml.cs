/*
 * Runs a blackjack table with one hand and three side bets. StartHand sends the stakes to the
 * server and, if it gets a deal, plays AnimStartGame: the cards, the up-card match, 21+3, then the
 * rest of the deal. The match on the hole card is settled apart, in AnimLastSideBets, because it
 * depends on the dealer's second card.
 */
using Casino.Games.BlackjackFamily.Classic;

namespace Casino.Games.BlackjackFamily.Blackjack;

/// <summary>The classic table, with Match the Dealer and 21+3.</summary>
[TableScene(SceneName.BlackJack)]
public sealed partial class BlackjackSceneController : BaseClassicScene
{
    public BlackjackSceneController() : base(GameType.BLACKJACK)
    {
        InitializeComponent();
        // Hands is null until this call, and Phases and StartHand both read Hands[0].
        LayHands();
        (MatchUp.SideBet, MatchDown.SideBet) = (House.MatchDealerUp, House.MatchDealerDown);
    }

    /// <summary>
    /// The initializer runs before the base constructor's body, so the server already exists there.
    /// </summary>
    protected override BlackjackServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Hands[0].Ring), new(MatchUp), new(MatchDown), new(Bet213)];

    protected override BetSpot InsuranceSpot => Insurance;

    /// <summary>
    /// A bet on the hole card is settled by that card, so a stake on it is enough to show the card.
    /// </summary>
    protected override bool ShowsHoleCard => base.ShowsHoleCard || MatchDown.Amount > 0;

    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestDeal(Hands[0].Ring.Amount, MatchUp.Wager, MatchDown.Wager, Bet213.Wager) is { } deal ? AnimStartGame(deal) : null;

    protected override IEnumerable<Wait> AnimLastSideBets()
    {
        // A null result or a stake of zero ends the show here, before the panel is hidden.
        if (Server.GetMatchDealerDownResult() is not { Stake: > 0 } match) yield break;
        ResultPanel.HideAll();
        yield return Pause(1);
        yield return AnimBetMatch(MatchDown, match);
    }

    IEnumerable<Wait> AnimStartGame(BlackjackDealCardResponse deal)
    {
        yield return DealCards(deal);
        // One stake is enough for the pause: 5 and 0 wait, 0 and 0 go straight on.
        if (deal.MatchDealerUp.Stake + deal.Result213.Stake > 0) yield return Pause(1.1);
        yield return AnimBetMatch(MatchUp, deal.MatchDealerUp);
        yield return Play(AnimBet213(deal.Result213));
        yield return Play(AnimDealCard(deal));
    }

    Sequence AnimBetMatch(BetSpot spot, BetResult result) => Croupier.ShowBet(spot, result, new BetShow
    {
        WinText = result.Row.Name,
        LostText = "No Match dealer",
        BeforeWin = .95,
        Between = .95,
        BeforeCollect = 1,
        AfterCollect = 2.55,
        AfterWin = .25,
        BeforeLoss = .8,
        AfterLoss = .7,
    });

    IEnumerable<Wait> AnimBet213(BetResult result)
    {
        if (result.Stake == 0) yield break;
        yield return Pause(.77);
        yield return Croupier.ShowBet(Bet213, result, new BetShow
        {
            WinText = result.Row.Name,
            LostText = "No 21+3 win",
            BeforeWin = 1,
            Between = .65,
            BeforeCollect = 1.45,
            AfterCollect = 1.5,
            BeforeLoss = 1,
            AfterLoss = .77,
        });
    }
}
