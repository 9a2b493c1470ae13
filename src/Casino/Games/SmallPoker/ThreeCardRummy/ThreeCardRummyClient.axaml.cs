/*
 * Plays a hand in two halves around the player's decision. StartHand asks the server for a deal,
 * and AnimStartGame shows the cards and the side bets already settled with it, then asks for Fold
 * or Raise. OnClickDecision hands the answer to the server, and AnimEndGame plays the fold or the
 * showdown, then the Six Card Bonus, and sweeps the table. The animations decide no result; they
 * only show what the server returned.
 */
namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>The Three Card Rummy table: shows what its server has decided.</summary>
[TableScene(SceneName.ThreeCardRummy)]
public sealed partial class ThreeCardRummyClient : BaseDealerScene
{
    const GameType Game = GameType.THREE_CARD_RUMMY;

    public ThreeCardRummyClient()
    {
        InitializeComponent();
        Settings.Options = [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];
    }

    protected override ThreeCardRummyServer Server { get; } = new();

    protected override IReadOnlyList<BetPhase> Phases => [new(Ante), new(PairPlus), new(Bonus), new(SixCard)];

    /// <summary>
    /// A null from the server, when the ante is not positive or the hand cannot be opened, means
    /// that nothing is played.
    /// </summary>
    protected override IEnumerable<Wait>? StartHand() =>
        Server.RequestStartGame(Ante.Amount, PairPlus.Amount, Bonus.Amount, SixCard.Wager) is { } deal ? AnimStartGame(deal) : null;

    static void ShowPoints(HandRankItem caption, int points) => caption.ShowCustom(points > 1 ? $"{points} points" : $"{points} point");

    IEnumerable<Wait> AnimStartGame(ThreeCardRummyDeal deal)
    {
        Trail.Dissmiss();
        // Dealing runs alongside the pauses below, so their lengths have to suit the time it
        // takes.
        Play(AnimDealCards(deal));
        yield return Pause(2);
        Trail.MoveToPos(Raise);
        yield return Pause(.75);
        if (deal.PairPlus.Stake > 0) yield return Play(AnimPairPlus(deal.PairPlus));
        // Comes after Pair Plus because both write to UserHandRank: the poker hand is named first,
        // then replaced by the points.
        ShowPoints(UserHandRank, deal.PlayerPoints);
        yield return Pause(1.15);
        yield return Croupier.ShowBet(Bonus, deal.Bonus, ThreeCardRummyShows.Bonus(deal.BonusWinType));
        // Has to come last: an answer starts AnimEndGame, which would otherwise overlap the side
        // bets. The raise costs one ante.
        Ask(new("Fold", () => OnClickDecision(isRaise: false)), new("Raise", () => OnClickDecision(isRaise: true), Ante.Amount, IsGold: true));
    }

    IEnumerable<Wait> AnimDealCards(ThreeCardRummyDeal deal)
    {
        yield return DealRows(pause: .3, (Hand, deal.UserCards), (Dealer, deal.DealerCards));
        yield return Hand.TurnUp();
    }

    IEnumerable<Wait> AnimPairPlus(BetResult pairPlus)
    {
        yield return Pause(.55);
        UserHandRank.ShowPokerHandRank(pairPlus.Hand!, Game, isMyUserRank: true, isThreeCard: true);
        yield return Pause(.55);
        Payouts.HightLight(pairPlus);
        yield return Pause(1);
        yield return Croupier.ShowBet(PairPlus, pairPlus, ThreeCardRummyShows.PairPlus);
    }

    /// <summary>
    /// RequestRaise closes and settles the hand in one call, so the result is final before its
    /// animation begins.
    /// </summary>
    void OnClickDecision(bool isRaise) => AnswerIfPaid(Server.RequestRaise(isRaise), Ante.Amount, result => AnimEndGame(result, isRaise));

    IEnumerable<Wait> AnimEndGame(ThreeCardRummyResult result, bool isRaise)
    {
        StatController.ThreeCardRummy.ReportRound(1);
        Trail.Dissmiss();
        yield return Play(isRaise ? AnimShowdown(result) : AnimFold(result));
        yield return ShowSixCardBonus(SixCard, result.SixCard, Hand, ThreeCardRummyShows.SixCard(UserHandRank, isRaise));
        yield return SweepAndFinish();
    }

    IEnumerable<Wait> AnimFold(ThreeCardRummyResult result)
    {
        StatController.ThreeCardRummy.ReportFold();
        UserHandRank.Dissmiss();
        Hand.Light([], isWin: false);
        Croupier.Forfeit(Ante);
        yield return Pause(.5);
        // The Six Card Bonus uses the dealer's cards too, so with a stake on it they are turned up
        // even if the setting is off.
        if (result.SixCard.Stake == 0 && !Settings.EnableShowCardAfterFold) yield break;
        yield return Dealer.TurnUp();
        yield return Pause(1.25);
        ShowPoints(DealerHandRank, result.DealerPoints);
        yield return Pause(.75);
    }

    IEnumerable<Wait> AnimShowdown(ThreeCardRummyResult result)
    {
        (BetSpot, BetResult)[] bets = [(Ante, result.Ante), (Raise, result.Raise)];
        Croupier.Stake(Raise, result.Raise.Stake);
        yield return Pause(1);
        yield return Dealer.TurnUp();
        yield return Pause(1.15);
        ShowPoints(DealerHandRank, result.DealerPoints);
        // The jackpot counts the dealer's first two cards, so it waits until they lie face up.
        yield return AnimWinJackpotPoker();
        yield return Pause(.95);
        if (!result.IsDealerQualified)
        {
            QualifiedText.ShowNotQualified(2);
            yield return Pause(.95);
        }
        else if (result.Outcome == CardHandCompareResult.Draw) yield return Pause(.55);
        // Adds up Ante and Raise only; the side bets are shown on their own.
        ResultPanel.Show(Game, result.Outcome, result.Ante.Back + result.Raise.Back, 2);
        Payouts.HightLight(result.Raise);
        yield return Croupier.LayWins(bets);
        yield return Pause(1.5); // the banner's amount takes this long to appear
        // Runs after LayWins and the banner, so the chips stay on the table while the amount is
        // read.
        Croupier.Collect(bets);
        yield return Pause(.75);
        ResultPanel.HideAll();
    }
}
