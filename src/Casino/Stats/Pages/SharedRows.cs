/*
 * Builds groups of rows from the records for both CollectionPages and SingleGamePages, which pass
 * in captions where their wording differs. Nearly all go through Counts, which sets a list of
 * counts against one total; the methods differ mainly in what that total is. Shares uses the sum
 * of the rows themselves, so counts of 30, 50 and 20 are shown out of 100.
 */
using Casino.Stats.StatReporter;
using static Casino.Cards.PokerHandType;
using static Casino.Stats.Pages.StatRow;

namespace Casino.Stats.Pages;

/// <summary>Rows that read alike in the collection and in the single-game editions.</summary>
static class SharedRows
{
    /// <summary>The hands that were played to their end.</summary>
    public static int Unfolded(BaseStatReporter record) => Math.Max(0, record.GetRound() - record.GetFold());

    /// <summary>
    /// Zero counts keep their row. The total is passed on as it is; Counted.Whole raises it where a
    /// count is larger.
    /// </summary>
    public static IEnumerable<StatRow> Counts(int total, params (string Caption, int Count)[] rows) =>
        rows.Select(row => new Counted(row.Caption, row.Count, total));

    /// <summary>Rows of which every hand that was looked at is in exactly one: together they are the whole.</summary>
    public static IEnumerable<StatRow> Shares(params (string Caption, int Count)[] rows) => Counts(rows.Sum(row => row.Count), rows);

    /// <summary>
    /// Length 3 is the key under which the record is asked for all the shorter flushes, hence its
    /// different caption.
    /// </summary>
    public static IEnumerable<StatRow> Flushes(StatReportHighCardFlush record) => Shares(
    [
        .. from length in (int[])[7, 6, 5, 4, 3]
           select (length == 3 ? "3 or less" : $"{length} card flush", record.GetFlushCount(length)),
    ]);

    /// <summary>From the royal flush down to the high card, folded hands included.</summary>
    public static IEnumerable<StatRow> AllHandRanks(StatReporterPokerTable record) =>
        Shares([.. HandRanks(record, record.GetOnePairCount()), ("High Card", record.GetHighCardCount())]);

    /// <summary>From the royal flush down to jacks or better.</summary>
    public static IEnumerable<StatRow> PayingHands(StatReporterVideoPoker record) =>
        Counts(record.GetRound(), [.. HandRanks(record, record.GetJacksOrBetterCount())]);

    /// <summary>
    /// The caller supplies the pairs, because AllHandRanks counts every single pair and PayingHands
    /// only jacks or better. The order here is the order on the page, strongest first, and the
    /// captions can depend on the game.
    /// </summary>
    static IEnumerable<(string Caption, int Count)> HandRanks(BaseStatReporterHandRanks record, int pairs) =>
        from row in ((PokerHandType Type, int Count)[])
        [
            (RoyalFlush, record.GetRoyalFlushCount()), (StraightFlush, record.GetStraightFlushCount()), (FourOfKind, record.GetFourOfKindCount()),
            (FullHouse, record.GetFullHouseCount()), (Flush, record.GetFlushCount()), (Straight, record.GetStraightCount()),
            (ThreeOfKind, record.GetThreeOfKindCount()), (TwoPair, record.GetTwoPairCount()), (OnePair, pairs),
        ]
        select (Utility.GetHandTypeString(row.Type, record.ReporterType), row.Count);

    /// <summary>
    /// Folded hands and those counted as flush rush are both taken out of the total: 100 rounds
    /// with 30 folds and 5 flush rushes leave 65. Max keeps it from going below zero.
    /// </summary>
    public static IEnumerable<StatRow> StudRoyalFlushes(StatReportMisStud record, string caption) =>
        Counts(Math.Max(0, Unfolded(record) - record.GetFlushRushCount()), (caption, record.GetRoyalFlushCount()));

    public static IEnumerable<StatRow> FortuneHands(StatReportPaiGowPoker record) => Counts(record.GetFortuneBetCount(),
        ("Natural 7 cards SF", record.GetNaturalSFCount()), ("Royal Flush RM", record.GetRoyalFlushRMCount()),
        ("Wild 7 cards SF", record.GetWildSFCount()), ("5 Aces", record.GetFiveAcesCount()), ("Royal Flush: ", record.GetRoyalFlushCount()));

    /// <summary>
    /// The side bet has its own rounds, wins and losses, so its percentages do not refer to the
    /// hands of the main game.
    /// </summary>
    public static IEnumerable<StatRow> FiveCardBonus(StatReportCrissCross record, string biggestWin) =>
    [
        new Heading("5 Card Bonus"),
        new Amount("Hands: ", record.GetRound5Card()),
        .. Counts(record.GetRound5Card(), ("Wins: ", record.GetWin5Card()), ("Losses: ", record.GetLose5Card())),
        BiggestWin(biggestWin, record.GetBiggestWin5Card()),
    ];

    /// <summary>
    /// IsGold makes StatRowList colour the row.
    /// </summary>
    public static StatRow BiggestWin(string caption, decimal amount) => new Amount(caption, amount, IsMoney: true, IsGold: true);
}
