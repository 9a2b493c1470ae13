namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>What the side bets pay. Settlement and payout panel read the same lists.</summary>
public static class VelmaroPayTables
{
    /// <summary>By the two hole cards, in the order of <see cref="PokerLVBonusBetWinType"/>.</summary>
    public static IReadOnlyList<PayRow> Bonus { get; } =
    [
        new("A-A against A-A", 1000),
        new("A-A", 30),
        new("A-K suited", 25),
        new("A-Q, A-J suited", 20),
        new("A-K unsuited", 15),
        new("K-K, Q-Q, J-J", 10),
        new("A-Q, A-J unsuited", 5),
        new("2-2 to 10-10", 3),
    ];

    /// <summary>By the best five of seven; the first row whose least value the hand reaches.</summary>
    public static IReadOnlyList<PayRow> C5 { get; } =
    [
        new("Royal flush", 100, 900),
        new("Straight flush", 60, 801),
        new("Four of a kind", 40, 701),
        new("Full house", 8, 601),
        new("Flush", 6, 501),
        new("Straight", 4, 401),
        new("Three of a kind", 2, 301),
        new("Two pair or less", 0),
    ];

    public static PayRow C5RowOf(CardHand hand) => C5.RowOf(hand);
}
