namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The rules of the flagship table: Hold'em against a dealer who always plays.</summary>
public sealed class PokerVLServer : BaseHoldemServer
{
    readonly Dictionary<VelmaroRound, decimal> _raises = [];
    decimal _anteMoney;
    Wager _bonus = null!, _c5 = null!;
    VelmaroRound _currentRound;

    /// <summary>A refill is large enough for the decision that waits.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + (IsInHand ? GetRaiseMoney() : 100);

    public VelmaroRound GetCurrentRount() => _currentRound;

    /// <summary>What the player must pay to go on: two antes for the flop, one for turn and river.</summary>
    public decimal GetRaiseMoney() => _currentRound == VelmaroRound.Flop ? 2 * _anteMoney : _anteMoney;

    /// <summary>Takes the stakes and deals.</summary>
    public PokerLVStartGameModel? RequestStartGame(decimal anteMoney, Wager bonus, Wager c5)
    {
        if (!OpenHand(anteMoney, bonus.Amount, c5.Amount)) return null;
        (_anteMoney, _bonus, _c5, _currentRound) = (anteMoney, bonus, c5, VelmaroRound.Flop);
        _raises.Clear();
        GenerateCard(1);
        (UserCards, DealerCards, CommunityCards) = (Draw(2), Draw(2), Draw(5));
        return new PokerLVStartGameModel(UserCards, DealerCards, CommunityCards, WillFoldThisHand());
    }

    public VelmaroAnswer? RequestBet()
    {
        if (!IsInHand || !Wallet.Stake(GetRaiseMoney())) return null;
        _raises[_currentRound] = GetRaiseMoney();
        return GoOn();
    }

    /// <summary>Goes on without a raise; the flop must be paid for.</summary>
    public VelmaroAnswer? RequestCheck() => _currentRound is VelmaroRound.Turn or VelmaroRound.River ? GoOn() : null;

    /// <summary>Gives up the Ante before the flop. The side bets are still decided by the cards that were dealt.</summary>
    public PokerLVGameResultModel? RequestFold() => _currentRound == VelmaroRound.Flop ? SettleHand(isFold: true) : null;

    static int RankOf(int card) => CardUtils.GetCardRankNumber(card, true, false);

    VelmaroAnswer GoOn()
    {
        var hand = BestHand(UserCards, _currentRound switch { VelmaroRound.Flop => 3, VelmaroRound.Turn => 4, _ => 5 });
        if (_currentRound == VelmaroRound.River) return new VelmaroAnswer(hand, SettleHand(isFold: false));
        _currentRound++;
        return new VelmaroAnswer(hand);
    }

    PokerLVGameResultModel SettleHand(bool isFold)
    {
        _currentRound = VelmaroRound.Entry;
        CloseHand();
        CardHand user = BestHand(UserCards, 5), dealer = BestHand(DealerCards, 5);
        // The comparer sorts the hands it is given.
        var outcome = isFold || IsGivenUp ? CardHandCompareResult.Lose : CardHandComparer.ComparePokerRank(new CardHand(user), new CardHand(dealer));
        var row = PayRow.Of(outcome);
        return new PokerLVGameResultModel(outcome, user, dealer,
            Ante: Settle(_anteMoney, row == PayRow.EvenMoney && user.HandRank < CardHandRank.STRAIGHT_RANK ? PayRow.Push : row),
            Flop: Settle(_raises.GetValueOrDefault(VelmaroRound.Flop), row),
            Turn: Settle(_raises.GetValueOrDefault(VelmaroRound.Turn), row),
            River: Settle(_raises.GetValueOrDefault(VelmaroRound.River), row),
            Bonus: Settle(_bonus, HoleCardBonus.GetWinType(UserCards, DealerCards)),
            C5: Settle(_c5, user));
    }

    /// <summary>The hint for the first decision: only the weakest unsuited hands with a 2 or 3 are better given up.</summary>
    bool WillFoldThisHand()
    {
        int rank0 = RankOf(UserCards[0]), rank1 = RankOf(UserCards[1]);
        if (rank0 == rank1 || CardUtils.IsSameSuit(UserCards)) return false;
        return Math.Min(rank0, rank1) switch
        {
            CardRankNumber.Two => rank0 + rank1 < 10,
            CardRankNumber.Three => rank0 + rank1 == 7,
            _ => false,
        };
    }
}
