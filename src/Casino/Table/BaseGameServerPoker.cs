namespace Casino.Table;

/// <summary>The base of the poker tables that share two side bets: on the best hand of six cards, and on three cards.</summary>
public abstract class BaseGameServerPoker : BaseGameServer
{
    /// <summary>Settles the six-card bonus. Without a stake no card is drawn.</summary>
    /// <param name="willGetNewCard">The sixth card is still to be drawn.</param>
    protected SixCardBonusResult GetResultSixCard(IReadOnlyList<int> listCard, Wager bet, bool willGetNewCard)
    {
        if (bet.Amount <= 0) return new SixCardBonusResult(BetResult.None);
        int? sixth = willGetNewCard ? GetCardFromList(6) : null;
        var hand = GetSixCardBonusHandRank(sixth is { } card ? [.. listCard, card] : listCard);
        return new SixCardBonusResult(Settle(bet, hand)) { CardIds = [.. listCard], SixCardId = sixth, WinType = GetSixCardBonusWinType(hand) };
    }

    /// <summary>Settles the three-card bonus.</summary>
    protected static ThreeCardBetResult GetResultThreeCard(IReadOnlyList<int> listCard, Wager bet)
    {
        if (bet.Amount <= 0) return new ThreeCardBetResult(BetResult.None);
        var hand = ThreeCardPokerHandRanker.CalculateHandRank(new CardHand(listCard));
        return new ThreeCardBetResult(Settle(bet, hand)) { WinType = GetThreeCardBonusWinType(hand) };
    }

    /// <summary>Ranks six cards. A royal flush with the nine of its suit is a super royal, and holds all six.</summary>
    public static CardHand GetSixCardBonusHandRank(IReadOnlyList<int> listCard)
    {
        var hand = CardHandRanker.CalculateHandRankFromListCardID(listCard);
        if (hand.HandRank < CardHandRank.ROYAL_FLUSH_RANK) return hand;
        int sixth = listCard.First(card => !hand.HaveCard(card));
        if (CardUtils.GetCardRankNumber(sixth) != CardRankNumber.Nine || CardUtils.GetCardSuit(sixth) != hand.GetCardAtIndex(0).Suit) return hand;
        hand.HandRank = CardHandRank.SUPER_ROYAL_FLUSH_RANK;
        hand.ListCard.Add(new CardValue(sixth));
        return hand;
    }

    public static SixCardBonusWinType GetSixCardBonusWinType(CardHand userHand) => userHand.HandRank switch
    {
        >= CardHandRank.SUPER_ROYAL_FLUSH_RANK => SixCardBonusWinType.SuperRoyalFlush,
        >= CardHandRank.ROYAL_FLUSH_RANK => SixCardBonusWinType.RoyalFlush,
        >= CardHandRank.STRAIGHT_FLUSH_RANK => SixCardBonusWinType.StraightFlush,
        >= CardHandRank.FOUR_OF_KIND_RANK => SixCardBonusWinType.FourOfKind,
        >= CardHandRank.FULL_HOUSE_RANK => SixCardBonusWinType.FullHouse,
        >= CardHandRank.FLUSH_RANK => SixCardBonusWinType.Flush,
        >= CardHandRank.STRAIGHT_RANK => SixCardBonusWinType.Straight,
        >= CardHandRank.THREE_OF_KIND_RANK => SixCardBonusWinType.ThreeOfKind,
        _ => SixCardBonusWinType.None,
    };

    public static ThreeCardBonusWinType GetThreeCardBonusWinType(CardHand userHand) => userHand.HandRank switch
    {
        >= ThreeCardHandRank.ROYAL_FLUSH_RANK => ThreeCardBonusWinType.MiniRoyal,
        >= ThreeCardHandRank.STRAIGHT_FLUSH_RANK => ThreeCardBonusWinType.StraightFlush,
        >= ThreeCardHandRank.THREE_OF_KIND_RANK => ThreeCardBonusWinType.ThreeOfKind,
        >= ThreeCardHandRank.STRAIGHT_RANK => ThreeCardBonusWinType.Straight,
        >= ThreeCardHandRank.FLUSH_RANK => ThreeCardBonusWinType.Flush,
        >= ThreeCardHandRank.ONE_PAIR_RANK => ThreeCardBonusWinType.Pair,
        _ => ThreeCardBonusWinType.None,
    };
}
