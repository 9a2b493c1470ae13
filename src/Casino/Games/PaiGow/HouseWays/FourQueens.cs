/*
 * Sets two pairs by rank alone and treats complete hands differently by type. A straight with
 * exactly two pairs follows the two pair rule of this class, a flush the one of Canterbury, and a
 * royal flush applies this class's rule to its two lowest pairs. A straight flush has its own arms
 * for two pairs. Every remaining complete hand is kept, with a reason that depends on what else
 * could be played.
 */
using static Casino.Cards.CardRankNumber;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class FourQueens : HouseWay
{
    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Aces with any pair, and jacks or better with 6s or better: split.
            - Both pairs 6s or lower: keep.
            - Any other two: split, but keep with an ace.
            """,
        Straight: "- With exactly two pairs, follow the rule for two pair.",
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the lower.
            - With a pair of 2s and a king or an ace, the full house stays together.
            """,
        FourOfKind: """
            - 2s to 6s: never split.
            - 7s to 10s: split, unless a pair, or an ace and a face card, can go to the low hand.
            - Jacks to kings: split, unless a pair of 10s or better can.
            - Aces: split, unless a pair of 7s or better can.
            """)
    {
        Flush = $"""
            As a straight, but a joker that is no ace in the flush makes no pair, and exactly two pairs follow these lines:
            {Canterbury.TwoPairText}
            """,
        StraightFlush = """
            It is kept like a straight. With two pairs:
            - Aces with any pair, or both 10s or better: split.
            - Any other two with an ace: keep both, with the ace in the low hand.
            """,
        RoyalFlush = "It is kept like a straight. With two pairs or three, set the two lowest by the rule for two pair.",
    };

    /// <summary>
    /// The third arm keeps low pairs whatever the singles are. An ace decides only for the rest: Q
    /// Q 5 5 with an ace stays together, Q Q 6 6 with an ace is split by the second arm.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => (hand.Higher, hand.Lower) switch
    {
        (Ace, _) => new(hand.Split, "Always split aces with any other pair. No exceptions."),
        ( >= Jack, >= Six) => new(hand.Split, "Face card pair and pair 6's or higher - always split"),
        ( <= Six, _) => new(hand.Keep, "Any two pair 6's or under - never split"),
        _ => new(hand.SplitUnless(hand.Singles.HasAce), "With any other 2 pair, split unless the hand contains an ace - then play the ace in the low hand"),
    };

    /// <summary>
    /// Straight, flush and royal flush are dealt with first, so the arms without a type see only a
    /// straight flush. There A 2 3 4 5 with another 5 and 4 gives up the straight flush: both pairs
    /// stay behind and A 3 plays in front. The royal arm takes the last two pairs in the list, so
    /// of aces, kings and queens it weighs kings and queens.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => (hand.Type, hand.Ranks.Pairs) switch
    {
        (PokerHandType.Flush, _) => SetFlush(hand),
        (PokerHandType.Straight, [_, _]) => Set(hand.TwoPairs).Because("Straight with 2 pair - play the 2 pair rule."),
        (PokerHandType.Straight, _) => KeepComplete(hand),
        (PokerHandType.RoyalFlush, [.., var higher, var lower]) =>
            Set(TwoPairs.Of(hand.Ranks, higher, lower)).Because("Royal flush with 2 pair - play the 2 pair rule."),
        (PokerHandType.RoyalFlush, _) => KeepAgainstOthers(hand, low => low.Higher >= King),
        (_, [Ace, _, ..] or [_, >= Ten, ..]) => new(hand.TwoPairs.Split, "Split 2 pair 10's and higher, or a pair of aces and any other pair."),
        (_, [_, _]) when hand.Ranks.HasAce => new(hand.TwoPairs.Keep, "Any other two pair with ace - play the 2 pair as high and the ace in the low hand."),
        _ => KeepAgainstOthers(hand, low => low.Higher >= Jack),
    };

    /// <summary>
    /// Two pairs need no arm of their own, because the method falls back to the lowest pair: K K K
    /// 9 9 4 4 plays the 4s in front and leaves kings full of nines.
    /// </summary>
    public override Ruling Set(FullHouse hand) =>
        new(hand.SplitUnlessTwosAnd(hand.Odd.HasKingOrAce), "Split except with pair of 2's and an ace/king can be played in low hand.");

    /// <summary>
    /// OddPair also counts three of a kind, so four aces beside 8 8 8 stay together with two 8s in
    /// front. It is 0 without a pair and then fails each comparison.
    /// </summary>
    public override Ruling Set(FourAlike hand) => hand.Rank switch
    {
        Ace => new(hand.SplitUnless(hand.OddPair >= Seven), "Aces: Split unless a pair of 7's or higher can be played in low hand."),
        >= Jack => new(hand.SplitUnless(hand.OddPair >= Ten), "Jack through king: Split unless hand also contains a pair of 10's or higher."),
        >= Seven => new(hand.SplitUnless(hand.OddPair > 0 || hand.Odd.HasAceAndFace),
            "7 through 10: Split unless a pair or ace and picture can be played in the low hand."),
        _ => new(hand.Keep, "2 through 6: Always keep together."),
    };

    /// <summary>
    /// The pairs are counted in AsPlayed and handed over by rank, since Ranks would pair the joker
    /// with an ace even where it only fills the flush. With an ace, 9 9, 7 7 and such a joker, the
    /// rule weighs 9s and 7s, not aces and 9s. The first and last arms both play Keep and differ
    /// only in the reason.
    /// </summary>
    static Ruling SetFlush(CompleteHand hand) => hand.AsPlayed.Pairs switch
    {
        [_] when hand.Keep.IsPair => new(hand.Keep, "5 or 6 card flush with a pair - use the pair as the low hand."),
        [var higher, var lower] =>
            PaigowAi.Of(PaiGowAiType.Canterbury).Set(TwoPairs.Of(hand.Ranks, higher, lower)).Because("Flush with 2 pair - play the 2 pair rule."),
        _ => KeepComplete(hand),
    };
}
