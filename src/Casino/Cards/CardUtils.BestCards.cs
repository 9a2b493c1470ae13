namespace Casino.Cards;

public static partial class CardUtils
{
    /// <summary>The n highest cards, lowest first; a shorter list comes back as it lies.</summary>
    public static List<int> FindFirstNCardHighestByRank(IReadOnlyCollection<int> listCardOrigin, int n) =>
        listCardOrigin.Count < n ? [.. listCardOrigin] : [.. Sorted(listCardOrigin).TakeLast(n)];

    public static List<int> FindFirstTwoCardHighestByRank(IReadOnlyCollection<int> listCard) => FindFirstNCardHighestByRank(listCard, 2);

    /// <summary>The n lowest cards, lowest first; a shorter list comes back as it lies.</summary>
    public static List<int> FindLastNCardHighestByRank(IReadOnlyCollection<int> listCardOrigin, int n) =>
        listCardOrigin.Count < n ? [.. listCardOrigin] : [.. Sorted(listCardOrigin).Take(n)];

    /// <summary>
    /// The n highest of the cards that make the best hand. Where these are fewer than n, they come first and n kickers
    /// follow: more than n cards in all.
    /// </summary>
    public static List<int> FindFirstNCardHighest(IReadOnlyCollection<int> listCardOrigin, int n)
    {
        var cards = Sorted(listCardOrigin);
        var hand = CardHandRanker.CalculateHandRankFromListCardID(cards);
        if (hand.HandRank <= CardHandRank.ONE_PAIR_RANK) return FindFirstNCardHighestByRank(listCardOrigin, n);

        var making = CardHandRanker.GetHighestCards(cards, hand);
        if (making.Count >= n) return [.. making.TakeLast(n)];
        var kickers = Sorted(GetListCardNotInListHighest(making, hand.GetListCardID()));
        return [.. making, .. kickers.TakeLast(n)];
    }

    /// <summary>The highest card of the pair or better that the cards make, else the highest card.</summary>
    public static int FindHighestCardId(IReadOnlyCollection<int> listCardOrigin) => FindFirstNCardHighest(listCardOrigin, 1)[0];

    public static int FindSecondHighestCardId(IReadOnlyCollection<int> listCardOrigin) =>
        FindHighestCardId(GetListCardNotInListHighest([FindHighestCardId(listCardOrigin)], listCardOrigin));

    /// <summary>The cards of <paramref name="listCard"/> without the others, each taken away once.</summary>
    public static List<int> GetListCardNotInListHighest(IEnumerable<int> listHighestCard, IEnumerable<int> listCard) =>
        Utility.RemoveList([.. listCard], listHighestCard);

    public static List<int> GetListCardNotInListHighest(IEnumerable<CardValue> listHighestCard, IEnumerable<int> listCard) =>
        GetListCardNotInListHighest(GetListCardIdFromCard(listHighestCard), listCard);
}
