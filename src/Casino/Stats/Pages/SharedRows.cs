using Casino.Stats.StatReporter;
using static Casino.Cards.PokerHandType;
using static Casino.Stats.Pages.StatRow;

namespace Casino.Stats.Pages;

/// <summary>Rows that read alike in the collection and in the single-game editions.</summary>
static class SharedRows
{
    /// <summary>The hands that were played to their end.</summary>
    public static int Unfolded(BaseStatReporter record) => record.GetRound() - record.GetFold();

    public static IEnumerable<StatRow> Counts(int total, params (string Caption, int Count)[] rows) =>
        rows.Select(row => new Counted(row.Caption, row.Count, total));

    public static IEnumerable<StatRow> Flushes(StatReportHighCardFlush record, int total) =>
        from length in (int[])[7, 6, 5, 4, 3]
        select new Counted(length == 3 ? "3 or less" : $"{length} card flush", record.GetFlushCount(length), total);

    /// <summary>From the royal flush down to one pair.</summary>
    public static IEnumerable<StatRow> HandRanks(BaseStatReporterHandRanks record, int pairs, int total) =>
        from row in ((PokerHandType Type, int Count)[])
        [
            (RoyalFlush, record.GetRoyalFlushCount()), (StraightFlush, record.GetStraightFlushCount()), (FourOfKind, record.GetFourOfKindCount()),
            (FullHouse, record.GetFullHouseCount()), (Flush, record.GetFlushCount()), (Straight, record.GetStraightCount()),
            (ThreeOfKind, record.GetThreeOfKindCount()), (TwoPair, record.GetTwoPairCount()), (OnePair, pairs),
        ]
        select new Counted(Utility.GetHandTypeString(row.Type, record.ReporterType), row.Count, total);

    public static IEnumerable<StatRow> FortuneHands(StatReportPaiGowPoker record) => Counts(record.GetRound(),
        ("Natural 7 cards SF", record.GetNaturalSFCount()), ("Royal Flush RM", record.GetRoyalFlushRMCount()),
        ("Wild 7 cards SF", record.GetWildSFCount()), ("5 Aces", record.GetFiveAcesCount()), ("Royal Flush: ", record.GetRoyalFlushCount()));

    public static IEnumerable<StatRow> FiveCardBonus(StatReportCrissCross record, string biggestWin) =>
    [
        new Heading("5 Card Bonus"),
        new Amount("Hands: ", record.GetRound5Card()),
        .. Counts(record.GetRound5Card(), ("Wins: ", record.GetWin5Card()), ("Losses: ", record.GetLose5Card())),
        BiggestWin(biggestWin, record.GetBiggestWin5Card()),
    ];

    public static StatRow BiggestWin(string caption, decimal amount) => new Amount(caption, amount, IsMoney: true, IsGold: true);
}
