using static Casino.Cards.ThreeCardHandRank;

namespace Casino.Cards;

/// <summary>Gives three-card hands their value on the scale of <see cref="ThreeCardHandRank"/>.</summary>
public static class ThreeCardPokerHandRanker
{
    /// <summary>Writes the value into a hand of three cards.</summary>
    /// <param name="originHand">The hand.</param>
    /// <param name="isAceAlwaysLow">Whether ace, king and queen are no straight.</param>
    public static CardHand CalculateHandRank(CardHand originHand, bool isAceAlwaysLow = false)
    {
        var cards = Sorted(originHand.ListCard);
        int highest = cards.Max(card => card.RankNumber);
        int straight = StraightTop(cards, isAceAlwaysLow);
        bool isFlush = cards.All(card => card.Suit == cards[0].Suit);
        int pair = cards[0].Rank == cards[1].Rank || cards[1].Rank == cards[2].Rank ? cards[1].RankNumber : 0;

        originHand.HandRank = (isFlush, straight) switch
        {
            (true, CardRankNumber.Ace) => ROYAL_FLUSH_RANK + straight,
            (true, > 0) => STRAIGHT_FLUSH_RANK + straight,
            _ when cards[0].Rank == cards[2].Rank => THREE_OF_KIND_RANK + pair,
            (true, _) => FLUSH_RANK + highest,
            (_, > 0) => STRAIGHT_RANK + straight,
            _ when pair > 0 => ONE_PAIR_RANK + pair,
            _ => highest,
        };
        return originHand;
    }

    /// <summary>Ranks three cards as they are and the best three of four or five; more stay unranked.</summary>
    public static CardHand CalculateHandRankFromListCardID(IReadOnlyList<int> listCardID) => listCardID.Count switch
    {
        < 4 => CalculateHandRank(new CardHand(listCardID)),
        4 or 5 => FindHighestHandRankInListHandRank(HandsOfThree(listCardID)),
        _ => new CardHand(listCardID),
    };

    /// <summary>The best of some ranked hands, the first among equals.</summary>
    public static CardHand FindHighestHandRankInListHandRank(IEnumerable<CardHand> listHandRank) =>
        CardHandRanker.FindHighestHandRankInListHandRank(listHandRank);

    /// <summary>The cards that make the ranked hand what it is: the highest card, the pair, else all of them as they lie.</summary>
    public static List<CardValue> GetHighestCards(List<CardValue> handCards, CardHand rank)
    {
        var cards = Sorted(handCards);
        int rankNumber = CardUtils.GetSubRank(rank.HandRank);
        return CardUtils.GetBareHandRank(rank) switch
        {
            HIGH_CARD_RANK => [cards.MaxBy(card => card.RankNumber)],
            ONE_PAIR_RANK or THREE_OF_KIND_RANK => [.. cards.Where(card => card.RankNumber == rankNumber)],
            _ => handCards,
        };
    }

    static IEnumerable<CardHand> HandsOfThree(IReadOnlyList<int> cards)
    {
        for (int a = 0; a < cards.Count - 2; a++)
            for (int b = a + 1; b < cards.Count - 1; b++)
                for (int c = b + 1; c < cards.Count; c++)
                    yield return CalculateHandRank(new CardHand([cards[a], cards[b], cards[c]]));
    }

    /// <summary>The rank number of the top card, 0 where the cards are no straight.</summary>
    static int StraightTop(List<CardValue> cards, bool isAceAlwaysLow) => (cards[0].Rank, cards[1].Rank, cards[2].Rank) switch
    {
        (0, 11, 12) => isAceAlwaysLow ? 0 : CardRankNumber.Ace,
        (0, 1, 2) => CardRankNumber.Three,
        var (low, middle, high) when middle == low + 1 && high == middle + 1 => cards.Max(card => card.RankNumber),
        _ => 0,
    };

    static List<CardValue> Sorted(List<CardValue> cards)
    {
        List<CardValue> sorted = [.. cards];
        CardHandRanker.ExchangeSort(sorted, card => card.Rank);
        return sorted;
    }
}
