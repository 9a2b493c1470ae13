using static Casino.Cards.CardHandRank;

namespace Casino.Cards;

/// <summary>
/// The strength of up to five cards as one number, so that the better hand has the greater one: above the hand value,
/// below it the rank numbers of the cards, which break ties as <see cref="CardHandComparer"/> does.
/// </summary>
static class HandStrength
{
    const int BitsOfCards = 20;
    const int FiveAces = 1000; // stands for a hand value too large to be packed

    public static int ValueOf(int strength) => strength >> BitsOfCards is var value && value == FiveAces ? FIVE_ACES_RANK : value;

    public static bool HaveSameValue(int strength0, int strength1) => strength0 >> BitsOfCards == strength1 >> BitsOfCards;

    /// <param name="ranks">Rank indices, lowest first.</param>
    /// <param name="isFlush">Whether these are five cards of one suit.</param>
    public static int Of(ReadOnlySpan<int> ranks, bool isFlush)
    {
        // Cards whose rank is held more often come first, then the higher ones: K K 5 5 A.
        Span<int> cards = stackalloc int[CardHand.HAND_LIMIT];
        for (int i = 0; i < ranks.Length; i++) cards[i] = ranks.Count(ranks[i]) << 4 | RankNumber(ranks[i]);
        SortDown(cards);

        int value = ValueOf(cards, StraightTop(ranks), isFlush);
        if (value == FLUSH_RANK)
        {
            // Of several decks a flush can hold a pair, which does not count.
            foreach (ref int card in cards) card &= 15;
            SortDown(cards);
            value += cards[0];
        }
        int strength = value;
        foreach (int card in cards) strength = strength << 4 | card & 15;
        return strength;
    }

    static int ValueOf(ReadOnlySpan<int> cards, int straight, bool isFlush)
    {
        int most = cards[0] >> 4, rank = cards[0] & 15;
        int second = most < cards.Length ? cards[most] >> 4 : 0;

        if (most == 5 && rank == CardRankNumber.Ace) return FiveAces;
        if (isFlush && straight == CardRankNumber.Ace) return ROYAL_FLUSH_RANK;
        if (isFlush && straight > 0) return STRAIGHT_FLUSH_RANK + straight;
        if (most >= 4) return FOUR_OF_KIND_RANK + rank;
        if (most == 3 && second == 2) return FULL_HOUSE_RANK + rank;
        if (isFlush) return FLUSH_RANK;
        if (straight > 0) return STRAIGHT_RANK + straight;
        if (most == 3) return THREE_OF_KIND_RANK + rank;
        if (most == 2) return (second == 2 ? TWO_PAIR_RANK : ONE_PAIR_RANK) + rank;
        return HIGH_CARD_RANK + rank;
    }

    /// <summary>The rank number of a straight's top card, 0 where there is no straight. The joker may follow the king, and counts nothing.</summary>
    /// <param name="ranks">Rank indices, lowest first.</param>
    public static int StraightTop(ReadOnlySpan<int> ranks)
    {
        if (ranks.Length != CardHand.HAND_LIMIT) return 0;
        for (int i = 2; i < ranks.Length; i++)
            if (ranks[i] != ranks[i - 1] + 1) return 0;
        if (ranks[0] == 0 && ranks[^1] == 12) return CardRankNumber.Ace;
        return ranks[0] == ranks[1] - 1 ? Math.Min(ranks[^1] + 1, CardRankNumber.King) : 0;
    }

    static int RankNumber(int rank) => CardUtils.GetCardRankNumber(rank * 4);

    static void SortDown(Span<int> cards)
    {
        cards.Sort();
        cards.Reverse();
    }
}
