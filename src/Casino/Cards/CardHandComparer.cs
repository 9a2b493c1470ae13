using static Casino.Cards.CardHandCompareResult;
using static Casino.Cards.CardHandRank;

namespace Casino.Cards;

/// <summary>
/// Decides which of two ranked hands wins: by value, then by the cards that the value leaves out. Hands on the
/// three-card and four-card scales follow the same rules.
/// </summary>
public static class CardHandComparer
{
    /// <summary>How <paramref name="rank0"/> does. Equal high cards, and equal values from 400 up, leave both hands sorted.</summary>
    public static CardHandCompareResult ComparePokerRank(CardHand rank0, CardHand rank1)
    {
        int category = CardUtils.GetBareHandRank(rank0);
        bool areRoyal = category is ROYAL_FLUSH_RANK or SUPER_ROYAL_FLUSH_RANK && category == CardUtils.GetBareHandRank(rank1);
        return areRoyal ? Draw : CompareResultByRankIndex(rank0, rank1);
    }

    /// <summary>The same on the four-card scale, which has no royal flush.</summary>
    public static CardHandCompareResult CompareCrazyFourPokerRank(CardHand rank0, CardHand rank1) => CompareResultByRankIndex(rank0, rank1);

    /// <summary>The winner; the first hand when they draw.</summary>
    public static CardHand GetHigherHand(CardHand rank0, CardHand rank1, out CardHandCompareResult result)
    {
        result = ComparePokerRank(rank0, rank1);
        return result == Lose ? rank1 : rank0;
    }

    /// <summary>Whether <see cref="ComparePokerRank"/> sorts two hands of this value.</summary>
    internal static bool SortsHandsOf(int value) =>
        ComparesAllCards(value) && CardUtils.GetBareRank(value) is not (ROYAL_FLUSH_RANK or SUPER_ROYAL_FLUSH_RANK);

    static bool ComparesAllCards(int value) => value is < ONE_PAIR_RANK or >= STRAIGHT_RANK;

    static CardHandCompareResult CompareResultByRankIndex(CardHand rank0, CardHand rank1)
    {
        int value = rank0.HandRank;
        if (value != rank1.HandRank) return value > rank1.HandRank ? Win : Lose;
        if (ComparesAllCards(value)) return CompareHighestCardSameRank(rank0, rank1);

        rank0 = WithoutRank(rank0, CardUtils.GetSubRank(value));
        rank1 = WithoutRank(rank1, CardUtils.GetSubRank(value));
        return CardUtils.GetBareRank(value) == TWO_PAIR_RANK
            ? ComparePokerRank(CardHandRanker.CalculateHandRank(rank0), CardHandRanker.CalculateHandRank(rank1))
            : CompareHandRankPair(rank0, rank1);
    }

    static CardHand WithoutRank(CardHand hand, int rankNumber) => new(hand.ListCard.Where(card => card.RankNumber != rankNumber));

    /// <summary>Card by card from the top, as far as the shorter hand reaches.</summary>
    static CardHandCompareResult CompareHighestCardSameRank(CardHand rank0, CardHand rank1) =>
        CompareFromTop(rank0, rank1, Math.Min(rank0.ListCard.Count, rank1.ListCard.Count));

    /// <summary>The kickers; one too many wins against none.</summary>
    static CardHandCompareResult CompareHandRankPair(CardHand rank0, CardHand rank1) =>
        CompareFromTop(rank0, rank1, Math.Max(rank0.ListCard.Count, rank1.ListCard.Count));

    static CardHandCompareResult CompareFromTop(CardHand rank0, CardHand rank1, int count)
    {
        CardHandRanker.SortHandRank(rank0, aceHigh: true);
        CardHandRanker.SortHandRank(rank1, aceHigh: true);
        for (int i = 1; i <= count; i++)
        {
            int difference = NumberFromTop(rank0, i) - NumberFromTop(rank1, i);
            if (difference != 0) return difference > 0 ? Win : Lose;
        }
        return Draw;
    }

    static int NumberFromTop(CardHand hand, int place) => place <= hand.ListCard.Count ? hand.ListCard[^place].RankNumber : 0;
}
