using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.Flush.NineCard;

/// <summary>What so many cards of one suit in the chosen colour pay. Settlement, settings and payout panel read the same lists.</summary>
public static class NineCardFortuneFlushPayTables
{
    /// <summary>For ante and raise alike.</summary>
    public static IReadOnlyList<PayRow> Main { get; } = [new("4 or more", 1, 4), new("3 of a suit", Odds.Push, 3)];

    public static SettingSideBet First3 { get; } = new("First 3", NineCardBonusSettingFirst3, [new("3 of a suit", 5, 3), new("2 of a suit", 2, 2)]);

    public static SettingSideBet Player6 { get; } = new("Player's 6", NineCardBonusSettingPlayer6, [new("4 or more", 3, 4), new("3 of a suit", 2, 3)]);

    public static SettingSideBet NineCardBonus { get; } = new("9 Cards Bonus", NineCardBonusSettingBonus9,
        [new("9 of a suit", 5000, 9), new("8 of a suit", 1000, 8), new("7 of a suit", 100, 7), new("6 of a suit", 20, 6), new("5 of a suit", 10, 5)]);
}
