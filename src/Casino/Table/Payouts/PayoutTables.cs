namespace Casino.Table.Payouts;

/// <summary>The pay tables of the two side bets that several tables share; the player chooses among them.</summary>
public static class PayoutTables
{
    /// <summary>The best hand of six cards.</summary>
    public static IReadOnlyList<IReadOnlyList<PayRow>> SixCard { get; } = Tables(
        [
            ("Super royal flush", 1900), ("Royal flush", 900), ("Straight flush", 800), ("Four of a kind", 700),
            ("Full house", 600), ("Flush", 500), ("Straight", 400), ("Three of a kind", 300), ("Two pair or less", 0),
        ],
        [10000, 1000, 200, 100, 20, 15, 10, 7, 0],
        [10000, 2000, 200, 50, 25, 15, 10, 5, 0],
        [20000, 1000, 200, 50, 25, 15, 10, 5, 0],
        [10000, 1000, 200, 50, 25, 20, 10, 5, 0]);

    /// <summary>The player's three cards.</summary>
    public static IReadOnlyList<IReadOnlyList<PayRow>> ThreeCard { get; } = Tables(
        [
            ("Mini royal", 900), ("Straight flush", 800), ("Three of a kind", 700), ("Straight", 500), ("Flush", 400),
            ("Pair", 100), ("High card", 0),
        ],
        [80, 40, 25, 6, 3, 1, 0],
        [50, 40, 30, 6, 3, 1, 0],
        [50, 40, 25, 5, 4, 1, 0],
        [200, 40, 30, 6, 3, 1, 0],
        [100, 50, 30, 6, 3, 1, 0]);

    /// <summary>The rows of five-card hands, as far down as there are payouts for them; two pair is the last.</summary>
    public static IReadOnlyList<PayRow> FromRoyalFlushDown(params decimal[] payouts) => Tables(
        [
            ("Royal flush", 900), ("Straight flush", 800), ("Four of a kind", 700), ("Full house", 600), ("Flush", 500),
            ("Straight", 400), ("Three of a kind", 300), ("Two pair", 200),
        ],
        payouts)[0];

    /// <summary>The rows of three-card hands, as far down as there are payouts for them. A mini royal counts as a straight flush.</summary>
    public static IReadOnlyList<PayRow> ThreeCardsFromStraightFlushDown(params decimal[] payouts) =>
        Tables([("Straight flush", 800), ("Three of a kind", 700), ("Straight", 500), ("Flush", 400), ("Pair", 100)], payouts)[0];

    /// <summary>The row that a hand is settled by: the first whose least value it reaches.</summary>
    public static PayRow RowOf(this IReadOnlyList<PayRow> table, CardHand hand) => table.First(row => hand.HandRank >= row.LeastHandRank);

    /// <summary>Pay tables for the same hands: one list of what they pay to 1 for each, 0 where the bet is lost.</summary>
    public static IReadOnlyList<IReadOnlyList<PayRow>> Tables((string Name, int LeastHandRank)[] hands, params decimal[][] payouts) =>
        [.. payouts.Select(column => hands.Zip(column, (hand, payout) => new PayRow(hand.Name, payout, hand.LeastHandRank)).ToArray())];
}
