/*
 * Adds three side bets to the classic hand, whose decisions and payment run in the base class.
 * Match Up and 21+3 are shown right after the deal, before play can go on. Match Down waits for
 * the end, since it depends on the hole card.
 */
namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>The classic table, with Match the Dealer and 21+3.</summary>
[TableScene(SceneName.BlackJack)]
public sealed partial class BlackjackSceneController : BaseClassicScene
{
    public BlackjackSceneController() : base(GameType.BLACKJACK)
    {
        InitializeComponent();
        LayHands();
        (MatchUp.SideBet, MatchDown.SideBet) = (House.MatchDealerUp, House.MatchDealerDown);
    }

    protected override BlackjackServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Hands[0].Ring), new(MatchUp), new(MatchDown), new(Bet213)];

    protected override BetSpot InsuranceSpot => Insurance;

    /// <summary>
    /// A stake on the hole card forces it open even when the player's setting would leave it down.
    /// </summary>
    protected override bool ShowsHoleCard => base.ShowsHoleCard || MatchDown.Amount > 0;

    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestDeal(Hands[0].Ring.Amount, MatchUp.Wager, MatchDown.Wager, Bet213.Wager) is { } deal ? AnimStartGame(deal) : null;

    protected override IEnumerable<Wait> AnimLastSideBets()
    {
        // The server gives this result once, after the hand has closed; null or a zero stake ends
        // the step here.
        if (Server.GetMatchDealerDownResult() is not { Stake: > 0 } match) yield break;
        ResultPanel.HideAll();
        yield return Pause(1);
        yield return AnimBetMatch(MatchDown, match);
    }

    IEnumerable<Wait> AnimStartGame(BlackjackDealCardResponse deal)
    {
        yield return DealCards(deal);
        if (deal.MatchDealerUp.Stake + deal.Result213.Stake > 0) yield return Pause(1.1);
        yield return AnimBetMatch(MatchUp, deal.MatchDealerUp);
        yield return Play(AnimBet213(Bet213, deal.Result213));
        yield return Play(AnimDealCard(deal));
    }
}
