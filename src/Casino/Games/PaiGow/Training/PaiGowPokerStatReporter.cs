/*
 * Keeps the counters of train mode in a dictionary under their stored names, with the chips lost
 * beside them. The constructor starts them at zero or from the saved values, Report raises them in
 * memory, and only Save writes them out. The category table ties it together: it yields the
 * counter names, the category that a hand counts for and the order of the rows.
 */
using Casino.Stats.Pages;
using static Casino.Games.PaiGow.Training.PaiGowPokerHandType;

namespace Casino.Games.PaiGow.Training;

/// <summary>How well hands were set in train mode. The names of its counters are stored and never change.</summary>
public sealed class PaiGowPokerStatReporter
{
    const string ReporterName = "All", Hands = "_totalHand", Fouls = "_totalFoulHand", ChipsLost = "_chipLostWrongPlay";

    /// <summary>
    /// Each hand type must stand in one of these categories, because Report takes the first that
    /// contains it and throws if there is none. Five aces count as four of a kind, and a royal
    /// flush as a straight flush. The strings are storage keys, so their spelling matters as it
    /// stands.
    /// </summary>
    static readonly (string Name, string Total, string Correct, PaiGowPokerHandType[] Types)[] _categories =
    [
        ("No pair", "_totalNoPair", "_noPairCorrect", [NoPair]),
        ("Pair", "_totalPair", "_pairCorrect", [Pair]),
        ("Two Pair", "_totalTwoPair", "_twoPairCorrect", [TwoPair]),
        ("Three Pair", "_totalThreePair", "_threePairCorrect", [ThreePair]),
        ("Three of Kind", "_totalThreeOfKind", "_threeOfKindCorrect", [ThreeOfKind]),
        ("2x Three of Kind", "_totalDoubleThreeOfKind", "_doubleThreeOfKindCorrect", [DoubleThreeOfKind]),
        ("Straight", "_totalStraight", "_straightCorrect", [Straight]),
        ("Flush", "_totalFlush", "_flushCorrect", [PaiGowPokerHandType.Flush]),
        ("Full House", "_totalFullHouse", "_fullHouseCorrect", [FulHouse]),
        ("Four of Kind", "_totalFourKind", "_fourKindCorrent", [FourOfKind, FiveAce]),
        ("Straight Flush", "_totalStraightFlush", "_straightFlushCorrect", [StraightFlush, RoyalFlush]),
    ];

    /// <summary>
    /// Holds 24 counters, two general ones and two for each category. All keys exist from the
    /// start, so they can be read and raised without a check.
    /// </summary>
    readonly Dictionary<string, long> _counts;
    decimal _chipLostWrongPlay;

    /// <param name="willInit">It goes on from what is stored.</param>
    public PaiGowPokerStatReporter(bool willInit)
    {
        string[] counters = [Hands, Fouls, .. _categories.SelectMany(category => new[] { category.Total, category.Correct })];
        _counts = counters.ToDictionary(counter => counter, counter => willInit ? MyPlayerDataSaver.GetLongCount(ReporterName + counter) : 0);
        // A negative stored amount is taken as zero.
        if (willInit) _chipLostWrongPlay = Math.Max(0, MyPlayerDataSaver.GetDecimal(ReporterName + ChipsLost, 0));
    }

    public long TotalHand => _counts[Hands];

    /// <summary>
    /// Built anew on each read. A category's share is measured against all hands, but its accuracy
    /// against its own total: with 10 hands, 3 of them pairs and 2 of those set right, the pair
    /// rows get 3 of 10 and 2 of 3. That total is 0 until such a hand has come.
    /// </summary>
    public IReadOnlyList<StatRow> Rows =>
    [
        new StatRow.Amount("Hands played: ", TotalHand),
        new StatRow.Counted("Accuracy: ", _categories.Sum(category => _counts[category.Correct]), TotalHand),
        .. _categories.SelectMany(category => new StatRow.Counted[]
        {
            new($"{category.Name} hands: ", _counts[category.Total], TotalHand),
            new($"{category.Name} accuracy: ", _counts[category.Correct], _counts[category.Total]),
        }),
        new StatRow.Counted("Foul hands: ", _counts[Fouls], TotalHand),
        new StatRow.Amount("Chips lost by wrong play: ", _chipLostWrongPlay, IsMoney: true, IsGold: true),
    ];

    /// <summary>
    /// Each call raises the hand count and exactly one category total, so the two stay in step.
    /// </summary>
    public void Report(PaiGowPokerHandType type, bool isCorrect, bool isFoul, decimal chipsLost)
    {
        var category = _categories.First(category => category.Types.Contains(type));
        _counts[Hands]++;
        _counts[category.Total]++;
        if (isCorrect) _counts[category.Correct]++;
        if (isFoul) _counts[Fouls]++;
        _chipLostWrongPlay += chipsLost;
    }

    /// <summary>
    /// The keys are the same for each instance, so saving a record that began at zero would
    /// overwrite the stored totals.
    /// </summary>
    public void Save()
    {
        foreach (var (counter, count) in _counts) MyPlayerDataSaver.SetLong(ReporterName + counter, count);
        MyPlayerDataSaver.SetDecimal(ReporterName + ChipsLost, _chipLostWrongPlay);
        MyPlayerDataSaver.Save();
    }
}
