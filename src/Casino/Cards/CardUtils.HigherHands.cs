namespace Casino.Cards;

/// <summary>Which of the unseen cards would make a better hand of the player's known ones.</summary>
public static partial class CardUtils
{
    /// <summary>Always: one more card can lift any hand.</summary>
    public static bool CanHaveHigherRankThanStraight(IReadOnlyCollection<int> listCardID) => true;

    /// <summary>Whether four of the first seven cards share a suit.</summary>
    public static bool CanHaveHigherFlush(IReadOnlyCollection<int> listCardID) =>
        SuitsOf([.. listCardID.Take(HighCardFlushCardHand.HAND_LIMIT)]).Any(suit => suit.Count > 3);

    /// <summary>For each suit held four times or more its unseen cards; null where there is none.</summary>
    public static Dictionary<PokerHandType, List<int>>? GetListHigherFlush(IReadOnlyCollection<int> listCardID, IReadOnlyCollection<int> listCardLeft)
    {
        if (!CanHaveHigherFlush(listCardID)) return null;
        var flushes = new Dictionary<PokerHandType, List<int>>();
        Add(CardSuit.Clubs, PokerHandType.FlushClub);
        Add(CardSuit.Diamonds, PokerHandType.FlushDiamond);
        Add(CardSuit.Hearts, PokerHandType.FlushHeart);
        Add(CardSuit.Spades, PokerHandType.FlushSpade);
        return flushes;

        void Add(CardSuit suit, PokerHandType type)
        {
            if (CountSuit(listCardID, suit) > 3) flushes[type] = GetListHigherSuit(listCardLeft, suit);
        }
    }

    public static List<int> GetListHigherSuit(IEnumerable<int> listCardLeft, CardSuit suit) => GetListCardHaveSuit(listCardLeft, suit);

    /// <summary>
    /// The unseen cards that make a full house, by rank: those of the pairs and threes held, or, beside a single three, those
    /// that pair another card. Null where the cards hold a single pair.
    /// </summary>
    public static Dictionary<int, List<int>>? GetListHigherFullHouse(IReadOnlyCollection<int> listCardID, IReadOnlyCollection<int> listCardLeft)
    {
        var counts = FindCountRank(listCardID);
        var ranks = counts.Where(rank => rank.Value > 1).ToList();
        if (ranks is [{ Value: 2 }]) return null;
        if (ranks is [{ Value: 3 }]) ranks = [.. counts.Where(rank => rank.Value == 1)];
        return ranks.ToDictionary(rank => rank.Key, rank => GetListCardHaveRank(listCardLeft, rank.Key));
    }

    /// <summary>The unseen cards of the first rank held three times.</summary>
    public static List<int> GetListHigherFourOfKind(IReadOnlyCollection<int> listCardID, IReadOnlyCollection<int> listCardLeft)
    {
        int rank = FindCountRank(listCardID).FirstOrDefault(rank => rank.Value == 3).Key;
        return rank == 0 ? [] : GetListCardHaveRank(listCardLeft, rank);
    }
}
