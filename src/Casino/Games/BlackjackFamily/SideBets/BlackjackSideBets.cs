/*
 * Sorts the first cards of a hand into the win types of four side bets. Match the Dealer compares
 * the player's cards with one card of the dealer, Any Pair looks at the player's cards alone, and
 * 21+3 and Hot 3 take one list that holds the dealer's up card too. The methods keep no state and
 * don't call one another.
 */
namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>Judges the side bets that the first cards decide.</summary>
public static class BlackjackSideBets
{
    public static BlackjackMatchTheDealerKind GetMatchTheDealerKind(IReadOnlyList<int> userCards, int dealerCard)
    {
        // An exact match counts in both numbers: against the eight of spades, the eights of spades
        // and hearts give (2, 1), one suited and one not.
        int matches = CardUtils.CountRank(userCards, CardUtils.GetCardRankNumber(dealerCard)), suited = CardUtils.CountCardID(userCards, dealerCard);
        return (matches, suited) switch
        {
            (0, _) => BlackjackMatchTheDealerKind.NONE,
            (1, 0) => BlackjackMatchTheDealerKind.NON_SUITED,
            (1, _) => BlackjackMatchTheDealerKind.SUITED,
            (_, 0) => BlackjackMatchTheDealerKind.DOUBLE_NON_SUITED,
            (_, 1) => BlackjackMatchTheDealerKind.SUITED_NON_SUITED,
            _ => BlackjackMatchTheDealerKind.DOUBLE_SUITED,
        };
    }

    public static Blackjack213WinType Get213WinType(IReadOnlyList<int> cards)
    {
        bool isFlush = CardUtils.IsSameSuit(cards);
        // The ace is tried at both ends, so Q-K-A and A-2-3 are straights, but K-A-2 is not.
        if (IsStraight(aceHigh: true) || IsStraight(aceHigh: false)) return isFlush ? Blackjack213WinType.StraightFlush : Blackjack213WinType.Straight;
        // Three equal ranks of one suit stop here, ahead of the flush.
        if (CardUtils.IsSameRank(cards)) return Blackjack213WinType.ThreeOfKind;
        return isFlush ? Blackjack213WinType.Flush : Blackjack213WinType.Loss;

        bool IsStraight(bool aceHigh) =>
            cards.Select(card => CardUtils.GetCardRankNumber(card, aceHigh)).Order().ToArray() is [var low, var middle, var high]
            && middle == low + 1 && high == low + 2;
    }

    public static BlackjackAnyPairWinType GetAnyPairWinType(IReadOnlyList<int> userCards)
    {
        if (!CardUtils.IsSameRank(userCards)) return BlackjackAnyPairWinType.Loss;
        return CardUtils.IsSameSuit(userCards) ? BlackjackAnyPairWinType.SuitedPair : BlackjackAnyPairWinType.NonSuitedPair;
    }

    /// <summary>
    /// Three equal ranks can make 21 only as sevens. They are tested before the suit, so suited
    /// sevens count as ThreeSevens.
    /// </summary>
    public static BlackjackHot3WinType GetHot3WinType(IReadOnlyList<int> cards) => BlackjackHandRanker.GetHandInfo(cards).Point switch
    {
        21 when CardUtils.IsSameRank(cards) => BlackjackHot3WinType.ThreeSevens,
        21 => CardUtils.IsSameSuit(cards) ? BlackjackHot3WinType.Suited21 : BlackjackHot3WinType.Point21,
        20 => BlackjackHot3WinType.Point20,
        19 => BlackjackHot3WinType.Point19,
        _ => BlackjackHot3WinType.Loss,
    };
}
