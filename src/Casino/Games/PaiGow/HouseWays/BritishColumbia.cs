/*
 * Decides which two cards go in front for two pairs, a complete hand, a full house and four of a
 * kind, and gives each choice a reason. Each method matches its arms from the top, so the special
 * holdings stand before the general ones. A complete hand with exactly two pairs is passed on to
 * the two pair rule, which may break up the straight or flush.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class BritishColumbia : HouseWay
{
    const string WithThree = "FOUR of a kind (with three of a kind)";

    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Low pairs are 2s to 6s, medium ones 7s to 10s, high ones jacks to kings.
            - Low with low or medium: split, but keep with two single cards of jack or better, one of them a king or an ace.
            - Medium with medium, or high with low: split, but keep with an ace.
            - High with medium or high, and aces with any pair: split.
            """,
        Straight: "- With two pairs or three, follow the rule for two pair.",
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the higher.
            - With a pair of 2s, an ace and a king, the full house stays together.
            """,
        FourOfKind: """
            - Beside a pair, the pair goes to the low hand.
            - Beside three of a kind, two of those do; but four aces are split unless the three are kings.
            - Otherwise never split 2s to 6s, split 7s to 10s unless you hold an ace, and always split jacks to aces.
            """);

    /// <summary>
    /// The classes come as higher pair, then lower. The test for low pairs looks at both cards that
    /// would play in front: with 8s and 5s, K J or A J keeps both pairs behind, while A 10 or Q J
    /// splits them.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Six, mediumUpTo: Ten) switch
    {
        (PaiGowPairType.Ace, _) => new(hand.Split, "Aces with any Pair: Always split."),
        (Low or Medium, Low) => new(hand.SplitUnless(hand.Keep is { Higher: >= King, Lower: >= Jack }),
            "Low with Low/Medium: Split unless holding a King/Queen or King/Jack or better, then play two pairs in high hand."),
        (High, Low) => new(hand.SplitUnless(hand.Singles.HasAce), "Low with High: Split unless holding an Ace, then play two pairs in high hand."),
        (Medium, Medium) => new(hand.SplitUnless(hand.Singles.HasAce), "Medium with Medium: Split unless holding an Ace, then play two pairs in high hand."),
        _ => new(hand.Split, "High with Medium/High: Always split."),
    };

    /// <summary>
    /// Three pairs occur only with the joker. In A K K Q Q J and joker it fills the straight as a
    /// ten, yet counts as an ace in Ranks, so aces, kings and queens are paired. With fewer than
    /// two pairs the low hand is Keep in every case, and AsPlayed affects only the reason.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.PairCount switch
    {
        3 => ThreePairs(hand),
        2 => Set(hand.TwoPairs).Because("With Two Pairs: Use Two Pairs rule."),
        _ => KeepWithHighPairAndAce(hand, hand.AsPlayed,
            "Play pair in low hand if a Straight, Flush or Straight Flush can be preserved in high hand. If not, play the same as No Pair."),
    };

    /// <summary>
    /// Pair is the higher of two pairs, so twos can stand there only when the odd cards are
    /// unpaired. 9 9 9 2 2 A K plays A K in front; with A Q instead, the twos go there.
    /// </summary>
    public override Ruling Set(FullHouse hand) => hand switch
    {
        { HasOtherPair: true } => new(hand.Split, "Full House and a Pair, play the highest Pair in the low hand."),
        { Pair: Two, Odd.HasAceAndKing: true } => new(hand.Odd.TwoHighest,
            "where the pair is 2 and the odd cards are an Ace and a King, then play the Ace, King in the low hand & maintaining the Full House in the high hand"),
        _ => new(hand.Split, "Split the Full House."),
    };

    /// <summary>
    /// What lies beside the four is matched before their rank, or four jacks beside a pair would be
    /// split. Four aces with Q Q Q put two aces in front and leave queens full of aces; with K K K
    /// the aces stay and two kings go in front. Without a pair, four 8s stay behind A Q but are
    /// split with K Q.
    /// </summary>
    public override Ruling Set(FourAlike hand) => (hand.Odd.CountOf(hand.OddPair), hand.Rank) switch
    {
        (3, CardRankNumber.Ace) => new(hand.SplitUnless(hand.OddPair == King), "Split four Aces unless the three of a kind is Kings.") { Name = WithThree },
        (3, _) => new(hand.Keep, "Play four of a kind in high hand and a pair (from three of a kind) in low hand") { Name = WithThree },
        (2, _) => new(hand.Keep, "Play four of a kind in high hand and the pair in low hand.") { Name = "FOUR of a kind (with pair)" },
        (_, >= Jack) => new(hand.Split, "J, Q, K, A always split."),
        (_, >= Seven) => new(hand.SplitUnless(hand.Odd.HasAce), "7, 8, 9, 10 split, unless there is an Ace to play in low hand;"),
        _ => new(hand.Keep, "2, 3, 4, 5, 6 never split, keep in high hand"),
    };
}
