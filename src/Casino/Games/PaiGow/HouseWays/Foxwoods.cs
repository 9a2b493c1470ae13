/*
 * Judges two pairs by the higher one and the singles, without looking at the rank of the lower.
 * Complete hands with two pairs go through that rule, those with three through the shared three
 * pair rule, and the rest keep the straight or flush. A full house is always split, even with a
 * pair of twos beside an ace and a king.
 */
using static Casino.Cards.CardRankNumber;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class Foxwoods : HouseWay
{
    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - The higher pair is jacks or better: split.
            - It is 7s to 10s: split, but keep with an ace.
            - It is 6s or lower: split, but keep with a king or an ace.
            """,
        Straight: "- With two pairs or three, follow the rule for two pair.",
        FullHouse: "- The pair goes to the low hand; of two pairs, the higher.",
        FourOfKind: """
            - 2s to 6s: never split.
            - 7s to 10s: split, unless a pair, a king or an ace can go to the low hand.
            - Jacks to aces: always split.
            """);

    /// <summary>
    /// The lower the higher pair, the less it takes to keep both: 9 9 3 3 stays behind A Q but is
    /// split with K Q, while 6 6 3 3 stays with either.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Higher switch
    {
        >= Jack => new(hand.Split, "Big Pair is Aces, Kings, Queens, Jacks: Place small pair in front."),
        >= Seven => new(hand.SplitUnless(hand.Singles.HasAce), "Big Pair is 10s, 9s, 8s, 7s: Place both pair in back if you can put an Ace in front, otherwise split."),
        _ => new(hand.SplitUnless(hand.Singles.HasKingOrAce),
            "Big Pair is 6s, 5s, 4s, 3s: Place both pair in back if you can place a King or higher in front, otherwise split."),
    };

    /// <summary>
    /// Ranks counts the joker as an ace even where it fills the straight. This can change only the
    /// reason in the last arm, as the low hand is Keep either way.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.PairCount switch
    {
        3 => ThreePairs(hand, "With Three Pair: Play according to two-pair strategy."),
        2 => Set(hand.TwoPairs).Because("With Two Pair: Play according to two-pair strategy."),
        _ => KeepWithHighPairAndAce(hand, hand.Ranks,
            "With One Pair: Place highest possible two cards (pair or no pair) in front that will leave any complete hand in back."),
    };

    public override Ruling Set(FullHouse hand) => new(hand.Split, "Put highest permissible pair in front.");

    /// <summary>
    /// Any odd pair will do for 7s to 10s: four 9s with 3 3 5 stay whole behind the 3s. Four jacks
    /// are split even beside A K.
    /// </summary>
    public override Ruling Set(FourAlike hand) => hand.Rank switch
    {
        >= Jack => new(hand.Split, "Aces, Kings, Queens, Jacks: Always split."),
        >= Seven => new(hand.SplitUnless(hand.OddPair > 0 || hand.Odd.HasKingOrAce),
            "10s, 9s, 8s, 7s: Play four of a kind in back if you can put at least a King up front; otherwise split."),
        _ => new(hand.Keep, "6s and below: never split."),
    };
}
