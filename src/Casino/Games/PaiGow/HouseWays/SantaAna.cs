/*
 * Sets the low hand by ranks, with the rule for two pair at its centre: four of a kind is read as
 * two pairs, and a straight or flush with two pairs is handed to the same rule. Because keeps the
 * words of both rules for the player.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

public sealed class SantaAna : HouseWay
{
    public override bool AlwaysSplitsFiveAces => true;

    public override HouseWayText Text { get; } = new(
        Canterbury.TwoPairText,
        Straight: "- With two pairs or three, follow the rule for two pair.",
        FullHouse: "- The pair goes to the low hand; of two pairs, the lower.",
        FourOfKind: "- Set them as two pair, whatever lies beside them.");

    /// <summary>
    /// Medium runs from 6s to 9s, so tens are high as a pair, yet do not count as a face among the
    /// singles. 8s and 4s beside K, Q, 3 stay together with K, Q in front.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => hand.Classes(lowUpTo: Five, mediumUpTo: Nine) switch
    {
        (PaiGowPairType.Ace, _) => new(hand.Split, "Aces - Always split aces with any other pair."),
        (Low or Medium, Low) => new(hand.SplitUnless(hand.Singles.HasKingOrAce), "Low/Low or Low/Medium - Split unless there is an Ace or King."),
        (High, Low) or (Medium, Medium) =>
            new(hand.SplitUnless(hand.Singles.HasAceAndFace), "Medium/Medium or Low/High - Split unless there is an Ace and a Face (a ten is not a face)."),
        _ => new(hand.Split, "Medium/High or High/High: Always split"),
    };

    public override Ruling Set(CompleteHand hand) => hand.PairCount switch
    {
        3 => ThreePairs(hand),
        2 => Set(hand.TwoPairs).Because($"Always play the {PaigowAi.NameOf(hand.Type)}, unless there are two pair, if so apply the two pair rule"),
        _ => KeepComplete(hand),
    };

    public override Ruling Set(FullHouse hand) => new(hand.LowestPair, "Play the pair in the low hand, and the three of a kind in the high hand.");

    /// <summary>
    /// Both pairs then have the rank of the four, hence one class: four 8s are medium with medium
    /// and split unless an ace and a face lie beside them.
    /// </summary>
    public override Ruling Set(FourAlike hand) => Set(hand.AsTwoPairs).Because("Apply the two pair rule.");
}
