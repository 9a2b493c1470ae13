namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The rules of the flagship table: Hold'em against a dealer who always plays.</summary>
public sealed class PokerVLServer : BaseGameServer
{
    readonly List<int> _userCards = [];
    readonly List<int> _dealerCards = [];
    readonly List<int> _communityCards = [];
    decimal _anteMoney, _bonusBetMoney, _c5BetMoney;
    VelmaroRound _currentRound;
    bool _isBetTurnRound, _isBetRiverRound, _isC5Settled;

    public IReadOnlyList<int> GetListUserCard() => _userCards;

    public decimal GetBonusBetMoney() => _bonusBetMoney;

    public decimal GetC5BetMoney() => _c5BetMoney;

    public VelmaroRound GetCurrentRount() => _currentRound;

    public bool IsFirstPlayGame() => _anteMoney < 1;

    /// <summary>What the player must pay to go on: two antes for the flop, one for turn and river.</summary>
    public decimal GetRaiseMoney() => _currentRound == VelmaroRound.Flop ? 2 * _anteMoney : _anteMoney;

    /// <summary>Takes the stakes and deals. Null when they don't fit in the bankroll: then nothing has changed.</summary>
    public PokerLVStartGameModel? RequestStartGame(decimal anteMoney, decimal bonusBetMoney, decimal c5BetMoney)
    {
        if (!Wallet.CanStake(anteMoney + bonusBetMoney + c5BetMoney)) return null;
        ResetStartGame();
        GenerateCard(1);
        _currentRound = VelmaroRound.Flop;
        _isBetTurnRound = _isBetRiverRound = _isC5Settled = false;
        (_anteMoney, _bonusBetMoney, _c5BetMoney) = (anteMoney, bonusBetMoney, c5BetMoney);
        LogStartGameMoney();
        Wallet.Stake(anteMoney);
        Wallet.Stake(bonusBetMoney);
        Wallet.Stake(c5BetMoney);
        Draw(_userCards, 2);
        Draw(_dealerCards, 2);
        Draw(_communityCards, 5);
        return new PokerLVStartGameModel(
            _userCards[0], _userCards[1], _dealerCards[0], _dealerCards[1], [.. _communityCards], WillFoldThisHand());
    }

    /// <summary>Raises. Null when the raise doesn't fit in the bankroll, or nothing is to be decided.</summary>
    public VelmaroAnswer? RequestBet()
    {
        if (_currentRound == VelmaroRound.Entry || !Wallet.Stake(GetRaiseMoney())) return null;
        return GoOn(isBet: true);
    }

    /// <summary>Goes on without a raise; the flop must be paid for.</summary>
    public VelmaroAnswer? RequestCheck() =>
        _currentRound is VelmaroRound.Turn or VelmaroRound.River ? GoOn(isBet: false) : null;

    /// <summary>Gives up the Ante. The Bonus bet is still decided by the cards that were dealt.</summary>
    public VelmaroBonusResult RequestFold()
    {
        _currentRound = VelmaroRound.Entry;
        return SettleBonus();
    }

    /// <summary>Settles the C5 bet, once a hand, after the showdown or a fold.</summary>
    public VelmaroC5Result RequestC5Result()
    {
        var hand = BestHand(_userCards, 5);
        int payout = VelmaroPayTables.C5RowOf(hand).Payout;
        decimal winMoney = payout * _c5BetMoney;
        if (winMoney > 0 && !_isC5Settled) Wallet.BankRoll += _c5BetMoney + winMoney;
        _isC5Settled = true;
        return new VelmaroC5Result(payout, winMoney, hand);
    }

    public override void SettleRest()
    {
        if (_currentRound == VelmaroRound.Entry) RequestC5Result();
    }

    /// <summary>A refill is large enough for the decision that waits.</summary>
    public override void RequestGetMoneyAfterWatchAds()
    {
        decimal needed = _currentRound == VelmaroRound.Entry ? 100 : GetRaiseMoney();
        GrantRefill(needed + GameSetting.DEFAULT_ADS_MONEY);
    }

    /// <summary>The jackpot is decided by the hole cards and the flop.</summary>
    public override IReadOnlyList<int> GetPokerJackpotCards() => [.. _userCards, .. _communityCards.Take(3)];

    public override PokerJackpotType GetPokerJackpotType() =>
        JackpotController.HandTypeToPokerJackpotType(CardHandRanker.FindHandTypeFromHand(BestHand(_userCards, 3)));

    VelmaroAnswer GoOn(bool isBet)
    {
        switch (_currentRound)
        {
            case VelmaroRound.Flop:
                _currentRound = VelmaroRound.Turn;
                return new VelmaroAnswer(BestHand(_userCards, 3));
            case VelmaroRound.Turn:
                _isBetTurnRound = isBet;
                _currentRound = VelmaroRound.River;
                return new VelmaroAnswer(BestHand(_userCards, 4));
            default:
                _isBetRiverRound = isBet;
                _currentRound = VelmaroRound.Entry;
                var result = ShowDown();
                return new VelmaroAnswer(result.UserHandRank, result);
        }
    }

    PokerLVGameResultModel ShowDown()
    {
        var dealerHand = BestHand(_dealerCards, 5);
        var userHand = BestHand(_userCards, 5);
        // The comparer sorts the hands it is given.
        var compareResult = CardHandComparer.ComparePokerRank(new CardHand(userHand), new CardHand(dealerHand));
        decimal flop = 2 * _anteMoney, turn = _isBetTurnRound ? _anteMoney : 0, river = _isBetRiverRound ? _anteMoney : 0;
        IReadOnlyList<decimal> winMoney = [];
        switch (compareResult)
        {
            case CardHandCompareResult.Win:
                decimal ante = userHand.HandRank >= 400 ? _anteMoney : 0;
                winMoney = [ante, flop, turn, river];
                Wallet.BankRoll += _anteMoney + ante + 2 * flop;
                if (turn > 0) Wallet.BankRoll += 2 * turn;
                if (river > 0) Wallet.BankRoll += 2 * river;
                break;
            case CardHandCompareResult.Lose:
                winMoney = [-_anteMoney, -flop, -turn, -river];
                break;
            case CardHandCompareResult.Draw:
                Wallet.BankRoll += _anteMoney + flop;
                if (turn > 0) Wallet.BankRoll += turn;
                if (river > 0) Wallet.BankRoll += river;
                break;
        }
        return new PokerLVGameResultModel(compareResult, river, dealerHand, userHand, winMoney, SettleBonus());
    }

    VelmaroBonusResult SettleBonus()
    {
        if (_bonusBetMoney <= 0) return new VelmaroBonusResult(PokerLVBonusBetWinType.Loss, 0, 0);
        var winType = GetBonusBetWinType(_userCards[0], _userCards[1], _dealerCards[0], _dealerCards[1]);
        int payout = GetBonusBetPayout(winType);
        decimal winMoney = payout * _bonusBetMoney;
        if (payout > 0)
        {
            Wallet.BankRoll += _bonusBetMoney;
            Wallet.BankRoll += winMoney;
        }
        return new VelmaroBonusResult(winType, payout, winMoney);
    }

    public static int GetBonusBetPayout(PokerLVBonusBetWinType type) =>
        type < PokerLVBonusBetWinType.Loss ? VelmaroPayTables.Bonus[(int)type].Payout : 0;

    public static PokerLVBonusBetWinType GetBonusBetWinType(int userCard0, int userCard1, int dealerCard0, int dealerCard1)
    {
        int high = Math.Max(RankOf(userCard0), RankOf(userCard1)), low = Math.Min(RankOf(userCard0), RankOf(userCard1));
        bool isSuited = CardUtils.GetCardSuit(userCard0) == CardUtils.GetCardSuit(userCard1);
        return (high, low) switch
        {
            (CardRankNumber.Ace, CardRankNumber.Ace) =>
                RankOf(dealerCard0) == CardRankNumber.Ace && RankOf(dealerCard1) == CardRankNumber.Ace
                    ? PokerLVBonusBetWinType.PlayerAA_DealerAA
                    : PokerLVBonusBetWinType.AA,
            (CardRankNumber.Ace, CardRankNumber.King) =>
                isSuited ? PokerLVBonusBetWinType.AkSuited : PokerLVBonusBetWinType.AkUnsuited,
            (CardRankNumber.Ace, CardRankNumber.Queen or CardRankNumber.Jack) =>
                isSuited ? PokerLVBonusBetWinType.AqAjSuited : PokerLVBonusBetWinType.AqAjUnsuited,
            _ when high != low => PokerLVBonusBetWinType.Loss,
            ( >= CardRankNumber.Jack, _) => PokerLVBonusBetWinType.KKQQJJ,
            _ => PokerLVBonusBetWinType.Pair221010,
        };
    }

    /// <summary>The hint for the first decision: only the weakest unsuited hands with a 2 or 3 are better given up.</summary>
    bool WillFoldThisHand()
    {
        int rank0 = RankOf(_userCards[0]), rank1 = RankOf(_userCards[1]);
        if (rank0 == rank1 || CardUtils.IsSameSuit(_userCards)) return false;
        return Math.Min(rank0, rank1) switch
        {
            CardRankNumber.Two => rank0 + rank1 < 10,
            CardRankNumber.Three => rank0 + rank1 == 7,
            _ => false,
        };
    }

    CardHand BestHand(List<int> holeCards, int boardCards) =>
        CardHandRanker.CalculateHandRankFromListCardID([.. holeCards, .. _communityCards.Take(boardCards)]);

    void Draw(List<int> cards, int count)
    {
        cards.Clear();
        for (int i = 0; i < count; i++) cards.Add(GetCardFromList(6));
    }

    static int RankOf(int card) => CardUtils.GetCardRankNumber(card, true, false);
}
