/*
 * Books each graded hand of train mode in two records, one for the session and one for all time.
 * Report derives the hand's type, its correctness and whether it is foul from the house way's
 * grading, and passes the same facts to both. Only the all-time record is then saved, after every
 * hand; the session's lives no longer than this object.
 */
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Training;

/// <summary>The two records of train mode: this visit to the table, and all time.</summary>
public sealed class PaiGowPokerStatsController
{
    public PaiGowPokerStatReporter CurrentSession { get; } = new(willInit: false);

    public PaiGowPokerStatReporter AllTime { get; } = new(willInit: true);

    /// <param name="graded">What the house way makes of the player's own setting.</param>
    public void Report(HouseWaySetting graded, decimal chipsLost)
    {
        // An empty move list means that the house way would change nothing, which counts as
        // correct play.
        foreach (var record in new[] { CurrentSession, AllTime })
            record.Report(TypeOf(graded), isCorrect: graded.ListMove.Count == 0, isFoul: !graded.Given.IsQualified, chipsLost);
        AllTime.Save();
    }

    /// <summary>
    /// The pair count settles what the hand type leaves open. K K K 5 5 5 2 ranks as a full house
    /// but has no pair, so it becomes DoubleThreeOfKind, while K K K 5 5 9 2 has one and stays
    /// FulHouse. Two pairs and three are likewise told apart only by the count. The joker counts as
    /// an ace here, and the stronger types come first, so a flush that holds a pair is a flush.
    /// </summary>
    static PaiGowPokerHandType TypeOf(HouseWaySetting graded) =>
        (CardHandRanker.FindHandTypeFromHand(graded.Highest7CardHand), new Ranks(graded.Given.Cards.Select(Joker.RankAsAce)).Pairs.Count) switch
        {
            (PokerHandType.FiveAce, _) => PaiGowPokerHandType.FiveAce,
            (PokerHandType.RoyalFlush, _) => PaiGowPokerHandType.RoyalFlush,
            (PokerHandType.StraightFlush, _) => PaiGowPokerHandType.StraightFlush,
            (PokerHandType.FourOfKind, _) => PaiGowPokerHandType.FourOfKind,
            (PokerHandType.FullHouse, 0) => PaiGowPokerHandType.DoubleThreeOfKind,
            (PokerHandType.FullHouse, _) => PaiGowPokerHandType.FulHouse,
            (PokerHandType.Flush, _) => PaiGowPokerHandType.Flush,
            (PokerHandType.Straight, _) => PaiGowPokerHandType.Straight,
            (PokerHandType.ThreeOfKind, _) => PaiGowPokerHandType.ThreeOfKind,
            (_, 3) => PaiGowPokerHandType.ThreePair,
            (_, 2) => PaiGowPokerHandType.TwoPair,
            (_, 1) => PaiGowPokerHandType.Pair,
            _ => PaiGowPokerHandType.NoPair,
        };
}
