using static Casino.Cards.CardSuit;

namespace Casino.Cards;

/// <summary>Ranks hands by their longest flush, and finds the longest run of ranks within a suit.</summary>
public static class HighCardFlushHandRanker
{
    /// <summary>A hand of the first seven cards with the longest flush of all of them.</summary>
    /// <param name="originHand">The hand.</param>
    /// <param name="color">0 all suits, 1 red only, 2 black only.</param>
    public static HighCardFlushCardHand CalculateHandRank(HighCardFlushCardHand originHand, int color = 0)
    {
        CardSuit[] suits = color switch { 1 => [Diamonds, Hearts], 2 => [Clubs, Spades], _ => [Clubs, Diamonds, Hearts, Spades] };
        var flushes = suits.Select(suit => new HighCardFlushCardHand { HighestFlush = GetListOfSameSuit(suit, originHand.ListCard) }).ToList();
        int longest = flushes.Max(hand => hand.HighestFlush.Count);
        var best = flushes
            .Where(hand => hand.HighestFlush.Count == longest)
            .Aggregate((best, next) => CompareHand(best, next) == CardHandCompareResult.Lose ? next : best);
        return new HighCardFlushCardHand(originHand.ListCard) { HighestFlush = best.HighestFlush };
    }

    /// <summary>The longer flush wins, then the higher cards. Flushes of one length are left sorted, highest card first.</summary>
    public static CardHandCompareResult CompareHand(HighCardFlushCardHand hand0, HighCardFlushCardHand hand1)
    {
        var (flush0, flush1) = (hand0.HighestFlush, hand1.HighestFlush);
        int difference = flush0.Count - flush1.Count;
        if (difference == 0)
        {
            SortHandRank(flush0);
            SortHandRank(flush1);
            difference = flush0.Zip(flush1, (card0, card1) => card0.RankNumber - card1.RankNumber).FirstOrDefault(step => step != 0);
        }
        return difference switch
        {
            > 0 => CardHandCompareResult.Win,
            < 0 => CardHandCompareResult.Lose,
            _ => CardHandCompareResult.Draw,
        };
    }

    /// <summary>Whether the longest flush holds a nine or better.</summary>
    public static bool IsNineHigh(HighCardFlushCardHand hand) => hand.HighestFlush.Any(card => card.RankNumber >= CardRankNumber.Nine);

    public static List<CardValue> GetListOfSameSuit(CardSuit suit, IEnumerable<CardValue> cards) =>
        [.. cards.Where(card => CardUtils.GetCardSuit(card.ID) == suit)];

    public static List<int> GetListOfSameSuit(CardSuit suit, IEnumerable<int> cards) => CardUtils.GetListCardHaveSuit(cards, suit);

    /// <summary>The clubs, the diamonds, the hearts and the spades.</summary>
    public static List<List<int>> FindListFlush(IReadOnlyCollection<int> cards) =>
        [.. new[] { Clubs, Diamonds, Hearts, Spades }.Select(suit => GetListOfSameSuit(suit, cards))];

    /// <summary>The longest run of consecutive ranks in one suit.</summary>
    public static List<CardValue> CalculateStraightFlushHand(HighCardFlushCardHand originHand) => LongestOfSuits(suit =>
    {
        var cards = GetListOfSameSuit(suit, originHand.ListCard);
        SortHandRank(cards);
        return FindHighestStraight(cards);
    });

    /// <summary>As above, for cards of several decks.</summary>
    public static List<int> CalculateStraightFlushHand(IReadOnlyCollection<int> originHand) =>
        LongestOfSuits(suit => FindHighestStraight(GetListOfSameSuit(suit, originHand), isMultiDeck: true));

    /// <summary>The longest run of consecutive ranks, with the ace high or low.</summary>
    /// <param name="cards">Sorted, highest first.</param>
    public static List<CardValue> FindHighestStraight(List<CardValue> cards) =>
        FindHighestStraight(cards, card => card.RankNumber, card => card.Rank, skipRepeats: false);

    /// <param name="listOriginCard">In any order; it is left as it is.</param>
    /// <param name="isMultiDeck">Whether a second card of a rank is passed over instead of ending the run.</param>
    public static List<int> FindHighestStraight(IEnumerable<int> listOriginCard, bool isMultiDeck)
    {
        List<int> cards = [.. listOriginCard];
        CardHandRanker.SortHandRankBackward(cards);
        return FindHighestStraight(
            cards, card => CardUtils.GetCardRankNumber(card), card => CardUtils.GetCardRankNumber(card, aceHigh: false), isMultiDeck);
    }

    public static bool HasCardRank(IEnumerable<CardValue> cards, int rank) => cards.Any(card => card.Rank == rank);

    static List<T> LongestOfSuits<T>(Func<CardSuit, List<T>> findRun) =>
        new[] { Spades, Hearts, Diamonds, Clubs }.Select(findRun).MaxBy(run => run.Count)!;

    static List<T> FindHighestStraight<T>(List<T> cards, Func<T, int> highKey, Func<T, int> lowKey, bool skipRepeats)
    {
        if (cards.Count < 3) return [];
        var high = FindSubStraight(cards, highKey, skipRepeats);
        if (highKey(cards[0]) != CardRankNumber.Ace) return high;
        var low = FindSubStraight([.. cards.Skip(1), cards[0]], lowKey, skipRepeats);
        return low.Count >= high.Count ? low : high;
    }

    /// <summary>The first longest run whose keys fall by one from card to card.</summary>
    static List<T> FindSubStraight<T>(List<T> cards, Func<T, int> key, bool skipRepeats)
    {
        List<T> longest = [];
        for (int start = 0; start < cards.Count - 1; start++)
        {
            List<T> run = [cards[start]];
            foreach (var card in cards.Skip(start + 1))
            {
                int step = key(run[^1]) - key(card);
                if (step == 1) run.Add(card);
                else if (step != 0 || !skipRepeats || run.Count == 1) break;
            }
            if (run.Count > Math.Max(longest.Count, 1)) longest = run;
        }
        return longest;
    }

    static void SortHandRank(List<CardValue> cards) => CardHandRanker.ExchangeSort(cards, card => -card.RankNumber);
}
