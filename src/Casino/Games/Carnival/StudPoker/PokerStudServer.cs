namespace Casino.Games.Carnival.StudPoker;

/// <summary>The rules of Caribbean Stud, and of Oasis Poker, where the player may replace cards for a fee.</summary>
public sealed class PokerStudServer : BaseGameServerPoker
{
    List<int> _listDealtCard = [], _listUserCard = [];
    CardHand _dealerHand = new();
    decimal _currentAnteMoney, _currentSixCardBetMoney, _currentPowerPlayMoney;

    /// <summary>True in Oasis Poker, until the player has switched or decided.</summary>
    public bool CanSwitch { get => field && IsInHand; private set; }

    /// <summary>The Bet is always two antes.</summary>
    public decimal BetMoney => 2 * _currentAnteMoney;

    /// <summary>A refill also brings two antes.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * OrLastBet(_currentAnteMoney);

    /// <summary>The five cards as they were dealt, whatever is switched later.</summary>
    public override IReadOnlyList<int> GetJackpotCards() => _listDealtCard;

    /// <summary>Takes the stakes, deals, and settles the Six Card Bonus with the dealer's open card.</summary>
    public PokerStudDeal? RequestDealCard(PokerStudGameVariant variant, decimal anteMoney, Wager sixCard, decimal powerPlayMoney)
    {
        if (!OpenHand(anteMoney, sixCard.Amount, powerPlayMoney)) return null;
        (_currentAnteMoney, _currentSixCardBetMoney, _currentPowerPlayMoney) = (anteMoney, sixCard.Amount, powerPlayMoney);
        CanSwitch = variant == PokerStudGameVariant.Oasis;
        GenerateCard(1);
        _listUserCard = _listDealtCard = Draw(CardHand.HAND_LIMIT);
        var dealerCards = Draw(CardHand.HAND_LIMIT);
        _dealerHand = CardHandRanker.CalculateHandRankFromListCardID(dealerCards);
        return new PokerStudDeal(_listUserCard, dealerCards, RankUserHand(), GetResultSixCard([.. _listUserCard, dealerCards[0]], sixCard, willGetNewCard: false));
    }

    /// <summary>What the player must hold to replace so many cards: the fee, the Bet, and as much again as the side bets were.</summary>
    public decimal GetMoneyToSwitch(int cardCount) =>
        PokerStudPayTables.SwitchFee[cardCount] * _currentAnteMoney + BetMoney + _currentSixCardBetMoney + _currentPowerPlayMoney;

    /// <summary>Takes the fee and replaces some of the player's cards, once a hand.</summary>
    public PokerStudSwitch? RequestSwitchCard(IReadOnlyList<int> listCardWillSwitch)
    {
        List<int> cardsOut = [.. listCardWillSwitch.Intersect(_listUserCard)];
        if (!CanSwitch || !Wallet.CanStake(GetMoneyToSwitch(cardsOut.Count))) return null;
        CanSwitch = false;
        int feeCount = PokerStudPayTables.SwitchFee[cardsOut.Count];
        Wallet.Stake(feeCount * _currentAnteMoney);
        var cardsIn = Draw(cardsOut.Count);
        _listUserCard = [.. _listUserCard.Except(cardsOut), .. cardsIn];
        return new PokerStudSwitch(cardsOut, cardsIn, RankUserHand(), feeCount);
    }

    /// <summary>Takes the Bet and settles.</summary>
    public PokerStudResultResponse? RequestBet()
    {
        if (!TryCloseHand(BetMoney)) return null;
        var userHand = RankUserHand();
        bool isQualified = !IsNotQualified(_dealerHand);
        var result = isQualified ? CardHandComparer.ComparePokerRank(userHand, _dealerHand) : CardHandCompareResult.Win;
        bool isWin = result == CardHandCompareResult.Win;
        var bet = !isQualified ? PayRow.Push : isWin ? PokerStudPayTables.Bet.RowOf(userHand) : PayRow.Of(result);
        var powerPlay = _dealerHand.HandRank < CardHandRank.ONE_PAIR_RANK ? PayRow.Lost : isWin ? PokerStudPayTables.PowerPlayWin : PayRow.Of(result);
        return new PokerStudResultResponse(result, _dealerHand, isQualified,
            Settle(_currentAnteMoney, PayRow.Of(result)), Settle(BetMoney, bet), Settle(_currentPowerPlayMoney, powerPlay));
    }

    /// <summary>Gives up Ante and Power Play; the answer is the dealer's hand.</summary>
    public CardHand? RequestFold() => TryCloseHand() ? _dealerHand : null;

    static bool IsNotQualified(CardHand hand) =>
        hand.HandRank < CardHandRank.ONE_PAIR_RANK && !(CardUtils.HasAce(hand.ListCard) && CardUtils.ContainsCardRank(CardRankNumber.King, hand.ListCard));

    CardHand RankUserHand() => CardHandRanker.CalculateHandRankFromListCardID(_listUserCard);
}
