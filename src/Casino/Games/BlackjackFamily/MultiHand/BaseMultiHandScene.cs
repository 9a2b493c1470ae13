/*
 * Leads the table through the player's turn. A button first asks the server, and only an accepted
 * request starts an animation, which shows the answer and ends in GoOn. GoOn marks the server's
 * current hand and asks for the next decision, or starts AnimEndGame when no hand is left. The
 * server is therefore ahead of the felt while an animation runs: what to show comes from the
 * response, and CurrentHand tells only where play goes next.
 */
using Avalonia;
using Casino.Games.BlackjackFamily.Hands;
using Casino.Stats.StatReporter;

namespace Casino.Games.BlackjackFamily.MultiHand;

/// <summary>Up to four hands from the open cards to the dealer's turn. A table adds its deal, its pad and its payment.</summary>
public abstract class BaseMultiHandScene(GameType game) : BaseBlackjackScene
{
    readonly ResultTextItem _notice = new() { BeginsAt = new Point(1127, 158) };

    protected abstract override BaseMultiHandServer Server { get; }

    protected abstract BetSpot InsuranceSpot { get; }

    /// <summary>
    /// The cast throws for a game whose reporter is not a StatReportBlackjack.
    /// </summary>
    protected StatReportBlackjack Record => (StatReportBlackjack)Utility.GetStatReporterFromGameType(game);

    protected TableAction HitAction => new("Hit", OnClickHit, IsGold: true);

    protected TableAction StandAction => new("Stand", OnClickStand) { IsWayOut = true };

    /// <summary>
    /// Null while the rules forbid a double, chips aside. The price is the hand's present bet, and
    /// a free double names none.
    /// </summary>
    protected TableAction? DoubleAction =>
        !Server.Allows(BlackjackAction.Double) ? null
        : Server.CheckCanFreeDouble() ? new("Free Double", OnClickDouble)
        : new("Double", OnClickDouble, Server.GetCurrentPotBetMoney());

    protected TableAction? SplitAction =>
        !Server.Allows(BlackjackAction.Split) ? null
        : Server.CheckCanFreeSplit() ? new("Free Split", OnClickSplit)
        : new("Split", OnClickSplit, Server.GetCurrentPotBetMoney());

    protected override void OnStart()
    {
        Furniture.Texts.Add(_notice);
        base.OnStart();
    }

    protected virtual void AskForDecision() => AskOnPad(HitAction, StandAction, DoubleAction, SplitAction);

    /// <summary>Has the server settle, and shows that up to the next bet.</summary>
    protected abstract IEnumerable<Wait> AnimEndGame();

    protected virtual void OnSplit()
    {
    }

    protected Sequence DealCards(PotDealResponse deal)
    {
        TellOfShuffle();
        Trail.Dissmiss();
        return Play(DealFirstCards(deal.Dealer.Cards, [.. deal.Hands.Select(hand => hand.Cards)]));
    }

    /// <summary>What the open cards lead to: the payment of naturals, insurance, the dealer's peek, or the first decision.</summary>
    protected IEnumerable<Wait> AnimOpenCards(PotDealResponse deal)
    {
        foreach (var (hand, rank) in Hands.InPlay.Zip(deal.Hands)) hand.ShowRank(rank, game);
        Hands.Activate(Hands[0]);
        yield return Pause(.75);
        // The first hand needs no decision, so after a moment the marker goes on to the second, or
        // away if all are naturals.
        if (deal.Hands[0].IsBlackjack)
        {
            yield return Pause(.65);
            Hands.Activate(deal.IsAllNaturals ? null : Hands[1]);
        }
        if (Server.IsInsuranceOffered)
        {
            Say("Dealer have ace!");
            yield return Pause(1);
            AskForInsurance(Server.Ante / 2, isBet => AnswerIfPaid(Server.RequestInsurranceBet(isBet), Server.Ante, AnimInsurrance));
            // The answer carries on through AnimInsurrance. Falling through to GoOn would end the
            // game, because CurrentHand is null as long as insurance is offered.
            yield break;
        }
        if (!deal.IsAllNaturals)
        {
            if (deal.IsDealerHaveTen) yield return Play(AnimPeek(deal.Dealer.IsBlackjack, wordStays: .85));
            _notice.Dissmiss();
            if (deal.Dealer.IsBlackjack) Dealer.ShowRank();
            yield return Pause(.5);
        }
        // If the dealer has blackjack, the server has closed all hands at the deal, so this goes
        // straight to the end.
        yield return Play(GoOn(0));
    }

    /// <summary>The next decision, or the end when there is none.</summary>
    /// <param name="toNextHand">Seconds from the marker's move to the buttons.</param>
    protected IEnumerable<Wait> GoOn(double toNextHand)
    {
        Hands.Activate(Server.CurrentHand is { } hand ? Hands[hand] : null);
        if (Server.CurrentHand is null)
        {
            // Not waited for: the end runs as a sequence of its own while this one finishes.
            Play(AnimEndGame());
            yield break;
        }
        yield return Pause(toNextHand);
        AskForDecision();
    }

    protected IEnumerable<Wait> AnimBustedHands(IReadOnlyList<BlackjackPotResult> results)
    {
        // Pairs by position, so the results must be in the order of play.
        foreach (var (hand, result) in Hands.InPlay.Zip(results).Where(pair => pair.Second.IsBust))
        {
            ReportAndCollectNoWin(hand, result);
            yield return Pause(1);
        }
    }

    /// <param name="dealerCards">All of them, the first two included.</param>
    protected IEnumerable<Wait> AnimDealerDraws(IReadOnlyList<int> dealerCards, double beforeRank)
    {
        // The first two are on the felt already: of 9, 7 and 5 only the 5 is added.
        foreach (int card in dealerCards.Skip(2))
        {
            TellOfShuffle();
            Dealer.HideCaption();
            Dealer.Row.Add(card, isFaceUp: true);
            yield return Pause(beforeRank);
            Dealer.ShowRank();
            yield return Pause(1 + .3 * Run.Current.Decoration.Fraction());
        }
    }

    /// <summary>A loss or a push is written down, and its chips go.</summary>
    protected void ReportAndCollectNoWin(PlayerHand hand, BlackjackPotResult result)
    {
        // Not for a win: anything but a draw forfeits the chips on the ring.
        Report(result);
        if (result.CompareResult == BlackjackResult.DRAW) Croupier.Collect((hand.Ring, result.Bet));
        else Croupier.Forfeit(hand.Ring);
    }

    protected void Report(BlackjackPotResult result)
    {
        // Each hand counts as a round, so three hands add three.
        Record.ReportRound(1);
        if (result.CompareResult == BlackjackResult.WIN) Record.ReportWin(1);
        else if (result.CompareResult == BlackjackResult.LOSE) Record.ReportLose(1);
        else Record.ReportDraw();
    }

    void OnClickStand()
    {
        if (Server.RequestStand()) Answer(GoOn(.3));
    }

    /// <summary>
    /// The bet is read after the request. A refused request leaves the hand as it was, so the
    /// amount is then the price that was not met.
    /// </summary>
    protected void OnClickDouble() => AnswerIfPaid(Server.RequestDouble(), Server.GetCurrentPotBetMoney(), AnimDouble);

    void OnClickSplit() => AnswerIfPaid(Server.RequestSplit(), Server.GetCurrentPotBetMoney(), AnimSplit);

    void OnClickHit()
    {
        if (Server.RequestHit() is { } card) Answer(AnimCard(card, toNextHand: .25));
    }

    void Say(string text) => _notice.ShowCustomTextAnim1(text, 2);

    IEnumerable<Wait> AnimPeek(bool isBlackjack, double wordStays)
    {
        Say("Checking for blackjack");
        yield return Pause(.5);
        yield return Dealer.AnimCheckBlackjackDealer(isBlackjack);
        // The notice stays up here; the caller replaces or dismisses it.
        if (isBlackjack) yield break;
        Say("No Blacjack");
        yield return Pause(wordStays);
        _notice.Dissmiss();
    }

    IEnumerable<Wait> AnimInsurrance(PotInsurranceResponse response)
    {
        var insurance = response.Insurance;
        // A stake of 0 means that insurance was declined; the dealer still peeks.
        if (insurance.Stake > 0)
        {
            Croupier.Stake(InsuranceSpot, insurance.Stake);
            yield return Pause(.5);
        }
        yield return Play(AnimPeek(response.IsDealerHaveBlackjack, wordStays: .5));
        if (response.IsDealerHaveBlackjack)
        {
            Say("Blacjack");
            yield return Pause(.5);
        }
        if (insurance.IsWin)
        {
            Croupier.LayWins((InsuranceSpot, insurance));
            yield return Pause(.75);
        }
        if (insurance.Stake > 0)
        {
            Croupier.Collect((InsuranceSpot, insurance));
            yield return Pause(insurance.IsWin ? .6 : .5);
        }
        _notice.Dissmiss();
        if (response.IsDealerHaveBlackjack) Dealer.ShowRank();
        yield return Play(GoOn(0));
    }

    IEnumerable<Wait> AnimCard(PotCardResponse card, double toNextHand)
    {
        TellOfShuffle();
        Hands[card.Hand].Row.Add(card.Rank.Cards[^1], isFaceUp: true);
        yield return Pause(1.35);
        Hands[card.Hand].ShowRank(card.Rank, game);
        yield return Pause(.65);
        // A hand that can still be played gets its buttons at once. One that the card has closed,
        // such as 15 with a 6, gives way to the next after the pause.
        yield return Play(GoOn(Server.CurrentHand == card.Hand ? 0 : toNextHand));
    }

    IEnumerable<Wait> AnimDouble(PotCardResponse card)
    {
        Hands.Double(Hands[card.Hand], card.Paid);
        // Nothing paid means a free double, whose token gets a longer look than chips.
        yield return Pause(card.Paid > 0 ? .75 : 1.52);
        yield return Play(AnimCard(card, toNextHand: .5));
    }

    IEnumerable<Wait> AnimSplit(PotSplitResponse split)
    {
        TellOfShuffle();
        OnSplit();
        // The left hand keeps its index, as the new one is inserted after it; the order matches
        // Rank0 and Rank1 below.
        PlayerHand[] hands = [Hands[split.Hand], Hands.Split(Hands[split.Hand], split.Paid)];
        yield return Pause(.7);
        foreach (var (hand, rank) in hands.Zip([split.Rank0, split.Rank1]))
        {
            // The server has dealt to both hands already: card 0 is the one split off, card 1 the
            // new one.
            hand.Row.Add(rank.Cards[1], isFaceUp: true);
            yield return Pause(1);
            hand.ShowRank(rank, game);
        }
        // With no hand left to decide, the cards stay in view longer before the end begins.
        yield return Pause(Server.CurrentHand is null ? 1.8 : .3);
        yield return Play(GoOn(.25));
    }
}
