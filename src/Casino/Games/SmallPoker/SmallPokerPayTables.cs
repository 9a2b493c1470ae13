namespace Casino.Games.SmallPoker;

public static class SmallPokerPayTables
{
    /// <summary>The rows of three-card hands from the straight flush down to the pair. Ace, king and queen have no row of their own.</summary>
    public static IReadOnlyList<PayRow> ThreeCards(params decimal[] payouts) => PayoutTables.Tables(
        [
            ("Straight flush", ThreeCardHandRank.STRAIGHT_FLUSH_RANK), ("Three of a kind", ThreeCardHandRank.THREE_OF_KIND_RANK),
            ("Straight", ThreeCardHandRank.STRAIGHT_RANK), ("Flush", ThreeCardHandRank.FLUSH_RANK), ("Pair", ThreeCardHandRank.ONE_PAIR_RANK),
        ],
        payouts)[0];
}
