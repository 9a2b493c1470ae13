/*
 * Sets the low hand by ranks and gives each decision with the words of its rule. PaigowAi calls
 * the Set overload that fits the hand: two pairs, a straight or flush, a full house or four alike.
 * The overload for complete hands passes those that also hold a full house or two pairs on to the
 * other overloads, and Because then records both rules. Nothing here changes after construction,
 * so one instance can answer for any number of hands.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class MgmGrand : HouseWay
{
    const string PairBesideFour = "With a pair or three of kind: Play Pair in front";

    /// <summary>
    /// Stands for both outcomes of two low pairs beside a straight or flush, so the player reads
    /// the same words whether the complete hand is kept or given up.
    /// </summary>
    const string LowPairsBesideComplete =
        "With two low pair:  play straight or flush unless you can play two low pair in the high hand with at least an Ace in the low hand.";

    public override string TwoThreesName => "Full House";

    /// <summary>
    /// Flush, StraightFlush and RoyalFlush are left unset, so the rule card refers those hands back
    /// to the straight.
    /// </summary>
    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Low pairs are 2s to 6s, medium ones 7s to 10s, high ones jacks to kings.
            - Low with low: keep.
            - Low with medium or high, and medium with medium: split, but keep with an ace.
            - Any other two: split.
            """,
        Straight: """
            - With a full house or three pairs, follow their rules.
            - With two pairs, follow the rule for two pair, unless both are 6s or lower and you hold no ace.
            - With a pair of 10s to kings and an ace or the joker: if the straight leaves neither an ace nor a pair for the low hand, give it up. The ace and the next highest single card go to the low hand.
            """,
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the higher.
            - With a pair of 2s, an ace and a king, the full house stays together.
            """,
        FourOfKind: """
            - Beside a pair or three of a kind, two of those go to the low hand; but four aces are split unless those are kings.
            - Otherwise never split 2s to 6s, split 7s to 10s unless you hold an ace, and always split jacks to aces.
            """);

    /// <summary>
    /// Sixes are still low here and tens still medium. A pair of aces has a class of its own that
    /// no arm names, so aces with any other pair reach the last arm and are split. Tens and 4s
    /// beside A, 9, 3 stay together with A, 9 in front; without the ace the 4s go there.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Six, mediumUpTo: Ten) switch
    {
        (Low, Low) => new(hand.Keep, "Low/Low: never split any two low pairs."),
        (Medium or High, Low) => new(hand.SplitUnless(hand.Singles.HasAce), "Low/Medium or Low/High: Split unless holding an Ace, then play two pair in high hand."),
        (Medium, Medium) => new(hand.SplitUnless(hand.Singles.HasAce), "Medium/Medium: Split unless holding an Ace, then play two pair in high hand."),
        _ => new(hand.Split, "Split two pair "),
    };

    /// <summary>
    /// The order of the arms matters: pairs come highest first, so a higher pair of at most 6s
    /// means that both are low. A full house or three pairs turn up here only when the joker,
    /// counted as an ace, doubles a natural one, since five different ranks leave no room for them
    /// otherwise. With A, K, K, Q, J, 10, 5 the straight would leave K, 5, so it is given up for A,
    /// Q in front and the kings behind.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.Ranks.Pairs switch
    {
        [_] when hand.Ranks.Held(3).Count > 0 => Set(FullHouse.Of(hand.Ranks)).Because("WITH FULL HOUSE: Use full house rule", "Full House"),
        [_, _, _] => ThreePairs(hand),
        [<= Six, _] => hand.Ranks.HasAce ? Set(hand.TwoPairs).Because(LowPairsBesideComplete) : new(hand.Keep, LowPairsBesideComplete),
        [_, _] => Set(hand.TwoPairs).Because("With two pair: Use two pair rule."),
        [>= Ten and <= King and var pair] when hand.Ranks.HasAce => hand.Keep is { IsPair: true } or { Higher: CardRankNumber.Ace }
            ? new(hand.Keep, "Keep as the high hand")
            : new(hand.Ranks.Without(pair).TwoHighest,
                "With Ace or Joker and pair of 10's, Jacks, Queens or Kings: play Ace or Joker in front hand and pair in high hand, unless a straight or flush can be maintained with an Ace in the low hand."),
        _ => hand.Naturals.Pairs.Count == 1 ? KeepAgainstOthers(hand) : KeepComplete(hand),
    };

    /// <summary>
    /// Two pairs beside the three are settled first, so the exception for 2s concerns a single
    /// pair: 9, 9, 9, 2, 2, A, K puts A, K in front, but with 3s for the 2s the pair goes there.
    /// </summary>
    public override Ruling Set(FullHouse hand) => hand.HasOtherPair
        ? new(hand.Split, "Three-of-a-Kind and two pair: Play highest of the pairs in front hand.")
        : new(hand.SplitUnlessTwosAnd(hand.Odd.HasAceAndKing), """
            Three-of-a-Kind and pair: Always split and play pair in front hand.
            Exception: When the hand contains a pair of 2's, an Ace, King and Three-Of-A-Kind, you will play A, K as low hand and the full house in the high hand
            """);

    /// <summary>
    /// A pair beside the four is looked at before the rank of the four: four jacks with two 5s stay
    /// whole behind the 5s, though four jacks without a pair are split. Four aces come before that,
    /// because only kings keep them together.
    /// </summary>
    public override Ruling Set(FourAlike hand) => (hand.Rank, hand.OddPair) switch
    {
        (CardRankNumber.Ace, > 0) => new(hand.SplitUnless(hand.OddPair == King), $"{PairBesideFour}\nFour Aces: split four Aces except if you have a pair of King"),
        (_, > 0) => new(hand.Keep, PairBesideFour),
        ( >= Jack, _) => new(hand.Split, "Face Cards and Aces: Always split."),
        ( >= Seven, _) => new(hand.SplitUnless(hand.Odd.HasAce), "7 through 10: Split unless an Ace can be played in front."),
        _ => new(hand.Keep, "2's thru 6's: Never split, play in high hand."),
    };
}
