namespace Casino.Table;

/// <summary>The base of the poker tables that share two side bets: on the best hand of six cards, and on three cards.</summary>
public abstract class BaseGameServerPoker : BaseGameServer
{
    int? _sixthCard;

    /// <summary>This hand's stakes, kept by the table.</summary>
    protected decimal BetMoneySixCard { get; set; }

    protected decimal BetMoneyThreeCard { get; set; }

    public decimal GetCurrentSixCardBetMoney() => BetMoneySixCard;

    public decimal GetCurrentBetMoney3Card() => BetMoneyThreeCard;

    public override void ResetStartGame()
    {
        base.ResetStartGame();
        _sixthCard = null;
    }

    /// <summary>Settles the six-card bonus. A win's amount holds the returned stake.</summary>
    /// <param name="willGetNewCard">The sixth card is still to be drawn; asked again in the same hand, it is the same.</param>
    public SixCardBonusResult GetResultSixCard(IReadOnlyList<int> listCard, decimal betMoney, bool willGetNewCard)
    {
        if (betMoney <= 0) return new SixCardBonusResult();
        if (willGetNewCard) listCard = [.. listCard, _sixthCard ??= GetCardFromList(6)];
        var hand = GetSixCardBonusHandRank(listCard);
        int payout = SettingList.SixCard.PayTable.RowOf(hand).Payout;
        decimal winMoney = payout > 0 ? betMoney + betMoney * payout : 0;
        if (payout > 0) Wallet.BankRoll += winMoney;
        return new SixCardBonusResult
        {
            Payout = payout,
            SixCardId = _sixthCard ?? -1,
            Hand = hand,
            WinMoney = winMoney,
            LoseMoney = payout > 0 ? betMoney : 0,
            WinType = GetSixCardBonusWinType(hand),
        };
    }

    /// <summary>Settles the three-card bonus. A win's amount does not hold the returned stake.</summary>
    public ThreeCardBetResult GetResultThreeCard(IReadOnlyList<int> listCard, decimal betMoney)
    {
        if (betMoney <= 0) return new ThreeCardBetResult();
        var hand = ThreeCardPokerHandRanker.CalculateHandRank(new CardHand(listCard));
        int payout = SettingList.ThreeCard.PayTable.RowOf(hand).Payout;
        if (payout > 0) Wallet.BankRoll += betMoney + betMoney * payout;
        return new ThreeCardBetResult
        {
            Payout = payout,
            Hand = hand,
            WinMoney = betMoney * payout,
            LoseMoney = payout > 0 ? betMoney : 0,
            WinType = GetThreeCardBonusWinType(hand),
        };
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
