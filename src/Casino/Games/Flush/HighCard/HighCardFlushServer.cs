using Casino.Games.Flush.Rush;

namespace Casino.Games.Flush.HighCard;

/// <summary>The rules of High Card Flush: seven cards each, and the longer flush wins. The table also plays Flush Rush.</summary>
public sealed class HighCardFlushServer : BaseFlushRushServer
{
    List<int> _listDealerCard = [];
    HighCardFlushCardHand _userHand = new();
    Wager _flush = null!, _straightFlush = null!;

    /// <summary>A refill also brings the last ante.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + OrLastBet(Ante);

    int HighestRaiseCount => _userHand.HighestFlush.Count switch { >= 6 => 3, 5 => 2, _ => 1 };

    public static bool IsDealerQualified(HighCardFlushCardHand dealerHand) =>
        dealerHand.HighestFlush.Count > 3 || (dealerHand.HighestFlush.Count == 3 && HighCardFlushHandRanker.IsNineHigh(dealerHand));

    public HighCardFlushCardHand GetDealerHand() => FlushGames.Rank(_listDealerCard);

    /// <summary>Takes the stakes, deals and settles both side bets.</summary>
    public HighCardFlushDeal? RequestStartGame(decimal betMoney, Wager flush, Wager straightFlush) =>
        Deal(isFlushRush: false, betMoney, flush, straightFlush, 0) ? new(UserCards, _listDealerCard, SettleSideBets(), HighestRaiseCount) : null;

    /// <summary>Takes the stakes, deals and settles All or Nothing; the other side bets wait for the seventh card.</summary>
    public FlushRushDeal? RequestStartGameFlushRush(decimal betMoney, Wager flush, Wager straightFlush, decimal allOrNothing) =>
        Deal(isFlushRush: true, betMoney, flush, straightFlush, allOrNothing) ? new(UserCards, CalculateAllOrNothing(allOrNothing)) : null;

    /// <summary>Takes a raise of so many antes and settles the hand.</summary>
    public HighCardFlushResult? RequestRaise(int raiseCount)
    {
        if (IsFlushRush || raiseCount < 1 || raiseCount > HighestRaiseCount || !TryCloseHand(raiseCount * Ante)) return null;
        var dealerHand = GetDealerHand();
        var result = HighCardFlushHandRanker.CompareHand(_userHand, dealerHand);
        bool isQualified = IsDealerQualified(dealerHand);
        return new HighCardFlushResult(
            Settle(Ante, isQualified ? PayRow.Of(result) : PayRow.EvenMoney),
            Settle(raiseCount * Ante, isQualified ? PayRow.Of(result) : PayRow.Push),
            result, isQualified, _userHand.HighestFlush.Count == dealerHand.HighestFlush.Count);
    }

    /// <summary>Gives the ante up. False when it is out of turn.</summary>
    public bool RequestFold() => !IsFlushRush && TryCloseHand();

    /// <summary>Settles the main bets and the two side bets, which a fold does not give up.</summary>
    public (FlushRushBets Main, HighCardFlushSideBets SideBets)? RequestEndGameFlushRush(bool isFold) =>
        CloseFlushRush(isFold) is { } main ? (main, SettleSideBets()) : null;

    bool Deal(bool isFlushRush, decimal betMoney, Wager flush, Wager straightFlush, decimal allOrNothing)
    {
        if (!OpenHand(isFlushRush, betMoney, flush.Amount, straightFlush.Amount, allOrNothing)) return false;
        (UserCards, _listDealerCard) = DrawInTurn(HighCardFlushCardHand.HAND_LIMIT);
        (_userHand, _flush, _straightFlush) = (FlushGames.Rank(UserCards), flush, straightFlush);
        return true;
    }

    HighCardFlushSideBets SettleSideBets()
    {
        return new(ByLength(_flush, _userHand.HighestFlush), ByLength(_straightFlush, HighCardFlushHandRanker.CalculateStraightFlushHand(_userHand)));

        static FlushBetResult ByLength(Wager bet, List<CardValue> cards) => new(Settle(bet.Amount, bet.PayTable.RowOf(cards)), cards);
    }
}
