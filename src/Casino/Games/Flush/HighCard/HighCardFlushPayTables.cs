/*
 * Defines the side bets as static lists: the winning rows of both flush bets carry the number of
 * cards they need, while All or Nothing rows are picked by position.
 */
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.Flush.HighCard;

/// <summary>The side bets of High Card Flush. Settlement, settings and payout panel read the same lists.</summary>
public static class HighCardFlushPayTables
{
    /// <summary>
    /// The two tables trade off: five cards pay 5 or 10, four cards 2 or 1.
    /// </summary>
    public static SettingSideBet Flush { get; } = new("Flush", () => HighCardFlushSettingFlushBet,
        PayoutTables.Tables([("7 cards", 7), ("6 cards", 6), ("5 cards", 5), ("4 cards", 4), ("Anything less", 0)], [300, 75, 5, 2, 0], [300, 100, 10, 1, 0]),
        () => HighCardFlushSettingFlushPayTable);

    public static SettingSideBet StraightFlush { get; } = new("Straight Flush", HighCardFlushSettingStraightFlushBet,
        [new("7 cards", 8000, 7), new("6 cards", 1000, 6), new("5 cards", 100, 5), new("4 cards", 60, 4), new("3 cards", 7, 3), new("Anything less", Odds.Lost)]);

    /// <summary>
    /// Shares its list with Flush Rush, so a change there shows here too.
    /// </summary>
    public static SettingSideBet AllOrNothing { get; } = new("All or Nothing", HighCardFlushSettingAllOrNothing, Rush.FlushRushPayTables.AllOrNothing);
}
