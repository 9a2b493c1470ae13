using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>
/// What the player's cards pay. Settlement, settings and payout panel read the same lists. A side bet has a row for each
/// of its win types, and none for a loss.
/// </summary>
public static class FourCardPokerPayTables
{
    public static SettingSideBet AceUp { get; } = new("Ace Up", () => FourCardPokerAceUp + Utility.GetGameName(),
        PayoutTables.Tables([.. CrazyFourPokerHandRank.Rows, ("Pair of aces", 0)],
            [50, 40, 9, 6, 4, 2, 1],
            [50, 30, 7, 6, 5, 2, 1],
            [50, 40, 8, 6, 4, 2, 1],
            [50, 40, 8, 5, 4, 3, 1],
            [50, 40, 7, 5, 4, 3, 1]),
        () => FourCardPokerAceUpTable, firstPayTable: 4);

    public static SettingSideBet AceBaby { get; } = new("Ace Baby", () => FourCardPokerAceBaby + Utility.GetGameName(),
        PayoutTables.Tables(
            [
                ("Four aces", 0), ("Four of a kind", 0), ("Royal flush", 0), ("Straight flush", 0), ("Three aces", 0),
                ("Three of a kind", 0), ("Flush", 0), ("Straight", 0), ("Two pair", 0), ("Pair of aces", 0),
            ],
            [500, 100, 50, 30, 20, 10, 5, 4, 2, 1],
            [500, 100, 50, 40, 25, 10, 5, 3, 2, 1],
            [50, 50, 30, 30, 7, 7, 6, 5, 2, 1],
            [50, 50, 30, 30, 9, 9, 6, 4, 2, 1],
            [50, 50, 40, 40, 8, 8, 5, 4, 3, 1]),
        () => FourCardPokerAceBabyTable);

    public static SettingSideBet Prime { get; } = new("Prime", () => FourCardPokerPrime + Utility.GetGameName(),
        [[new("Five of a suit", 6), new("Four of a suit", 1)]]);

    /// <summary>The three bonuses on the Ante pay alike; each has rows of its own, to be lit.</summary>
    public static IReadOnlyList<PayRow> Bonus { get; } = AnteBonus();

    public static IReadOnlyList<PayRow> BadBeat { get; } = AnteBonus();

    public static IReadOnlyList<PayRow> Copy { get; } = AnteBonus();

    static IReadOnlyList<PayRow> AnteBonus() => PayoutTables.Tables([.. CrazyFourPokerHandRank.Rows], [25, 20, 2])[0];
}
