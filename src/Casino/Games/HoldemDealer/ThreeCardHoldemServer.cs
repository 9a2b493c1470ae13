/*
 * Runs one hand as a small state machine and settles its bets. RequestFlopRound takes the stakes,
 * deals everything at once and moves the round to Turn. From there RequestFold ends the hand, or
 * RequestBet moves it to River, where a second RequestBet or RequestCheck ends it. The endings
 * meet in RequestEndGame3CardHoldem, which sets the round to Entry and settles from the cards and
 * stakes kept since the deal. A request that does not fit the round, or cannot be paid for,
 * returns null.
 */
namespace Casino.Games.HoldemDealer;

/// <summary>
/// The rules of Three Card Hold'em: the best three of two hole cards and a board of three. It has a table of its own,
/// and is a variant of Three Card Poker with two more side bets.
/// </summary>
public sealed class ThreeCardHoldemServer : BaseHoldemServer
{
    /// <summary>
    /// A hand's rank is the base of its class plus a card rank, so one comparison is enough: a pair
    /// of fives or a straight passes, a pair of threes does not.
    /// </summary>
    const int PairOfFours = ThreeCardHandRank.ONE_PAIR_RANK + CardRankNumber.Four;

    /// <summary>
    /// Kept from the deal because later requests carry no amounts: each raise equals the Ante, and
    /// Straight/Up is settled at the end.
    /// </summary>
    decimal _anteMoney, _straightUpMoney;
    Wager _sixCard = null!;
    VelmaroRound _currentRound;

    /// <summary>A refill is large enough for the decision that waits.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + (IsInHand ? _anteMoney : 100);

    /// <summary>Takes the stakes, deals and settles the bet on the hole cards.</summary>
    public ThreeCardHoldemDeal? RequestFlopRound(decimal anteMoney, decimal pairMoney, decimal straightUpMoney = 0, Wager? sixCard = null)
    {
        // A missing bet becomes a stake of 0 with no pay rows, so settlement needs no null check.
        sixCard ??= new Wager(0, []);
        // The stakes are opened together before anything is dealt or remembered; on refusal the
        // fields of this class stay as they were.
        if (!OpenHand(anteMoney, pairMoney, straightUpMoney, sixCard.Amount)) return null;
        (_anteMoney, _straightUpMoney, _sixCard, _currentRound) = (anteMoney, straightUpMoney, sixCard, VelmaroRound.Turn);
        GenerateCard(1);
        (UserCards, DealerCards, CommunityCards) = (Draw(2), Draw(2), Draw(3));
        return new ThreeCardHoldemDeal(new(UserCards, DealerCards, CommunityCards), BestHand(UserCards, 1), SettlePair(pairMoney));
    }

    /// <summary>A raise of one Ante, at either decision.</summary>
    public ThreeCardHoldemAnswer? RequestBet()
    {
        // A refused stake leaves the round unchanged, so the same decision still stands. With an
        // Ante of 10, each raise takes another 10.
        if (!IsInHand || !Wallet.Stake(_anteMoney)) return null;
        if (_currentRound == VelmaroRound.River)
        {
            var result = RequestEndGame3CardHoldem(isDoubleRaise: true, isFold: false);
            return new ThreeCardHoldemAnswer(result.UserHandRank, result);
        }
        // The first raise only moves the hand on. The player's hand is ranked with two board
        // cards, and no result is returned yet.
        _currentRound = VelmaroRound.River;
        return new ThreeCardHoldemAnswer(CalculateHandFirstRaiseThreeCardHoldem());
    }

    /// <summary>
    /// Possible only after the first raise. The River bet is then settled with a stake of 0.
    /// </summary>
    public ThreeCardHoldemGameResultModel? RequestCheck() =>
        _currentRound == VelmaroRound.River ? RequestEndGame3CardHoldem(isDoubleRaise: false, isFold: false) : null;

    /// <summary>
    /// Possible only at the first decision. The Turn stake of 0 is what the result's IsFold
    /// recognises.
    /// </summary>
    public ThreeCardHoldemGameResultModel? RequestFold() =>
        _currentRound == VelmaroRound.Turn ? RequestEndGame3CardHoldem(isDoubleRaise: false, isFold: true) : null;

    protected override CardHand Rank(int[] cards) => ThreeCardPokerHandRanker.CalculateHandRankFromListCardID(cards);

    static bool IsDealerQualified(CardHand dealerRank) => dealerRank.HandRank >= PairOfFours;

    CardHand CalculateHandFirstRaiseThreeCardHoldem() => BestHand(UserCards, 2);

    ThreeCardHoldemGameResultModel RequestEndGame3CardHoldem(bool isDoubleRaise, bool isFold)
    {
        // Leaving Turn and River first makes a repeated check or fold return null instead of
        // settling the hand twice.
        _currentRound = VelmaroRound.Entry;
        CloseHand();
        CardHand user = BestHand(UserCards, 3), dealer = BestHand(DealerCards, 3);
        // A fold or an abandoned hand loses without a comparison, however good the cards are.
        // Straight/Up and the Six Card bet do not use this outcome.
        var outcome = isFold || IsGivenUp ? CardHandCompareResult.Lose : CardHandComparer.ComparePokerRank(user, dealer);
        bool isQualified = IsDealerQualified(dealer);
        var row = PayRow.Of(outcome);
        // The Ante differs from the raises in one case, a win over an unqualified dealer. With an
        // Ante of 10 and one raise, the Ante then pushes, the Turn stake of 10 is settled as a win
        // and River has a stake of 0.
        return new ThreeCardHoldemGameResultModel(outcome, user, dealer, isQualified,
            Ante: Settle(_anteMoney, outcome == CardHandCompareResult.Win && !isQualified ? PayRow.Push : row),
            Turn: Settle(isFold ? 0 : _anteMoney, row),
            River: Settle(isDoubleRaise ? _anteMoney : 0, row),
            SixCard: GetResultSixCard([.. UserCards, .. CommunityCards, DealerCards[0]], _sixCard, willGetNewCard: false),
            StraightUp: SettleStraightUp(user));
    }

    PairSuitedBetResult SettlePair(decimal stake)
    {
        // The order decides overlaps: A-K suited must come before the general suited arm, and aces
        // and kings before the general pair. A suited 9-4 reaches Suited2Card, whose value 4
        // selects the row that pays 1.
        var winType = (CardUtils.GetMaxRank(UserCards), CardUtils.GetMinRank(UserCards), CardUtils.IsSameSuit(UserCards)) switch
        {
            (CardRankNumber.Ace, CardRankNumber.King, true) => PairSuitedWinType.AkSuited,
            (CardRankNumber.Ace, CardRankNumber.Ace, _) => PairSuitedWinType.AA,
            (CardRankNumber.King, CardRankNumber.King, _) => PairSuitedWinType.KK,
            var (high, low, _) when high == low => PairSuitedWinType.QQ22,
            (_, _, true) => PairSuitedWinType.Suited2Card,
            _ => PairSuitedWinType.None,
        };
        return new(Settle(stake, ThreeCardHoldemPayTables.PairSuited[(int)winType]), winType);
    }

    StraightUpBetResult SettleStraightUp(CardHand hand)
    {
        // Thresholds fall from the top, so the first match is the hand's class. For a mini royal,
        // the pair is sought in all five cards: A-K-Q of spades with another king gives
        // AkqSuitedPlusPair. A hand below a straight loses.
        var winType = hand.HandRank switch
        {
            >= ThreeCardHandRank.ROYAL_FLUSH_RANK =>
                CardUtils.HasPair([.. UserCards, .. CommunityCards]) ? StraightUpWinType.AkqSuitedPlusPair : StraightUpWinType.AkqSuited,
            >= ThreeCardHandRank.STRAIGHT_FLUSH_RANK => StraightUpWinType.StraightFlush,
            >= ThreeCardHandRank.THREE_OF_KIND_RANK => StraightUpWinType.ThreeOfKind,
            >= ThreeCardHandRank.STRAIGHT_RANK => StraightUpWinType.Straight,
            _ => StraightUpWinType.None,
        };
        return new(Settle(_straightUpMoney, ThreeCardHoldemPayTables.StraightUp[(int)winType]), winType);
    }
}
