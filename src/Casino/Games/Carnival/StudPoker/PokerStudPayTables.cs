namespace Casino.Games.Carnival.StudPoker;

/// <summary>What the bets pay. Settlement, settings and payout panel read the same lists.</summary>
public static class PokerStudPayTables
{
    /// <summary>For the player's hand, when it beats a dealer who qualifies.</summary>
    public static IReadOnlyList<PayRow> Bet { get; } =
        [.. PayoutTables.FromRoyalFlushDown(100, 50, 20, 7, 5, 4, 3, 2), new("Pair or less", 1), new("Dealer wins", Odds.Lost)];

    public static PayRow PowerPlayWin { get; } = new("You beat a pair or more", 6);

    public static SettingSideBet PowerPlay { get; } = new("Power Play", PlayerPrefKey.CaribbeanStudPowerPlayOption, [PowerPlayWin]);

    /// <summary>What it costs to replace so many cards, in antes.</summary>
    public static IReadOnlyList<int> SwitchFee { get; } = [0, 1, 2, 3, 2, 1];
}
