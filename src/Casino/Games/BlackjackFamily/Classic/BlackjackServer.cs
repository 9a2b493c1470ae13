namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>The rules of classic blackjack: one split, a double at any time, late surrender, and no hand of more than five cards.</summary>
public class BlackjackServer : BaseGameServerBlackjack
{
    const int MostCards = 5, DealerStandsOn = 17;

    readonly List<Hand> _hands = [];
    Step _step;
    int _current;
    decimal _sideBetsAtDeal;
    Wager? _matchDown;

    /// <summary>What the hand waits for.</summary>
    enum Step { Deal, Natural, Insurance, Decision, Dealer }

    /// <summary>The hand that waits for a decision; null when none does.</summary>
    public BlackjackPot? CurrentPot => _step != Step.Decision ? null : IsSplit ? BlackjackPot.SPLIT0 + _current : BlackjackPot.MAIN;

    /// <summary>Only as the first decision.</summary>
    public bool CanSurrender => _step == Step.Decision && _hands is [{ Cards.Count: 2 }];

    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + OrLastBet(Ante) + _sideBetsAtDeal;

    bool IsSplit => _hands.Count > 1;

    /// <summary>It takes one rank, not only one value: king and queen stay together.</summary>
    public bool CheckCanSplit() => CanSurrender && CardUtils.IsSameRank(UserOriginCards);

    /// <summary>Takes the stakes, deals, and settles the side bets on the open cards.</summary>
    public BlackjackDealCardResponse? RequestDeal(decimal moneyBet, Wager matchUp, Wager matchDown, Wager bet213)
    {
        if (Deal(moneyBet, matchUp.Amount, matchDown.Amount, bet213.Amount) is not { } deal) return null;
        (_matchDown, _sideBetsAtDeal) = (matchDown, matchUp.Amount + bet213.Amount);
        return deal with { MatchDealerUp = GetMatchDealerResult(matchUp, isUpCard: true), Result213 = Get213Result(bet213) };
    }

    /// <summary>Pays the player's natural. Against the dealer's it is a push.</summary>
    public BetResult? ProcessUserHaveBj()
    {
        if (_step != Step.Natural) return null;
        Finish();
        return DealerRank.IsBlackjack ? Settle(Ante, PayRow.Push) : SettleNatural();
    }

    public BlackjackInsurranceResponse? RequestInsurranceBet(bool isBet)
    {
        if (_step != Step.Insurance || SettleInsurance(isBet) is not { } insurance) return null;
        if (!DealerRank.IsBlackjack)
        {
            _step = Step.Decision;
            return new BlackjackInsurranceResponse(insurance, null);
        }
        Finish();
        return new BlackjackInsurranceResponse(insurance, Settle(Ante, PayRow.Lost));
    }

    public BlackjackHitResponse? RequestHit() => _step == Step.Decision ? TakeCard(isLast: false) : null;

    public BlackjackHitResponse? RequestDouble()
    {
        if (_step != Step.Decision || !Wallet.Stake(Ante)) return null;
        _hands[_current].IsDoubled = true;
        return TakeCard(isLast: true);
    }

    public bool RequestStand()
    {
        if (_step != Step.Decision) return false;
        NextHand();
        return true;
    }

    /// <summary>Split aces get one card each, and no decision.</summary>
    public BlackjackSplitResponse? RequestSplit()
    {
        if (!CheckCanSplit() || !Wallet.Stake(Ante)) return null;
        _hands.Clear();
        foreach (int card in UserOriginCards) _hands.Add(new Hand([card, GetCardFromList()]));
        if (BlackjackHandRanker.IsPairAce(UserOriginCards)) _step = Step.Dealer;
        return new BlackjackSplitResponse(RankOf(_hands[0]), RankOf(_hands[1]));
    }

    /// <summary>Gives half the ante back, rounded up to a whole chip.</summary>
    public BetResult? RequestSurrender()
    {
        if (!CanSurrender) return null;
        Finish();
        return Settle(Ante, PayRow.Lost, Math.Ceiling(Ante / 2));
    }

    /// <summary>When the player has nothing left to decide: the dealer plays, and all hands are settled.</summary>
    public BlackjackResultResponse? ProcessFinish()
    {
        if (_step != Step.Dealer) return null;
        Finish();
        BlackjackHandRank[] ranks = [.. _hands.Select(RankOf)];
        bool dealerPlays = !IsGivenUp && ranks.Any(rank => !rank.IsBust);
        if (dealerPlays) DrawDealerCards();
        BlackjackResult[] results = [.. ranks.Select(rank => rank.IsBust || IsGivenUp ? BlackjackResult.LOSE : BlackjackHandRanker.CompareHand(rank, DealerRank))];
        BetResult[] bets = [.. _hands.Zip(results, (hand, result) => Settle(hand.IsDoubled ? 2 * Ante : Ante, PayRow.Of(result.ToCompareResult())))];
        return new BlackjackResultResponse(results, bets, DealerRank, dealerPlays);
    }

    /// <summary>Settles the bet on the hole card: once, after the hand, however that has ended.</summary>
    public BetResult? GetMatchDealerDownResult()
    {
        if (IsInHand || _matchDown is not { } bet) return null;
        _matchDown = null;
        return GetMatchDealerResult(bet, isUpCard: false);
    }

    /// <summary>Takes the stakes and deals. A table with other side bets begins its own deal with it.</summary>
    protected BlackjackDealCardResponse? Deal(decimal ante, params IReadOnlyList<decimal> sideBets)
    {
        if (ante <= 0 || !OpenHand([ante, .. sideBets])) return null;
        GenerateCard();
        (Ante, _current) = (ante, 0);
        UserOriginCards = [GetCardFromList(), GetCardFromList()];
        DealerCards = [GetCardFromList(), GetCardFromList()];
        _hands.Clear();
        _hands.Add(new Hand([.. UserOriginCards]));
        var deal = new BlackjackDealCardResponse(RankOf(_hands[0]), DealerRank);
        _step = deal switch
        {
            { UserHandRank.IsBlackjack: true } => Step.Natural,
            { IsDealerHaveAce: true } => Step.Insurance,
            { DealerHandRank.IsBlackjack: true } => Step.Dealer,
            _ => Step.Decision,
        };
        return deal;
    }

    BlackjackHandRank RankOf(Hand hand) => CalculateRank(hand.Cards, IsSplit);

    BlackjackHitResponse TakeCard(bool isLast)
    {
        var hand = _hands[_current];
        hand.Cards.Add(GetCardFromList());
        var hit = new BlackjackHitResponse(CurrentPot!.Value, hand.Cards[^1], RankOf(hand));
        if (isLast || hit.Rank.IsBust || hand.Cards.Count == MostCards) NextHand();
        return hit;
    }

    void NextHand()
    {
        if (++_current == _hands.Count) _step = Step.Dealer;
    }

    /// <summary>A soft 17 that is hit is played out, however many cards that takes.</summary>
    void DrawDealerCards()
    {
        while (DealerRank.Point < DealerStandsOn && DealerCards.Count < MostCards) DealerCards.Add(GetCardFromList());
        if (!Rules.Hit17 || !BlackjackHandRanker.IsSoft17(DealerCards)) return;
        do DealerCards.Add(GetCardFromList());
        while (DealerRank.Point < DealerStandsOn);
    }

    void Finish()
    {
        _step = Step.Deal;
        CloseHand();
    }

    sealed class Hand(List<int> cards)
    {
        public List<int> Cards => cards;

        public bool IsDoubled { get; set; }
    }
}
