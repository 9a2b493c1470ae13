namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The side bets and what they pay. Settlement, settings and payout panel read the same lists.</summary>
public static class VelmaroPayTables
{
    /// <summary>By the two hole cards.</summary>
    public static SettingSideBet Bonus { get; } = new("Bonus", PlayerPrefKey.VlBonusBetOption, HoleCardBonus.PayTable);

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
