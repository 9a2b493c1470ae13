namespace Casino.Games.PaiGow.HouseWays;

/// <summary>The joker completes a straight, a flush or a straight flush; otherwise it is an ace.</summary>
public static class Joker
{
    public const int Id = CardValue.JOKER_ID;

    /// <summary>Ranks up to seven cards with the joker at its best. In the hand it stands as the card that it plays as.</summary>
    public static CardHand Rank(IReadOnlyList<int> cards) => CardHandRanker.CalculateHandRankFromListCardID(TransformJoker(cards));

    /// <summary>The cards with the joker, if they hold it, replaced by the card it plays as, which comes last.</summary>
    public static IReadOnlyList<int> TransformJoker(IReadOnlyList<int> cards)
    {
        if (!cards.Contains(Id)) return cards;
        int[] naturals = [.. cards.Where(card => card != Id)];
        // The identifiers of the aces are 0 to 3; beside all four the joker is a second ace of spades.
        int playsAs = Enumerable.Range(0, 4).FirstOrDefault(ace => !naturals.Contains(ace));
        var best = With(playsAs);
        var suit = CardUtils.GetCardSuit(CardUtils.FindListHighestFlush(naturals)[0]);
        for (int rank = CardRankNumber.Ace; rank >= CardRankNumber.Two && cards.Count >= CardHand.HAND_LIMIT; rank--)
        {
            int card = CardUtils.GetCardIdFromName(new CardName(rank, suit));
            if (naturals.Contains(card)) continue;
            var hand = With(card);
            if (IsStraightOrFlush(hand) && CardHandComparer.ComparePokerRank(hand, best) == CardHandCompareResult.Win) (playsAs, best) = (card, hand);
        }

        return [.. naturals, playsAs];

        CardHand With(int card) => CardHandRanker.CalculateHandRankFromListCardID([.. naturals, card]);
    }

    /// <summary>Those of some cards that make the best hand among them what it is: the pair, all five of a straight …</summary>
    public static IReadOnlyList<int> CardsThatMake(CardHand hand, IReadOnlyList<int> cards)
    {
        var making = CardHandRanker.GetHighestCards(hand.GetListCardID(), hand);
        List<int> naturals = [.. cards.Where(making.Remove)];
        return making.Count == 0 ? naturals : [.. naturals, Id];
    }

    /// <summary>A card's rank number where the joker completes nothing.</summary>
    public static int RankAsAce(int card) => CardUtils.GetCardRankNumber(card, aceHigh: true, convertJoker: true);

    public static bool IsStraightOrFlush(CardHand hand) => CardHandRanker.FindHandTypeFromHand(hand)
        is PokerHandType.Straight or PokerHandType.Flush or PokerHandType.StraightFlush or PokerHandType.RoyalFlush;
}
