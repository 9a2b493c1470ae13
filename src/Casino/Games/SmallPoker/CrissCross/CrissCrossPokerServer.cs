namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>
/// The rules of Criss Cross Poker: the player's two cards make one hand with the row of a cross and one with its column,
/// and each of three streets costs one to three antes.
/// </summary>
public sealed class CrissCrossPokerServer : BaseGameServer
{
    const int StreetCount = 3, HighestBetCount = 3;

    readonly List<int> _betCounts = [];
    CrissCrossPokerDeal _deal = null!;
    Wager _fiveCard = null!;

    /// <summary>One of the two antes of the last deal.</summary>
    public decimal Ante { get; private set; }

    /// <summary>How many streets have been bet.</summary>
    public int Streets => _betCounts.Count;

    /// <summary>The street that waits for a bet or a fold, if one does.</summary>
    public CrissCrossPokerBettingPhase? OpenStreet => IsInHand && Streets < StreetCount ? CrissCrossPokerBettingPhase.Across + Streets : null;

    /// <summary>A refill also brings three of the last antes.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 3 * OrLastBet(Ante);

    /// <summary>What a street's bet pays to 1 on a hand of this value: 0 for a push, -1 for a loss.</summary>
    public static int GetBasicPayRate(int handRank) => (int)CrissCrossPokerPayTables.Main.First(row => handRank >= row.LeastHandRank).Odds.Back(1) - 1;

    /// <summary>Takes both antes and the bonus bet, and deals.</summary>
    public CrissCrossPokerDeal? RequestStartGame(decimal betMoney, Wager fiveCard)
    {
        if (betMoney <= 0 || !OpenHand(betMoney, betMoney, fiveCard.Amount)) return null;
        (Ante, _fiveCard) = (betMoney, fiveCard);
        _betCounts.Clear();
        GenerateCard(1);
        return _deal = new CrissCrossPokerDeal(Column: Draw(3), Row: Draw(2), UserCards: Draw(2));
    }

    /// <summary>Takes a bet of so many antes. False when it is not that street's turn or the chips do not suffice.</summary>
    public bool RequestRaise(int betCount, CrissCrossPokerBettingPhase street)
    {
        if (street != OpenStreet || betCount is < 1 or > HighestBetCount || !Wallet.Stake(betCount * Ante)) return false;
        _betCounts.Add(betCount);
        return true;
    }

    /// <summary>Settles the hand once all three streets are bet.</summary>
    public CrissCrossPokerResult? RequestEndGame()
    {
        if (Streets < StreetCount || !TryCloseHand()) return null;
        var across = CardHandRanker.CalculateHandRankFromListCardID([_deal.Column[1], .. _deal.Row, .. _deal.UserCards]);
        var down = CardHandRanker.CalculateHandRankFromListCardID([.. _deal.Column, .. _deal.UserCards]);
        var better = CardHandComparer.ComparePokerRank(across, down) == CardHandCompareResult.Win ? across : down;
        var ante = new Wager(Ante, CrissCrossPokerPayTables.Ante);
        return new CrissCrossPokerResult(Settle(ante, across), Settle(ante, down), Street(0, across), Street(1, down), Street(2, better), GetResultFiveCardBonus());

        BetResult Street(int street, CardHand hand) => Settle(new Wager(_betCounts[street] * Ante, CrissCrossPokerPayTables.Main), hand);
    }

    /// <summary>Antes and street bets are lost; the answer is the bonus, which is settled all the same.</summary>
    public BetResult? RequestFold() => OpenStreet is not null && TryCloseHand() ? GetResultFiveCardBonus() : null;

    BetResult GetResultFiveCardBonus() =>
        _fiveCard.Amount > 0 ? Settle(_fiveCard, CardHandRanker.CalculateHandRankFromListCardID([.. _deal.Column, .. _deal.Row])) : BetResult.None;
}
