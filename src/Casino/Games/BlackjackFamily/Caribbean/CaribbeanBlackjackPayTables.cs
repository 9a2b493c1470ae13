namespace Casino.Games.BlackjackFamily.Caribbean;

public static class CaribbeanBlackjackPayTables
{
    public static PayRow Natural { get; } = new("Blackjack", Odds.To(6, 5));

    /// <summary>The dealer's up card and the player's first four cards.</summary>
    public static IReadOnlyList<PayRow> PokerBet { get; } =
    [
        .. PayoutTables.FromRoyalFlushDown(250, 150, 50, 25, 7, 4, 3, 2),
        new("Pair of 10 to Ace", 1, 110),
        new("Pair of 2 to 9", Odds.Push, 101),
        new("No pair", Odds.Lost),
    ];
}
