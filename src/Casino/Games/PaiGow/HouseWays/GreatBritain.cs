/*
 * Sets two pairs by the class of each pair and the high singles beside them, and sends complete
 * hands with two pairs through the same rule. With fewer pairs a straight or flush is always kept.
 * AtlanticCity derives from this class and reuses its low hands for two pairs and four of a kind
 * under reasons of its own, so a change to those cases moves its hands too.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public class GreatBritain : HouseWay
{
    protected const string PairBesideFour = "With a pair or three of kind: Play Pair in front";

    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Low pairs are 2s to 6s, medium ones 7s to 10s, high ones jacks to kings.
            - Low with low or medium: split, but keep with a king or an ace.
            - Medium with medium, or high with low: split, but keep with an ace.
            - High with medium or high, and aces with any pair: split.
            """,
        Straight: "- With two pairs or three, follow the rule for two pair.",
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the higher.
            - With a pair of 2s, an ace and a king, the full house stays together.
            """,
        FourOfKind: """
            - Beside a pair or three of a kind, two of those go to the low hand.
            - 2s to 6s: never split.
            - 7s to 10s: split, unless you hold a king or an ace.
            - Jacks to kings: split, unless you hold an ace.
            - Aces: split.
            """);

    /// <summary>
    /// Aces have a class of their own and reach the last arm with the high pairs. 9s and 4s stay
    /// together beside a king; 9s and 8s are both medium and need an ace.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Six, mediumUpTo: Ten) switch
    {
        (Low or Medium, Low) => new(hand.SplitUnless(hand.Singles.HasKingOrAce),
            "Low Pair + Low Pair or Low Pair + Medium Pair: Split unless holding a King or better, in which case both pairs at the back and next highest two cards at the front"),
        (High, Low) or (Medium, Medium) => new(hand.SplitUnless(hand.Singles.HasAce),
            "Low Pair + High Pair or Medium Pair + Medium Pair: Split unless holding an Ace in which case both pairs at the back and next highest two cards at the front"),
        _ => new(hand.Split, "Medium Pair + High Pair or High Pair + High Pair or Pair of Aces + Any other pair: Always split"),
    };

    /// <summary>
    /// No test is passed for the last arm, so only another straight or flush that leaves a pair
    /// changes the reason. The low hand stays the same.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.PairCount switch
    {
        3 => ThreePairs(hand),
        2 => Set(hand.TwoPairs).Because("With Two Pairs: Use Two Pairs rule."),
        _ => KeepAgainstOthers(hand),
    };

    /// <summary>
    /// With a second pair the higher one must go in front, whereas SplitUnlessTwosAnd would choose
    /// the lower. Twos stay behind only if ace and king are both there: 7 7 7 2 2 A Q still plays
    /// the twos in front.
    /// </summary>
    public override Ruling Set(FullHouse hand) => hand.HasOtherPair
        ? new(hand.Split, "Full House and a Pair, play the highest Pair in front.")
        : new(hand.SplitUnlessTwosAnd(hand.Odd.HasAceAndKing), "Always split unless includes a pair of two’s and there is an Ace and a King to play in front");

    /// <summary>
    /// An odd pair overrides the rank, so even A A A A 3 3 5 keeps the aces together behind the 3s.
    /// Without one, four queens stay behind A 5 but are split with K 5, while four 8s stay with
    /// either.
    /// </summary>
    public override Ruling Set(FourAlike hand) => hand.Rank switch
    {
        _ when hand.OddPair > 0 => new(hand.Keep, PairBesideFour),
        CardRankNumber.Ace => new(hand.Split, "When four Aces: Always split"),
        >= Jack => new(hand.SplitUnless(hand.Odd.HasAce), "When J, Q, K: split unless an Ace can be played in front."),
        >= Seven => new(hand.SplitUnless(hand.Odd.HasKingOrAce), "When 7, 8, 9 or 10: Split unless a King or better can be played in front"),
        _ => new(hand.Keep, "When 2, 3, 4, 5, 6: Keep together and play Four of a Kind in back"),
    };
}
