/*
 * Plays out a Poker War hand whose cards and payments the server has already decided. StartHand
 * deals and asks for Trade, Stand or Raise; a trade replaces the player's card and asks again
 * without Trade, while the other two lead through EndWith to AnimEndGame. That shows the side bet,
 * the highest cards and the main bets in turn, then sweeps the table and finishes the hand. The
 * methods are sequences of Wait steps, so their order is the order seen on the table.
 */
namespace Casino.Games.OtherCards.PokerWar;

/// <summary>The Poker War table: shows what its server has decided.</summary>
[TableScene(SceneName.PokerWar)]
public sealed partial class PokerWarGameController : BaseDealerScene
{
    public PokerWarGameController() => InitializeComponent();

    protected override PokerWarServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(PerfectMatch) { IsAskedAgainAfterClear = true }];

    protected override bool LogsStart(bool isAutomatic) => true;

    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, PerfectMatch.Amount) is { } deal ? HandleStartGame(deal) : null;

    IEnumerable<Wait> HandleStartGame(PokerWarDeal deal)
    {
        Trail.MoveToPos(Raise);
        yield return Play(DealUserCard(deal.UserCardID, 1.2));
        // The dealer's cards stay face down until AnimEndGame turns them up, though the deal
        // already carries their IDs.
        yield return DealerHand.Deal(deal.DealerCards, 1.2 * Cards.TimeCardMove);
        ShowInGameButton(willShowTrade: true);
    }

    /// <param name="flights">How long the card lies face down, in flights of a card.</param>
    IEnumerable<Wait> DealUserCard(int card, double flights)
    {
        yield return Hand.Deal([card], flights * Cards.TimeCardMove);
        Hand.TurnUp();
        yield return Pause(.75);
    }

    void ShowInGameButton(bool willShowTrade)
    {
        TableAction stand = new("Stand", () => EndWith(PokerWarAction.Stand)) { IsWayOut = true };
        TableAction raise = new("Raise", () => EndWith(PokerWarAction.Raise), Ante.Amount, IsGold: true);
        if (willShowTrade) Ask(new("Trade", OnClickTrade, Ante.Amount), stand, raise);
        else Ask(stand, raise);
    }

    void OnClickTrade()
    {
        // An ante of 50 needs 100 in the wallet here, although the trade itself takes only 50,
        // because the server keeps room for a raise. The refusal therefore names the doubled
        // amount.
        if (Server.RequestTRade() is { } card) Answer(HandleTrade(card));
        else Refuse(Server.NeededForTrade);
    }

    /// <summary>
    /// Stand and Raise are settled here in one request, before anything moves; AnimEndGame only
    /// shows the result.
    /// </summary>
    void EndWith(PokerWarAction action) => AnswerIfPaid(Server.RequestEndGame(action), Ante.Amount, AnimEndGame);

    IEnumerable<Wait> HandleTrade(int userNewCard)
    {
        Croupier.Stake(Trade, Ante.Amount);
        yield return Pause(1);
        // The old card's flight is not waited for; the new card sets out half a card flight later.
        Cards.MoveListCardToPot(Hand.Cards);
        yield return Pause(.5 * Cards.TimeCardMove);
        yield return Play(DealUserCard(userNewCard, 1.3));
        ShowInGameButton(willShowTrade: false);
    }

    IEnumerable<Wait> AnimEndGame(PokerWarResult result)
    {
        Trail.Dissmiss();
        // A stand comes with a raise stake of 0, so no chips are moved.
        if (result.Raise.Stake > 0)
        {
            Croupier.Stake(Raise, result.Raise.Stake);
            yield return Pause(1);
        }
        yield return Pause(.45);
        yield return DealerHand.TurnUp(.5);
        yield return Pause(1);
        if (result.PerfectMatch.Stake > 0) yield return Play(ShowPerfectMatch(result.PerfectMatch, result.PerfectMatchType));
        yield return Play(ShowHighestCard(result.HighestPoint));
        yield return Play(ShowMainWager(result));
        yield return SweepTable();
        // Each part counts as at least 0: a main win of 200 beside a side bet of -10 is reported
        // as 200, not 190.
        StatController.PokerWar.ReportBiggestWin(result.WinMoney + Math.Max(0, result.PerfectMatch.Win));
        FinishHand();
    }

    IEnumerable<Wait> ShowPerfectMatch(BetResult bet, PokerWarPerfectMatchType type)
    {
        if (bet.IsWin) Misc.ShowTextWin(WinTextOf(type));
        else Misc.ShowNoWinObject("No matches");
        yield return Pause(1.77);
        Payouts.HightLight(bet);
        if (bet.IsWin)
        {
            yield return Croupier.LayBeside(PerfectMatch, bet.Stake);
            // One stake already lies beside the bet, so the count is one less than the odds: at 30
            // to 1, one and 29.
            yield return Croupier.LayOutStacks(PerfectMatch, bet.Stake, (int)bet.Row.Payout - 1);
            Misc.ShowTempWinObject(bet.Win);
            yield return Pause(1);
        }
        else
        {
            yield return Pause(.5);
            Misc.Hide();
            yield return Pause(.2);
        }
        yield return Croupier.Collect((PerfectMatch, bet));
        yield return Pause(bet.IsWin ? 1.5 : 1);
    }

    static string WinTextOf(PokerWarPerfectMatchType type) => type switch
    {
        PokerWarPerfectMatchType.PerfectBothCard => "Perfect match both cards",
        PokerWarPerfectMatchType.BothCard => "Match both cards",
        PokerWarPerfectMatchType.PerfectOneCard => "Perfect match one cards",
        _ => "Match one card",
    };

    IEnumerable<Wait> ShowHighestCard(int highestPoint)
    {
        Cards.Light([], isWin: false);
        yield return Pause(.5);
        // Ranks are compared, not cards, so a draw lights the player's card as well as the
        // dealer's of that rank.
        foreach (var card in Cards.CardsOnTable.Where(card => CardUtils.GetCardRankNumber(card.ID) == highestPoint))
            card.DoHightLightEffect(isMyUser: card == Hand[0]);
    }

    /// <summary>
    /// The trade can only come back or be lost: the server settles it as a push on a win or a draw.
    /// </summary>
    IEnumerable<Wait> ShowMainWager(PokerWarResult result)
    {
        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (Trade, result.Trade), (Raise, result.Raise)];
        if (result.Result == CardHandCompareResult.Win)
        {
            HandIndicator.ShowCustom("User card higher");
            yield return Pause(1.25);
        }
        else
        {
            yield return Pause(1.25);
            HandIndicator.ShowCustom(result.Result == CardHandCompareResult.Draw ? "Both card equal" : "Dealer card higher");
            yield return Pause(.5);
        }
        ResultPanel.Show(GameType.POKER_WAR, result.Result, result.WinMoney, 2.5);
        Croupier.LayWins(bets);
        yield return Pause(1.15);
        Croupier.Collect(bets);
        yield return Pause(.65);
    }
}
