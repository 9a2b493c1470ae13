/*
 * Applies its own rules to two pairs and to most complete hands, and borrows from other house ways
 * where they agree. Canterbury sets a full house with a second pair, and FourQueens sets four of a
 * kind outside 7s to 10s, so changes there show up here. Complete hands reach the two pair rule
 * only when their pairs or an ace call for it.
 */
using static Casino.Cards.CardRankNumber;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class GoldenNugget : HouseWay
{
    public override HouseWayText Text { get; } = new(
        TwoPair: """
            - Aces with any pair, and jacks or better with 6s or better: split.
            - Both pairs 6s or lower: keep.
            - Any other two: split, but keep with an ace.
            """,
        Straight: "- With two pairs, follow the rule for two pair if you hold an ace, or if they are jacks or better with 6s or better.",
        FullHouse: """
            - The pair goes to the low hand; of two pairs, the higher.
            - With a pair of 2s and a king or an ace, the full house stays together.
            """,
        FourOfKind: """
            - 2s to 6s: never split.
            - 7s to 10s: split, unless a pair or an ace can go to the low hand.
            - Jacks to kings: split, unless a pair of 10s or better can.
            - Aces: split, unless a pair of 7s or better can.
            """);

    /// <summary>
    /// The second arm must come before the one that keeps any two pairs beside an ace: J J 6 6 with
    /// an ace is split, J J 5 5 with an ace stays together.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => (hand.Higher, hand.Lower, hand.Singles.HasAce) switch
    {
        (Ace, _, _) => new(hand.Split, "Split if: Pair of Aces and any other pair."),
        ( >= Jack, >= Six, true) => new(hand.Split, "Split if: Pair of Jacks or better and 6's or better and an Ace singleton."),
        ( <= Six, _, _) or (_, _, true) => new(hand.Keep, "Play two pair in back"),
        _ => new(hand.Split, "Split if: One pair is 7's or greater and no Ace singleton."),
    };

    /// <summary>
    /// Going to the two pair rule need not mean a split, as it may also keep both pairs behind. 9 9
    /// 8 8 7 6 5 has no ace and no high pair, so its straight stays and 9 8 plays in front.
    /// </summary>
    public override Ruling Set(CompleteHand hand) => hand.Ranks.Pairs switch
    {
        [Ace, _, ..] => Set(hand.TwoPairs).Because("Play as two pair if: Pair of Aces and any other pair."),
        [_, _] when hand.Ranks.HasAce => Set(hand.TwoPairs).Because("Play as two pair if: Any two pair and an Ace singleton"),
        [>= Jack, >= Six] => Set(hand.TwoPairs).Because("Play as two pair if: Pair of Jacks and pair of 6's or higher."),
        _ when hand.Type is PokerHandType.Straight or PokerHandType.Flush => KeepComplete(hand),
        _ => KeepAgainstOthers(hand, low => low.Higher >= Jack),
    };

    /// <summary>
    /// The second pair needs its own branch, because SplitUnlessTwosAnd would put the lower pair in
    /// front, and here the higher one belongs there.
    /// </summary>
    public override Ruling Set(FullHouse hand) => hand.HasOtherPair
        ? PaigowAi.Of(PaiGowAiType.Canterbury).Set(hand)
        : new(hand.SplitUnlessTwosAnd(hand.Odd.HasKingOrAce), "Split except with pair of 2's and an Ace/King can be played in Low Hand.");

    /// <summary>
    /// The brackets make the name apply to the borrowed ruling too. For 7s to 10s an ace is enough
    /// with any other card: four 8s stay behind A 5 but are split with K Q.
    /// </summary>
    public override Ruling Set(FourAlike hand) => (hand.Rank is >= Seven and <= Ten
        ? new(hand.SplitUnless(hand.OddPair > 0 || hand.Odd.HasAce), "7 through 10: Split unless an Ace or better can be played in front.")
        : PaigowAi.Of(PaiGowAiType.FourQueens).Set(hand)) with { Name = "Four of a Kind" };
}
