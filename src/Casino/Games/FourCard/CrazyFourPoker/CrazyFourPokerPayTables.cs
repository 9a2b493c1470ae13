using static Casino.Games.FourCard.CrazyFourPokerHandRank;

namespace Casino.Games.FourCard.CrazyFourPoker;

/// <summary>What the player's best four cards pay. Settlement, settings and payout panel read the same lists.</summary>
public static class CrazyFourPokerPayTables
{
    /// <summary>In the order of <see cref="CrazyFourPokerSuperBonusWinType"/>, down to the straight.</summary>
    public static IReadOnlyList<PayRow> SuperBonus { get; } =
        PayoutTables.Tables([("Four aces", FOUR_OF_KIND + CardRankNumber.Ace), .. Rows], [200, 30, 15, 2, 1.5m, 1])[0];

    public static SettingSideBet QueenUp { get; } = new("Queen Up", () => PlayerPrefKey.CrazyFourPokerQueenUpOption,
        PayoutTables.Tables([.. Rows, ("Queens or better", ONE_PAIR_RANK + CardRankNumber.Queen), ("Anything less", HIGH_CARD_RANK)],
            [50, 30, 9, 4, 3, 2, 1, 0],
            [50, 40, 8, 4, 3, 2, 1, 0],
            [50, 30, 8, 4, 3, 2, 1, 0],
            [50, 40, 7, 4, 3, 2, 1, 0]),
        () => PlayerPrefKey.QueenUpSideBetOption + Utility.GetGameName(), firstPayTable: 2);
}
