namespace Casino.Cards;

/// <summary>Cards of one rank or suit. Four of a kind are neither a pair nor three of a kind here.</summary>
public static partial class CardUtils
{
    /// <summary>The two cards of every rank held exactly twice; sorted, the lowest pair comes first.</summary>
    public static List<List<int>> FindListPair(IEnumerable<int> listCardOrigin, bool willSort) =>
        [.. (willSort ? Sorted(listCardOrigin) : listCardOrigin)
            .GroupBy(card => GetCardRankNumber(card))
            .Where(rank => rank.Count() == 2)
            .Select(rank => rank.ToList())];

    public static int CountPair(IEnumerable<int> listCard) => FindCountRank(listCard).Values.Count(count => count == 2);

    public static bool HasPair(IEnumerable<int> listCardOrigin) => CountPair(listCardOrigin) > 0;

    public static bool HasPairOf(IEnumerable<int> listCard, int rank) => CountRank(listCard, rank) == 2;

    /// <summary>How often each rank is held, in the order in which they appear.</summary>
    public static Dictionary<int, int> FindCountRank(IEnumerable<int> listCard)
    {
        var counts = new Dictionary<int, int>();
        foreach (int rank in Ranks(listCard)) counts[rank] = counts.GetValueOrDefault(rank) + 1;
        return counts;
    }

    public static int CountThreeOfKind(IEnumerable<int> listCard) => CountThreeOfKind(FindCountRank(listCard));

    public static int CountThreeOfKind(Dictionary<int, int> count) => count.Values.Count(times => times == 3);

    public static bool HasThreeOfKind(IEnumerable<int> listCard) => CountThreeOfKind(listCard) > 0;

    /// <summary>The cards of the suit held most; the higher top card decides between suits, then their order.</summary>
    public static List<int> FindListHighestFlush(IReadOnlyCollection<int> listCard) =>
        SuitsOf(listCard).MaxBy(suit => (suit.Count, GetMaxRank(suit)))!;

    public static List<int> FindListHighestFlush(IEnumerable<CardValue> listCard) => FindListHighestFlush(GetListCardIdFromCard(listCard));

    static IEnumerable<List<int>> SuitsOf(IReadOnlyCollection<int> cards) =>
        new[] { CardSuit.Clubs, CardSuit.Hearts, CardSuit.Diamonds, CardSuit.Spades }.Select(suit => GetListCardHaveSuit(cards, suit));

    static List<int> Sorted(IEnumerable<int> cards, bool aceHigh = true)
    {
        List<int> sorted = [.. cards];
        CardHandRanker.SortHandRank(sorted, aceHigh);
        return sorted;
    }
}
