using static Casino.Games.FourCard.CrazyFourPoker.CrazyFourPokerSuperBonusWinType;

namespace Casino.Games.FourCard.CrazyFourPoker;

/// <summary>The rules of Crazy 4 Poker: an Ante with an equal Super Bonus, against a dealer who needs king high.</summary>
public sealed class CrazyFourPokerServer : BaseFourCardServer
{
    /// <summary>More than one ante takes a pair of aces.</summary>
    public override int MostAntes => UserHand.HandRank >= CrazyFourPokerHandRank.ONE_PAIR_RANK + CardRankNumber.Ace ? base.MostAntes : 1;

    protected override BetResult FoldedBonus => Settle(AnteMoney, PayRow.Lost);

    /// <summary>Takes the stakes, the Super Bonus among them, deals and settles Queen Up.</summary>
    public CrazyFourPokerDeal? RequestStartGame(decimal anteBet, Wager queenUp, Wager sixCard)
    {
        if (!OpenHand(2 * anteBet, queenUp.Amount, sixCard.Amount)) return null;
        var cards = DealCards(anteBet, sixCard, hasDealerSix: false);
        return new CrazyFourPokerDeal(cards, Settle(queenUp, UserHand));
    }

    protected override FourCardResult SettlePlay(decimal playMoney, CardHandCompareResult result)
    {
        bool isQualified = DealerHand.HandRank >= CardRankNumber.King;
        if (!isQualified) result = CardHandCompareResult.Win;
        var superBonus = GetSuperBonusWinType(result) switch
        {
            PUSH => PayRow.Push,
            NONE => PayRow.Lost,
            var winType => CrazyFourPokerPayTables.SuperBonus[(int)winType],
        };
        return new FourCardResult(UserHand, DealerHand, result,
            Ante: Settle(AnteMoney, isQualified ? PayRow.Of(result) : PayRow.Push),
            Play: Settle(playMoney, PayRow.Of(result)),
            Bonus: Settle(AnteMoney, superBonus)) { IsDealerQualified = isQualified };
    }

    CrazyFourPokerSuperBonusWinType GetSuperBonusWinType(CardHandCompareResult result)
    {
        var winType = (CrazyFourPokerSuperBonusWinType)CrazyFourPokerPayTables.SuperBonus.Count(row => UserHand.HandRank < row.LeastHandRank);
        return winType == PUSH && result == CardHandCompareResult.Lose ? NONE : winType;
    }
}
