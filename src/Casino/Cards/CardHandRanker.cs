using static Casino.Cards.CardHandRank;

namespace Casino.Cards;

/// <summary>
/// Gives poker hands their value on the scale of <see cref="CardHandRank"/>. Kickers are not part of the value: between
/// hands of equal value <see cref="CardHandComparer"/> decides.
/// </summary>
public static class CardHandRanker
{
    /// <summary>Writes the value into a hand of one to five cards.</summary>
    public static CardHand CalculateHandRank(CardHand originHand)
    {
        originHand.HandRank = HandStrength.ValueOf(HandTable.Strength(originHand.ListCard));
        return originHand;
    }

    /// <summary>Ranks up to five cards as they are and the best five of six or seven; more stay unranked.</summary>
    public static CardHand CalculateHandRankFromListCardID(IReadOnlyList<int> listCardID) => Rank(listCardID, mustHoldFirstTwo: false);

    public static CardHand CalculateHandRankFromListCard(IEnumerable<CardValue> listCard) =>
        CalculateHandRankFromListCardID(CardUtils.GetListCardIdFromCard(listCard));

    /// <summary>As <see cref="CalculateHandRankFromListCardID"/>, but the best five hold both hole cards, which come first in the list.</summary>
    public static CardHand CalculateHandRankAucklandVariant(IReadOnlyList<int> listCardID) => Rank(listCardID, mustHoldFirstTwo: true);

    static CardHand Rank(IReadOnlyList<int> cards, bool mustHoldFirstTwo) => cards.Count switch
    {
        <= 5 => CalculateHandRank(new CardHand(cards)),
        6 or 7 => RankBestFive(cards, mustHoldFirstTwo),
        _ => new CardHand(cards),
    };

    static CardHand RankBestFive(IReadOnlyList<int> cards, bool mustHoldFirstTwo)
    {
        Span<int> all = stackalloc int[cards.Count];
        for (int i = 0; i < all.Length; i++) all[i] = cards[i];
        Span<int> best = stackalloc int[CardHand.HAND_LIMIT];
        int strength = HandTable.FindBest(all, best, mustHoldFirstTwo, out bool hasRival);

        var hand = new CardHand { ListCard = new(CardHand.HAND_LIMIT), HandRank = HandStrength.ValueOf(strength) };
        foreach (int card in best) hand.ListCard.Add(new CardValue(card));
        // Comparing it with its rival would have sorted the hand: its cards lie the same way however it was found.
        if (hasRival && CardHandComparer.SortsHandsOf(hand.HandRank)) SortHandRank(hand, aceHigh: true);
        return hand;
    }

    /// <summary>The best of some ranked hands, the first among equals.</summary>
    public static CardHand FindHighestHandRankInListHandRank(IEnumerable<CardHand> listHandRank)
    {
        var best = new CardHand();
        foreach (var hand in listHandRank)
            if (CardHandComparer.ComparePokerRank(hand, best) == CardHandCompareResult.Win) best = hand;
        return best;
    }

    public static PokerHandType FindHandTypeFromHand(CardHand hand) => hand.HandRank switch
    {
        >= FIVE_ACES_RANK => PokerHandType.FiveAce,
        >= SUPER_ROYAL_FLUSH_RANK => PokerHandType.SuperRoyal,
        >= ROYAL_FLUSH_RANK => PokerHandType.RoyalFlush,
        >= STRAIGHT_FLUSH_RANK => PokerHandType.StraightFlush,
        >= FOUR_OF_KIND_RANK => PokerHandType.FourOfKind,
        >= FULL_HOUSE_RANK => PokerHandType.FullHouse,
        >= FLUSH_RANK => PokerHandType.Flush,
        >= STRAIGHT_RANK => PokerHandType.Straight,
        >= THREE_OF_KIND_RANK => PokerHandType.ThreeOfKind,
        >= TWO_PAIR_RANK => PokerHandType.TwoPair,
        >= ONE_PAIR_RANK => PokerHandType.OnePair,
        _ => PokerHandType.Highcard,
    };

    /// <summary>
    /// The cards that make the ranked hand what it is (the pair, both pairs, all five of a straight …), lowest first.
    /// Where <paramref name="handCards"/> are more or fewer than the hand's, the hand's own cards are used.
    /// </summary>
    public static List<int> GetHighestCards(IReadOnlyCollection<int> handCards, CardHand rank)
    {
        var hand = new CardHand(handCards.Count == rank.ListCard.Count ? handCards : rank.GetListCardID());
        SortHandRank(hand, aceHigh: true);
        return CardUtils.GetListCardIdFromCard(CardsThatMake(rank, hand.ListCard) ?? hand.ListCard);
    }

    /// <summary>As above, but aces come first, and a hand that needs all its cards gives them back as they lie.</summary>
    public static List<CardValue> GetHighestCards(List<CardValue> handCards, CardHand rank)
    {
        var hand = new CardHand(handCards);
        SortHandRank(hand, aceHigh: false);
        return CardsThatMake(rank, hand.ListCard) ?? handCards;
    }

    /// <summary>Null where it takes all of them.</summary>
    static List<CardValue>? CardsThatMake(CardHand rank, List<CardValue> cards)
    {
        switch (CardUtils.GetBareHandRank(rank))
        {
            case HIGH_CARD_RANK:
                return [cards.MaxBy(card => card.RankNumber)];
            case ONE_PAIR_RANK or TWO_PAIR_RANK or THREE_OF_KIND_RANK or FOUR_OF_KIND_RANK:
                var repeated = rank.ListCard.GroupBy(card => card.Rank).Where(alike => alike.Count() > 1).Select(alike => alike.Key).ToList();
                return [.. cards.Where(card => repeated.Contains(card.Rank)).Take(4)];
            default:
                return null;
        }
    }

    /// <summary>Sorts by rank number, or, with the ace low, by rank index; lowest first.</summary>
    public static void SortHandRank(CardHand hand, bool aceHigh) =>
        ExchangeSort(hand.ListCard, aceHigh ? card => card.RankNumber : card => card.Rank);

    public static void SortHandRank(List<int> listCard, bool aceHigh) =>
        ExchangeSort(listCard, card => CardUtils.GetCardRankNumber(card, aceHigh));

    public static void SortHandRankBackward(List<int> listCard) => ExchangeSort(listCard, card => -CardUtils.GetCardRankNumber(card));

    /// <summary>Every sort of cards goes through this one: it decides which of two cards of one rank comes first.</summary>
    internal static void ExchangeSort<T>(List<T> cards, Func<T, int> key)
    {
        for (int i = 0; i < cards.Count; i++)
            for (int j = i + 1; j < cards.Count; j++)
                if (key(cards[i]) > key(cards[j])) (cards[i], cards[j]) = (cards[j], cards[i]);
    }

    /// <param name="hand">Cards sorted with the ace low.</param>
    public static bool CheckIsStraight(CardHand hand) => HandStrength.StraightTop([.. hand.ListCard.Select(card => card.Rank)]) > 0;

    /// <summary>Whether one more card makes a straight or better.</summary>
    public static bool IsHaveHigherHandAfterAddNewCard(List<int> cardID, int newCardID) =>
        CalculateHandRankFromListCardID([.. cardID, newCardID]).HandRank > STRAIGHT_RANK;
}
