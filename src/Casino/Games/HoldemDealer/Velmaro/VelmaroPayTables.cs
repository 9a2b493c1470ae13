namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The side bets and what they pay. Settlement, settings and payout panel read the same lists.</summary>
public static class VelmaroPayTables
{
    /// <summary>By the two hole cards, in the order of <see cref="PokerLVBonusBetWinType"/>.</summary>
    public static SettingSideBet Bonus { get; } = new("Bonus", PlayerPrefKey.VlBonusBetOption,
    [
        new("A-A against A-A", 1000),
        new("A-A", 30),
        new("A-K suited", 25),
        new("A-Q, A-J suited", 20),
        new("A-K unsuited", 15),
        new("K-K, Q-Q, J-J", 10),
        new("A-Q, A-J unsuited", 5),
        new("2-2 to 10-10", 3),
        new("Anything less", Odds.Lost),
    ]);

    /// <summary>By the best five of seven.</summary>
    public static SettingSideBet C5 { get; } = new("C5", PlayerPrefKey.VlC5BetOption,
    [
        new("Royal flush", 100, CardHandRank.ROYAL_FLUSH_RANK),
        new("Straight flush", 60, CardHandRank.STRAIGHT_FLUSH_RANK),
        new("Four of a kind", 40, CardHandRank.FOUR_OF_KIND_RANK),
        new("Full house", 8, CardHandRank.FULL_HOUSE_RANK),
        new("Flush", 6, CardHandRank.FLUSH_RANK),
        new("Straight", 4, CardHandRank.STRAIGHT_RANK),
        new("Three of a kind", 2, CardHandRank.THREE_OF_KIND_RANK),
        new("Two pair or less", Odds.Lost),
    ]);
}
