namespace Casino.Cards;

public static partial class CardUtils
{
    const int AttemptsAtTestHand = 20;

    /// <summary>Draws a hand of the wanted type from a deck, for a table's test mode.</summary>
    /// <param name="listCardOrigin">The deck; the hand's cards are taken out of it.</param>
    /// <param name="handType">The wanted type.</param>
    /// <param name="cardCount">How many cards the hand gets.</param>
    /// <param name="minRank">Unless it is <see cref="PokerHandType.None"/>, any type better than this is drawn instead.</param>
    public static List<int> GetRandomHand(List<int> listCardOrigin, PokerHandType handType, int cardCount, PokerHandType minRank)
    {
        if (minRank != PokerHandType.None) handType = (PokerHandType)Run.Current.Chance.Number(0, (int)minRank - 1);

        List<int> pile = [], hand = [];
        for (int attempt = 0; attempt < AttemptsAtTestHand; attempt++)
        {
            pile = Utility.ShuffleList([.. listCardOrigin]); // in order, the first cards of five ranks would share their suit
            hand = DrawTestHand(pile, handType);
            while (hand.Count < cardCount) hand.Add(GetCardFromList(pile));
            if (handType == PokerHandType.FiveAce) continue;
            if (CardHandRanker.FindHandTypeFromHand(CardHandRanker.CalculateHandRankFromListCardID(hand)) == handType) break;
        }
        listCardOrigin.Clear();
        listCardOrigin.AddRange(pile);
        return hand;
    }

    static List<int> DrawTestHand(List<int> pile, PokerHandType handType)
    {
        var chance = Run.Current.Chance;
        return handType switch
        {
            PokerHandType.Highcard => [.. Enumerable.Range(0, 5).Select(_ => GetCardFromList(pile))],
            PokerHandType.OnePair => OfRank(AnyRank(), 2),
            PokerHandType.TwoPair => OfTwoRanks(2, 2),
            PokerHandType.ThreeOfKind => OfRank(AnyRank(), 3),
            PokerHandType.Straight => [.. Enumerable.Range(chance.Number(2, 9), 5).SelectMany(rank => OfRank(rank, 1))],
            PokerHandType.Flush => OfOneSuit(Utility.ShuffleList(Enumerable.Range(0, 12).ToList()).Take(5)),
            PokerHandType.FullHouse => OfTwoRanks(2, 3),
            PokerHandType.FourOfKind => OfRank(AnyRank(), 4),
            PokerHandType.StraightFlush => OfOneSuit(Enumerable.Range(chance.Number(2, 8), 5)),
            PokerHandType.RoyalFlush => OfOneSuit([9, 10, 11, 12, 0]),
            PokerHandType.FiveAce => [.. OfRank(CardRankNumber.Ace, 4), Take(CardValue.JOKER_ID)],
            _ => [],
        };

        int AnyRank() => chance.Number(CardRankNumber.Two, CardRankNumber.Ace);

        List<int> OfRank(int rank, int count) => [.. Enumerable.Range(0, count).Select(_ => GetCardRankFromList(pile, rank))];

        List<int> OfTwoRanks(int countOfFirst, int countOfSecond)
        {
            int first = AnyRank(), second = AnyRank();
            while (second == first) second = AnyRank();
            return [.. OfRank(first, countOfFirst), .. OfRank(second, countOfSecond)];
        }

        List<int> OfOneSuit(IEnumerable<int> rankIndices)
        {
            int suit = chance.Number(0, 4);
            return [.. rankIndices.Select(index => Take(suit + 4 * index))];
        }

        int Take(int card)
        {
            pile.Remove(card);
            return card;
        }
    }
}
