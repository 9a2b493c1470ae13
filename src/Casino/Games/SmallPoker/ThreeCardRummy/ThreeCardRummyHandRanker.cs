namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>Counts the points of three cards: those that lie in no meld. Fewer are better.</summary>
public static class ThreeCardRummyHandRanker
{
    /// <summary>From 0 to 30. A hand has one meld at most, and a pair goes before a run of two.</summary>
    public static int CalculateHandRank(CardHand originHand)
    {
        var cards = originHand.ListCard;
        if (cards.GroupBy(card => card.Rank).FirstOrDefault(alike => alike.Count() > 1) is { } pairOrSet) return cards.Except(pairOrSet).Sum(GetPointOfCard);
        if (CardUtils.FindListStraight(originHand.GetListCardID(), requireSameSuit: true) is not [var run, ..]) return cards.Sum(GetPointOfCard);
        // In a run of three the ace is only low: queen, king and ace are a run of two and an ace.
        if (cards.Select(card => card.RankNumber).Order().ToArray() is [CardRankNumber.Queen, CardRankNumber.King, CardRankNumber.Ace] && run.Count == cards.Count) return 1;
        return cards.Where(card => !run.Contains(card.ID)).Sum(GetPointOfCard);
    }

    /// <summary>An ace is 1; tens and faces are 10.</summary>
    public static int GetPointOfCard(CardValue card) => CardUtils.GetCardRankValue(card.ID);
}
