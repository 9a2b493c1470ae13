namespace Casino.Games.PokerTable.Omaha;

/// <summary>Finds the best hands of exactly two hole cards and exactly three cards of the board.</summary>
public static class OmahaPokerHandRanker
{
    const int HighestLowCard = 8;

    public static CardHand GetHand(IReadOnlyList<int> listHoleCard, IReadOnlyList<int> listComCard) =>
        CardHandRanker.FindHighestHandRankInListHandRank(Combinations(listHoleCard, listComCard).Select(CardHandRanker.CalculateHandRankFromListCardID));

    /// <summary>
    /// The best five different ranks from ace to eight, the lowest card first; null when there are none. Its value is
    /// the ranks as digits, the highest first: 54321 is the best.
    /// </summary>
    public static CardHand? GetLowHand(IReadOnlyList<int> listHoleCard, IReadOnlyList<int> listComCard) =>
        Combinations([.. listHoleCard.Where(IsLow)], [.. listComCard.Where(IsLow)])
            .Where(cards => cards.DistinctBy(LowRank).Count() == cards.Length)
            .Select(cards => new CardHand(cards.OrderBy(LowRank)) { HandRankLow = CalculateLowHandRank(cards) })
            .MinBy(hand => hand.HandRankLow);

    static int CalculateLowHandRank(IEnumerable<int> cards) => cards.Select(LowRank).OrderDescending().Aggregate((value, rank) => 10 * value + rank);

    static int LowRank(int card) => CardUtils.GetCardRankNumber(card, aceHigh: false);

    static bool IsLow(int card) => LowRank(card) <= HighestLowCard;

    static IEnumerable<int[]> Combinations(IReadOnlyList<int> hole, IReadOnlyList<int> board)
    {
        for (int a = 0; a < hole.Count; a++)
            for (int b = a + 1; b < hole.Count; b++)
                for (int c = 0; c < board.Count; c++)
                    for (int d = c + 1; d < board.Count; d++)
                        for (int e = d + 1; e < board.Count; e++)
                            yield return [hole[a], hole[b], board[c], board[d], board[e]];
    }
}
