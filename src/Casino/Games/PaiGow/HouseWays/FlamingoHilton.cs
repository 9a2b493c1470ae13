/*
 * Chooses the low hand for each kind of holding on which the rules of casinos differ, with the
 * reason for it. Two pairs are judged by class and by a single ace, and some complete hands are
 * sent through that same rule. Other complete hands keep their straight or flush, where the type
 * and the other possible settings change only the wording.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class FlamingoHilton : HouseWay
{
    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Both pairs 6s or lower: keep.
            - Both 7s to 10s, or jacks to kings with 5s or lower: split, but keep with an ace.
            - Any other two: split.
            """,
        Straight: "- With two pairs, follow the rule for two pair if one is aces, if both are 10s or better, or if both are 9s or lower beside an ace.",
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the higher.
            - With a pair of 2s and a king or an ace, the full house stays together.
            """,
        FourOfKind: """
            - 2s to 6s: never split.
            - 7s to 10s: split, unless you hold an ace and a face card.
            - Jacks to kings: split, unless a pair of 10s or better lies beside them. Three of a kind is no pair.
            - Aces: split, unless a pair of 7s or better does.
            """);

    /// <summary>
    /// The last arm also takes what the ace does not save: 10s with 3s are split even beside an
    /// ace. The third arm goes by rank, since sixes are low as well: K K 5 5 with an ace stays
    /// together, K K 6 6 with an ace does not.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Six, mediumUpTo: Ten) switch
    {
        (Low, Low) => new(hand.Keep, "Split the two pair except both pairs are 6's or less."),
        (Medium, Medium) => new(hand.SplitUnless(hand.Singles.HasAce), "Split the two pair except both pairs are 10's or less plus ace singleton."),
        (High, _) when hand is { Lower: <= Five, Singles.HasAce: true } =>
            new(hand.Keep, "Split the two pair except one pair of face cards,one pair of 5's or less, and an ace singleton."),
        _ => new(hand.Split, "Split the two pair "),
    };

    /// <summary>
    /// The order matters, as aces or two pairs of tens and up go to the two pair rule even from a
    /// royal flush. The ace is looked for in AsPlayed: in 9 9 8 8 7 6 and joker the joker completes
    /// the straight and is no ace, so the straight stays whole.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => (hand.Type, hand.Ranks.Pairs) switch
    {
        (_, [CardRankNumber.Ace, _, ..]) => Set(hand.TwoPairs).Because("Play as two pair if: Aces and any other pair."),
        (_, [_, >= Ten]) => Set(hand.TwoPairs).Because("Play as two pair if: both pairs 10's or over."),
        (PokerHandType.RoyalFlush, _) => KeepAgainstOthers(hand, low => low.Higher >= King),
        (_, [<= Nine, _]) when hand.AsPlayed.HasAce => Set(hand.TwoPairs).Because("Play as two pair if: both pairs 10's or under with an ace singleton."),
        (PokerHandType.StraightFlush, _) => KeepAgainstOthers(hand, low => low is (CardRankNumber.Ace, >= Jack)),
        _ => KeepComplete(hand),
    };

    public override Ruling Set(FullHouse hand) => hand.HasOtherPair
        ? new(hand.Split, "Full House and a Pair, play the highest Pair in front.")
        : new(hand.SplitUnlessTwosAnd(hand.Odd.HasKingOrAce), "Always split unless includes a pair of two’s and an ace/king can be played in front");

    /// <summary>
    /// Pairs leaves out three of a kind, so four aces beside 8 8 8 are split, but beside 8 8 they
    /// stay. For 7s to 10s TwoHighest is used because the best two of A Q Q would be the queens,
    /// and the rule wants A Q in front.
    /// </summary>
    public override Ruling Set(FourAlike hand) => hand.Rank switch
    {
        CardRankNumber.Ace => new(hand.SplitUnless(hand.Odd.Pairs is [>= Seven]), "Aces: Split unless a pair of 7's or higher can be played in front."),
        >= Jack => new(hand.SplitUnless(hand.Odd.Pairs is [>= Ten]), "Jack through king: Split unless hand also contains a pair of 10's or higher."),
        >= Seven => new(hand.Odd.HasAceAndFace ? hand.Odd.TwoHighest : hand.Split,
            "7 through 10: Split unless an ace and a face card or better can be played in front."),
        _ => new(hand.Keep, "2 through 6: Always keep together."),
    };
}
