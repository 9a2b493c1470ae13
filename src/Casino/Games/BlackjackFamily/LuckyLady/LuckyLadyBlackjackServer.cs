/*
 * Adds the side bet to the classic deal: both stakes are taken in one call, then the first two
 * cards are classed and the bet is settled at once. The main bet plays on in the base class.
 */
using Casino.Games.BlackjackFamily.Classic;

namespace Casino.Games.BlackjackFamily.LuckyLady;

/// <summary>Classic blackjack with a side bet that the first two cards are worth ten each.</summary>
public sealed class LuckyLadyBlackjackServer : BlackjackServer
{
    const int Queen = 12;

    /// <summary>Takes the stakes, deals, and settles the side bet.</summary>
    public LuckyLadyDeal? RequestDeal(decimal moneyBet, decimal luckyLadyBetMoney)
    {
        if (Deal(moneyBet, luckyLadyBetMoney) is not { } deal) return null;
        var type = luckyLadyBetMoney > 0 ? GetLuckyLadyWinType(deal) : LuckyLadyWinType.NONE;
        // The type's number is the row's index: SUITED_20 is 3, which finds the row with 9.
        return new LuckyLadyDeal(deal, type, Settle(luckyLadyBetMoney, LuckyLadyPayTables.LuckyLady[(int)type]));
    }

    /// <summary>
    /// Each test relies on those before it. King and queen of spades pass the first two and stop at
    /// the third as SUITED_20; past that the cards are alike, so the first speaks for both.
    /// </summary>
    static LuckyLadyWinType GetLuckyLadyWinType(BlackjackDealCardResponse deal)
    {
        var cards = deal.UserHandRank.Cards;
        if (cards.Any(card => BlackjackHandRanker.GetPointOfCard(card) != 10)) return LuckyLadyWinType.NONE;
        if (!CardUtils.IsSameSuit(cards)) return LuckyLadyWinType.UNSUITED_20;
        if (!CardUtils.IsSameRank(cards)) return LuckyLadyWinType.SUITED_20;
        if (CardUtils.GetCardRankNumber(cards[0]) != Queen || CardUtils.GetCardSuit(cards[0]) != CardSuit.Hearts) return LuckyLadyWinType.MATCH_20;
        return deal.DealerHandRank.IsBlackjack ? LuckyLadyWinType.Q_HEART_DEALER_BJ : LuckyLadyWinType.Q_HEART;
    }
}
