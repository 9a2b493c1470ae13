/*
 * Answers questions about lists of cards, given as identifiers or as CardValue: whether a card,
 * rank or suit is there, how often, which cards match, and the highest or lowest rank. Ranks come
 * from GetCardRankNumber, directly or through the Ranks helpers, so the joker and the null card
 * both have rank 0, and suits come from GetCardSuit. The lists are only read; the filters return
 * new lists in the order of the input, repeats included.
 */
namespace Casino.Cards;

public static partial class CardUtils
{
    public static bool ContainsCardRank(int rank, IEnumerable<int> listCard) => Ranks(listCard).Contains(rank);

    public static bool ContainsCardRank(int rank, IEnumerable<CardValue> listCard) => Ranks(listCard).Contains(rank);

    public static bool HasCardRank(int rank, IEnumerable<int> card) => ContainsCardRank(rank, card);

    public static bool HasAce(IEnumerable<int> listCard) => ContainsCardRank(CardRankNumber.Ace, listCard);

    public static bool HasAce(IEnumerable<CardValue> listCard) => ContainsCardRank(CardRankNumber.Ace, listCard);

    /// <summary>
    /// The ace does not count: its rank is 14 here, just above the king's 13.
    /// </summary>
    public static bool HasFaceCard(IEnumerable<int> listCard) => HasCardRankInRange(CardRankNumber.Jack, CardRankNumber.King, listCard);

    public static bool ContainCardID(int id, IEnumerable<int> listCard) => listCard.Contains(id);

    /// <summary>
    /// Compares identifiers, so null cards are found here although two of them are unequal as
    /// CardValue.
    /// </summary>
    public static bool ContainCardID(int id, IEnumerable<CardValue> listCard) => listCard.Any(card => card.ID == id);

    public static bool HasCardID(int id, IEnumerable<int> cards) => cards.Contains(id);

    /// <summary>
    /// Looks for the identifier, because rank 0 would also match the null card.
    /// </summary>
    public static bool HasJokerRank(IEnumerable<int> cards) => ContainCardID(CardValue.JOKER_ID, cards);

    public static bool HasJokerRank(IEnumerable<CardValue> cards) => ContainCardID(CardValue.JOKER_ID, cards);

    public static int CountCardID(IEnumerable<int> listCard, int cardID) => listCard.Count(card => card == cardID);

    public static int CountRank(IEnumerable<int> listCard, int rank) => Ranks(listCard).Count(number => number == rank);

    /// <summary>
    /// The suit is the identifier modulo 4, so the joker, 52, counts with suit 0.
    /// </summary>
    public static int CountSuit(IEnumerable<int> listCard, CardSuit suit) => listCard.Count(card => GetCardSuit(card) == suit);

    /// <summary>How many cards have this blackjack value.</summary>
    public static int CountContainsCardRankValue(int value, IEnumerable<int> listCard) => listCard.Count(card => GetCardRankValue(card) == value);

    public static List<int> GetListCardHaveRank(IEnumerable<int> listCard, int rank) =>
        [.. listCard.Where(card => GetCardRankNumber(card) == rank)];

    public static List<int> GetListCardHaveSuit(IEnumerable<int> listCard, CardSuit suit) => [.. listCard.Where(card => GetCardSuit(card) == suit)];

    /// <summary>The cards of <paramref name="minRank"/> and higher.</summary>
    public static List<int> GetListCardHaveRankHigherThan(IEnumerable<int> listCard, int minRank) =>
        [.. listCard.Where(card => GetCardRankNumber(card) >= minRank)];

    /// <summary>
    /// True for an empty list.
    /// </summary>
    public static bool IsSameSuit(CardSuit suit, IEnumerable<int> card) => card.All(id => GetCardSuit(id) == suit);

    /// <summary>
    /// Measures against the first card, so the list must not be empty.
    /// </summary>
    public static bool IsSameSuit(IReadOnlyList<int> card) => IsSameSuit(GetCardSuit(card[0]), card);

    public static bool IsSameRank(IReadOnlyList<int> cards) => CountRank(cards, GetCardRankNumber(cards[0])) == cards.Count;

    /// <summary>Mind the order: the upper bound comes first.</summary>
    public static bool IsCardRankInRange(int max, int min, int cardID) => GetCardRankNumber(cardID) is var rank && rank >= min && rank <= max;

    /// <summary>
    /// Takes the lower bound first and swaps the two for IsCardRankInRange. True for an empty list.
    /// </summary>
    public static bool IsListCardInRange(int rankLow, int rankHigh, IEnumerable<int> listCard) =>
        listCard.All(card => IsCardRankInRange(rankHigh, rankLow, card));

    public static bool HasCardRankInRange(int rankLow, int rankHigh, IEnumerable<int> card) =>
        card.Any(id => IsCardRankInRange(rankHigh, rankLow, id));

    /// <summary>
    /// Ace and king give 14 with the ace high, 13 with it low. An empty list gives 0, the same as
    /// jokers alone.
    /// </summary>
    public static int GetHighestCardRank(IEnumerable<int> listCardID, bool aceHigh) =>
        listCardID.Select(card => GetCardRankNumber(card, aceHigh)).DefaultIfEmpty(0).Max();

    public static int GetMaxRank(IEnumerable<int> listCard) => GetHighestCardRank(listCard, aceHigh: true);

    /// <summary>
    /// The ace is high, so ace and five give 5, while a joker brings the result down to 0. An empty
    /// list gives 99, above every rank.
    /// </summary>
    public static int GetLowestCardRank(IEnumerable<int> listCardID) => Ranks(listCardID).DefaultIfEmpty(99).Min();

    /// <summary>
    /// Differs from GetLowestCardRank only in the 1999 for an empty list.
    /// </summary>
    public static int GetMinRank(IEnumerable<int> listCard) => Ranks(listCard).DefaultIfEmpty(1999).Min();

    /// <summary>
    /// Lazy: the ranks are worked out anew from the source each time the result is enumerated.
    /// </summary>
    static IEnumerable<int> Ranks(IEnumerable<int> cards) => cards.Select(card => GetCardRankNumber(card));

    static IEnumerable<int> Ranks(IEnumerable<CardValue> cards) => cards.Select(card => card.RankNumber);
}
