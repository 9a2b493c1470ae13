using Casino.Games.BlackjackFamily.Hands;
using Casino.Stats.StatReporter;

namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>A hand of classic blackjack from the open cards to its end. A table adds its felt, its deal and its side bets.</summary>
public abstract class BaseClassicScene(GameType game) : BaseBlackjackScene
{
    protected static Spanish21SettingPanel House => Spanish21SettingPanel.Blackjack;

    protected abstract override BlackjackServer Server { get; }

    protected abstract BetSpot InsuranceSpot { get; }

    protected virtual IReadOnlyList<Setting> Options => House.Options;

    /// <summary>Whether a hole card that the hand has not needed is turned up at its end.</summary>
    protected virtual bool ShowsHoleCard => AlwaysShowsHoleCard;

    /// <summary>Seconds from the naming of a natural to its payment.</summary>
    protected virtual double BeforeNatural => 1;

    /// <summary>Seconds that the result of a hand that was played out stands before its chips go.</summary>
    protected virtual double ResultStays => 2;

    protected virtual bool HasAds => true;

    bool AlwaysShowsHoleCard => Options.Contains(House.AlwayShowDealerCard) && House.AlwayShowDealerCard.IsOn;

    protected override void OnStart()
    {
        (Settings.Options, Server.Rules) = (Options, House.Rules);
        base.OnStart();
    }

    protected override void OnSettingsChanged()
    {
        Server.Rules = House.Rules;
        base.OnSettingsChanged();
    }

    /// <summary>The four cards of the deal, up to the moment when the dealer's first begins to turn.</summary>
    protected Sequence DealCards(BlackjackDealCardResponse deal)
    {
        TellOfShuffle();
        Trail.MoveToPos(Hands[0].Ring);
        return Play(DealFirstCards(deal.DealerHandRank.Cards, deal.UserHandRank.Cards));
    }

    /// <summary>What the open cards lead to: a natural's payment, insurance, the dealer's peek, or the first decision.</summary>
    protected IEnumerable<Wait> AnimDealCard(BlackjackDealCardResponse deal)
    {
        yield return Pause(.55);
        Hands[0].ShowRank(deal.UserHandRank, game);
        if (Server.ProcessUserHaveBj() is { } natural) yield return Play(AnimPlayerHaveBjRes(natural, deal.IsDealerHaveAce || deal.IsDealerHaveTen));
        else if (deal.IsDealerHaveAce)
        {
            Dealer.Say("Dealer have ace!");
            AskForInsurance(Server.Ante / 2, OnClickInsurrance);
        }
        else
        {
            if (deal.IsDealerHaveTen) yield return Play(AnimPeek(deal.DealerHandRank.IsBlackjack));
            yield return Play(AnimAfterDealerCheck());
            GoOn();
        }
    }

    /// <summary>Side bets that can be told only when it is known whether the dealer has a natural.</summary>
    protected virtual IEnumerable<Wait> AnimAfterDealerCheck() => [];

    /// <summary>The dealer has looked under a ten and found no natural.</summary>
    protected virtual IEnumerable<Wait> AnimNoBlackjack() => [Pause(.8)];

    /// <summary>Side bets that are settled last, when the hole card lies open.</summary>
    protected virtual IEnumerable<Wait> AnimLastSideBets() => [];

    StatReportBlackjack Record => (StatReportBlackjack)Utility.GetStatReporterFromGameType(game);

    PlayerHand HandAt(BlackjackPot pot) => Hands[pot == BlackjackPot.SPLIT1 ? 1 : 0];

    /// <summary>The next decision, or the dealer's turn when there is none.</summary>
    void GoOn()
    {
        if (Server.CurrentPot is not { } pot)
        {
            Hands.Activate(null);
            Play(AnimGameResult(Server.ProcessFinish()!));
            return;
        }
        Hands.Activate(HandAt(pot));
        AskOnPad(
            new("Hit", OnClickHit, IsGold: true), new("Stand", OnClickStand) { IsWayOut = true },
            new("Double", OnClickDouble, Server.Ante), Server.CanSurrender ? new("Surrender", OnClickSurrender) : null,
            Server.CheckCanSplit() ? new("Split", OnClickSplit, Server.Ante) : null);
    }

    void OnClickHit()
    {
        if (Server.RequestHit() is { } hit) Answer(AnimateHitResponse(hit));
    }

    void OnClickStand()
    {
        if (Server.RequestStand()) Answer(AnimStand());
    }

    void OnClickSurrender()
    {
        if (Server.RequestSurrender() is { } ante) Answer(AnimSurrender(ante));
    }

    void OnClickDouble() => AnswerIfPaid(Server.RequestDouble(), Server.Ante, hit =>
    {
        Hands.Double(HandAt(hit.Pot), Server.Ante);
        return AnimateHitResponse(hit);
    });

    void OnClickSplit() => AnswerIfPaid(Server.RequestSplit(), Server.Ante, AnimSplitCard);

    void OnClickInsurrance(bool isBet) => AnswerIfPaid(Server.RequestInsurranceBet(isBet), Server.Ante, AnimBlackjackInsurranceResponse);

    IEnumerable<Wait> AnimPeek(bool isBlackjack)
    {
        Dealer.Say("Checking for blackjack");
        yield return Pause(1);
        yield return Dealer.AnimCheckBlackjackDealer(isBlackjack);
        if (!isBlackjack) yield return Play(AnimNoBlackjack());
        Dealer.HideCaption();
    }

    /// <summary>From the insurance's chips over the dealer's look at the hole card to the money. Without a stake, the look alone.</summary>
    IEnumerable<Wait> AnimInsurance(BetResult insurance, bool isDealerBlackjack)
    {
        if (insurance.Stake > 0)
        {
            Croupier.Stake(InsuranceSpot, insurance.Stake);
            yield return Pause(.7);
        }
        Dealer.HideCaption();
        yield return Dealer.AnimCheckBlackjackDealer(isDealerBlackjack);
        if (isDealerBlackjack)
        {
            yield return Pause(.35);
            Dealer.ShowRank();
            yield return Pause(.75);
        }
        else
        {
            Dealer.Say("No Blackjack");
            yield return Pause(1);
        }
        if (insurance.IsWin)
        {
            Croupier.LayWins((InsuranceSpot, insurance));
            yield return Pause(1);
        }
        if (insurance.Stake > 0)
        {
            Croupier.Collect((InsuranceSpot, insurance));
            yield return Pause(insurance.IsWin ? .5 : .75);
        }
        if (!isDealerBlackjack) Dealer.HideCaption();
    }

    IEnumerable<Wait> AnimBlackjackInsurranceResponse(BlackjackInsurranceResponse response)
    {
        yield return Play(AnimInsurance(response.Insurance, isDealerBlackjack: response.Ante is not null));
        yield return Play(AnimAfterDealerCheck());
        if (response.Ante is not { } ante)
        {
            GoOn();
            yield break;
        }
        Hands.Activate(null);
        ResultPanel.Show(game, CardHandCompareResult.Lose);
        yield return Play(CollectAndCleanUp(after: 2, ante));
    }

    IEnumerable<Wait> AnimStand()
    {
        yield return Pause(.15);
        GoOn();
    }

    IEnumerable<Wait> AnimateHitResponse(BlackjackHitResponse hit)
    {
        TellOfShuffle();
        HandAt(hit.Pot).Row.Add(hit.CardID, isFaceUp: true);
        yield return Pause(1);
        HandAt(hit.Pot).ShowRank(hit.Rank, game);
        if (Server.CurrentPot != hit.Pot) yield return Pause(hit.Pot == BlackjackPot.MAIN ? 2 : .65);
        GoOn();
    }

    IEnumerable<Wait> AnimSplitCard(BlackjackSplitResponse split)
    {
        TellOfShuffle();
        Record.ReportSplit();
        Hands.Split(Hands[0], Server.Ante);
        BetJackPot();
        foreach (var (hand, rank, before) in Hands.InPlay.Zip([split.Rank0, split.Rank1], [.5, .8]))
        {
            yield return Pause(before);
            hand.Row.Add(rank.Cards[1], isFaceUp: true);
            yield return Pause(.7);
            hand.ShowRank(rank, game);
        }
        yield return Pause(.3);
        GoOn();
    }

    IEnumerable<Wait> AnimSurrender(BetResult ante)
    {
        Record.ReportRound(1);
        Record.ReportSurrender();
        Hands.Activate(null);
        Hands[0].GiveUp("Surrender");
        Croupier.Collect((Hands[0].Ring, ante));
        yield return Pause(1);
        yield return Play(CleanUpAndShowUIAfterGame());
    }

    IEnumerable<Wait> AnimPlayerHaveBjRes(BetResult ante, bool canDealerTie)
    {
        Hands.Activate(null);
        yield return Pause(BeforeNatural);
        if (canDealerTie) yield return Play(ShowHoleCard(.5, 1.5));
        ResultPanel.Show(game, ante.IsWin ? CardHandCompareResult.Win : CardHandCompareResult.Draw, ante.Back, 2.5);
        if (ante.IsWin) LayBlackjackWin(Hands[0], ante);
        yield return Play(CollectAndCleanUp(after: 2, ante));
    }

    IEnumerable<Wait> AnimGameResult(BlackjackResultResponse result)
    {
        bool isSplit = result.Results.Count > 1;
        yield return Play(AnimWinJackpot());
        if (result.DidDealerPlay)
        {
            TellOfShuffle();
            yield return Dealer.AnimateDealerDrawCard(result.DealerHandRank.Cards);
            yield return Pause(isSplit ? 2 : 1);
        }
        else if (AlwaysShowsHoleCard) yield return Play(ShowHoleCard(1, 1));

        // After a split the banner goes by the number of hands won and lost; each hand's mark tells its own result.
        int score = result.Bets.Sum(bet => Math.Sign(bet.Win));
        var outcome = score switch { > 0 => CardHandCompareResult.Win, < 0 => CardHandCompareResult.Lose, _ => CardHandCompareResult.Draw };
        ResultPanel.Show(game, outcome, 2 * result.Bets.Sum(bet => bet.Win), 2.5);
        foreach (var (hand, handResult, bet) in Hands.InPlay.Zip(result.Results, result.Bets))
        {
            if (isSplit) hand.Label.ShowWinLose(handResult);
            Croupier.LayWins((hand.Ring, bet));
        }
        yield return Play(CollectAndCleanUp(ResultStays, result.Bets));
    }

    IEnumerable<Wait> CollectAndCleanUp(double after, params IReadOnlyList<BetResult> bets)
    {
        yield return Pause(after);
        Croupier.Collect([.. Hands.InPlay.Zip(bets, (hand, bet) => ((BetSpot)hand.Ring, bet))]);
        yield return Play(CleanUpAndShowUIAfterGame());
    }

    IEnumerable<Wait> CleanUpAndShowUIAfterGame()
    {
        Hands.HideLabels();
        if (Dealer.IsHoleCardDown && ShowsHoleCard) yield return Play(ShowHoleCard(1, 1));
        yield return Play(AnimLastSideBets());
        yield return Play(ClearHands());
        FinishHand(beforeRebet: .5, HasAds);
    }
}
