namespace Casino.Games.SmallPoker.ThreeCardRummy;

/// <summary>What the bets pay. Settlement, settings and payout panel read the same lists.</summary>
public static class ThreeCardRummyPayTables
{
    /// <summary>For a hand that has beaten a qualified dealer.</summary>
    public static IReadOnlyList<PayRow> Raise { get; } = [new("0 points", 4), new("1 to 5 points", 2), new("6 points or more", 1)];

    public static SettingSideBet PairPlus { get; } = new("Pair Plus", PlayerPrefKey.ThreeCardRummyPairPlusOption,
        [.. PayoutTables.ThreeCardsFromStraightFlushDown(40, 30, 6, 3, 1), new("Anything less", Odds.Lost)]);

    /// <summary>In the order of <see cref="ThreeCardRummyBonusBetWinType"/>.</summary>
    public static SettingSideBet Bonus { get; } = new("Bonus", PlayerPrefKey.ThreeCardRummyBonusOption,
    [
        new("Suited A-2-3", 100),
        new("0 points", 25),
        new("1 to 6 points", 2),
        new("7 to 10 points", 1),
        new("11 to 12 points", 4),
        new("13 to 30 points", Odds.Lost),
    ]);

    public static PayRow RaiseRow(int points) => Raise[points switch { 0 => 0, <= 5 => 1, _ => 2 }];

    public static PayRow BonusRow(ThreeCardRummyBonusBetWinType winType) =>
        winType == ThreeCardRummyBonusBetWinType.Lose ? Bonus.PayTable[^1] : Bonus.PayTable[(int)winType];
}
