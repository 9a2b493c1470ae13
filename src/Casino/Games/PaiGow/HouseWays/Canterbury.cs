/*
 * Sets the hands by one central rule, that for two pairs: a complete hand with two or more pairs
 * goes through it, and so does four of a kind without a pair beside it. Other house ways borrow
 * from here, both the text of the two pair rule and the rulings, so a change reaches their hands
 * as well.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public class Canterbury : HouseWay
{
    internal const string TwoPairText = """
        - Low pairs are 2s to 5s, medium ones 6s to 9s, high ones 10s to kings.
        - Low with low or medium: split, but keep with a king or an ace.
        - Medium with medium, or high with low: split, but keep with an ace and a face card.
        - High with medium or high, and aces with any pair: split.
        """;

    public override bool AlwaysSplitsFiveAces => true;

    public override HouseWayText Text { get; } = new(
        TwoPairText,
        Straight: "- With two pairs or three, set the two highest by the rule for two pair.",
        FullHouse: "- The pair goes to the low hand; of two pairs, the higher.",
        FourOfKind: """
            - Beside a pair or three of a kind, the highest pair goes to the low hand, also when that splits the four.
            - Otherwise set them as two pair.
            """);

    /// <summary>
    /// Tens count as high here and sixes as medium. 10s and 7s are therefore always split, while 7s
    /// and 6s stay together behind A Q.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Five, mediumUpTo: Nine) switch
    {
        (PaiGowPairType.Ace, _) => new(hand.Split, "Always split aces with any other pair. No exceptions."),
        (Low or Medium, Low) => new(hand.SplitUnless(hand.Singles.HasKingOrAce), "Low-Low or Low-Medium split. Exception: If an Ace or King can play in the Low hand."),
        (Medium, Medium) or (High, Low) =>
            new(hand.SplitUnless(hand.Singles.HasAceAndFace), "Medium-Medium or Low-High split. Exception: If an Ace with a Face can play in the Low hand."),
        _ => new(hand.Split, "Medium-High or High-High always split. No exceptions."),
    };

    /// <summary>
    /// The straight or flush may be given up: 9 9 8 8 7 6 5 has two medium pairs and no ace, so the
    /// 8s go in front. The type only picks the wording.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.PairCount < 2 ? KeepComplete(hand) : Set(hand.TwoPairs).Because(hand.Type switch
    {
        PokerHandType.Straight => "If two pair are with the straight, apply two pair rule",
        PokerHandType.Flush => "If two pair are with the flush, the two pair rule will apply.",
        _ => "If two pair are with the straight/flush, apply two pair rule.",
    });

    public override Ruling Set(FullHouse hand) => new(hand.Split, hand.HasOtherPair
        ? "Full House with another pair - play the highest pair in the Low Hand, and the Full House in the High Hand."
        : "Play the pair in the Low Hand and the three of a kind in the High Hand");

    /// <summary>
    /// The four stay whole only if the odd pair outranks them: 9 9 9 9 K K 3 plays the kings in
    /// front, 9 9 9 9 4 4 3 two nines. With no odd pair the four count as two pairs of equal rank,
    /// so four 7s are medium with medium and stay behind A Q.
    /// </summary>
    public override Ruling Set(FourAlike hand) => hand.OddPair > 0
        ? new(hand.SplitUnless(hand.OddPair > hand.Rank), "If one pair or three-of-a-kind are with the four-of-a-kind, always play the highest pair in the Low Hand.")
        : Set(hand.AsTwoPairs).Because("Apply the Two Pair rule.");
}
