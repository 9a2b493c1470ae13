namespace Casino.Table.ExtraCard;

/// <summary>Which hands above a straight one more card could make.</summary>
public static class ExtraCardSearch
{
    /// <summary>The unseen cards that would do it, by the hand they make; a list may be empty.</summary>
    public static OrderedDictionary<PokerHandType, List<int>> GetHaveHigherRankThanStraight(IReadOnlyCollection<int> listCardID, IReadOnlyCollection<int> listCardLeft)
    {
        var candidates = new OrderedDictionary<PokerHandType, List<int>>(CardUtils.GetListHigherFlush(listCardID, listCardLeft) ?? []);
        if (CardUtils.GetListHigherFullHouse(listCardID, listCardLeft) is { } byRank)
            candidates[PokerHandType.FullHouse] = [.. byRank.Values.SelectMany(cards => cards)];
        candidates[PokerHandType.FourOfKind] = CardUtils.GetListHigherFourOfKind(listCardID, listCardLeft);
        return candidates;
    }
}
