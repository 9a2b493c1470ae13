using static Casino.Games.FourCard.CrazyFourPokerHandRank;

namespace Casino.Games.FourCard;

/// <summary>
/// Gives four cards their value on the scale of <see cref="CrazyFourPokerHandRank"/>, and finds the best four of five or
/// six. Between equal values <see cref="CardHandComparer.CompareCrazyFourPokerRank"/> decides.
/// </summary>
public static class CrazyFourPokerHandRanker
{
    // Of hands that tie the first is kept, so these orders decide which cards are lit.
    static readonly int[][] _fourOfFive = [[0, 1, 2, 3], [1, 2, 3, 4], [0, 1, 2, 4], [0, 1, 3, 4], [0, 3, 2, 4]];
    static readonly int[][] _fiveOfSix = [[0, 1, 2, 3, 4], [1, 2, 3, 4, 5], [0, 1, 2, 3, 5], [0, 1, 2, 4, 5], [0, 1, 3, 4, 5], [0, 2, 3, 4, 5]];

    /// <summary>Writes the value into a hand of four cards.</summary>
    public static CardHand CalculateHandRank4Card(CardHand hand)
    {
        int[] ranks = [.. hand.ListCard.Select(card => card.RankNumber).Order()];
        var alike = ranks.CountBy(rank => rank).MaxBy(group => (group.Value, group.Key));
        bool isFlush = CardUtils.IsSameSuit(hand.GetListCardID());
        int? straightTop = ranks is [2, 3, 4, CardRankNumber.Ace] ? 4 : ranks[3] - ranks[0] == 3 ? ranks[3] : null;
        hand.HandRank = alike.Value switch
        {
            4 => FOUR_OF_KIND + alike.Key,
            3 => THREE_OF_KIND_RANK + alike.Key,
            2 => (ranks.Distinct().Count() == 2 ? TWO_PAIR_RANK : ONE_PAIR_RANK) + alike.Key,
            _ when straightTop is { } top => (isFlush ? STRAIGHT_FLUSH_RANK : STRAIGHT_RANK) + top,
            _ => (isFlush ? FLUSH_RANK : HIGH_CARD_RANK) + ranks[3],
        };
        return hand;
    }

    /// <summary>The best four of five cards.</summary>
    public static CardHand CalculateHand5Card(IReadOnlyList<int> listCardID) =>
        GetHigherHandFromListHand(_fourOfFive.Select(places => CalculateHandRank4Card(new CardHand(places.Select(place => listCardID[place])))));

    /// <summary>The best four of six cards.</summary>
    public static CardHand CalculateHand6Card(IReadOnlyList<int> listCardID) =>
        GetHigherHandFromListHand(_fiveOfSix.Select(places => CalculateHand5Card([.. places.Select(place => listCardID[place])])));

    /// <summary>The best of some ranked hands, the first among equals.</summary>
    public static CardHand GetHigherHandFromListHand(IEnumerable<CardHand> hands) =>
        hands.Aggregate((best, next) => CardHandComparer.CompareCrazyFourPokerRank(best, next) == CardHandCompareResult.Lose ? next : best);
}
