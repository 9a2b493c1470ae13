namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>What Jacks or Better pays for each credit, the stake included. Settlement and the payout panels read the same lists.</summary>
public static class VideoPokerPayTables
{
    public const int MostCredits = 5;

    static readonly PayRow[] _belowRoyalFlush =
    [
        new("Straight Flush", Odds.For(50), CardHandRank.STRAIGHT_FLUSH_RANK),
        new("Four of a Kind", Odds.For(25), CardHandRank.FOUR_OF_KIND_RANK),
        new("Full House", Odds.For(9), CardHandRank.FULL_HOUSE_RANK),
        new("Flush", Odds.For(6), CardHandRank.FLUSH_RANK),
        new("Straight", Odds.For(4), CardHandRank.STRAIGHT_RANK),
        new("Three of a Kind", Odds.For(3), CardHandRank.THREE_OF_KIND_RANK),
        new("Two Pair", Odds.For(2), CardHandRank.TWO_PAIR_RANK),
        new("Jacks or Better", Odds.For(1), CardHandRank.ONE_PAIR_RANK + CardRankNumber.Jack),
    ];

    /// <summary>The paying hands when so many credits are bet on each, the best first.</summary>
    public static IReadOnlyList<PayRow> For(int credits) =>
        [new("Royal Flush", Odds.For(credits == MostCredits ? 800 : 250), CardHandRank.ROYAL_FLUSH_RANK), .. _belowRoyalFlush];
}
