namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The side bets and what they pay. Settlement, settings and payout panel read the same lists.</summary>
public static class VelmaroPayTables
{
    /// <summary>By the two hole cards.</summary>
    public static SettingSideBet Bonus { get; } = new("Bonus", PlayerPrefKey.VlBonusBetOption, HoleCardBonus.PayTable);

    /// <summary>By the best five of seven.</summary>
    public static SettingSideBet C5 { get; } = new("C5", PlayerPrefKey.VlC5BetOption,
        [.. PayoutTables.FromRoyalFlushDown(100, 60, 40, 8, 6, 4, 2), new("Two pair or less", Odds.Lost)]);
}
