/*
 * Sets two pairs and four of a kind with the low hand that the base class finds, and changes only
 * the reason given for it. A full house also moves as in the base. Complete hands have rules of
 * their own: beside two pairs the SantaAna house way decides, beside three the shared three pair
 * rule, and otherwise the straight or flush stays whole.
 */
using static Casino.Cards.CardRankNumber;
using static Casino.Games.PaiGow.HouseWays.PaiGowPairType;

namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Sets hands as <see cref="GreatBritain"/> does, in words of its own, but for two pairs beside a complete hand.</summary>
public sealed class AtlanticCity : GreatBritain
{
    public override HouseWayText Text => base.Text with
    {
        Straight = $"""
            - With three pairs, the highest goes to the low hand.

            With two pairs, other lines hold than for plain two pair:
            {Canterbury.TwoPairText}
            """,
    };

    /// <summary>
    /// The classes only pick the reason here, so their bounds must match those in the base, or the
    /// words would no longer fit the low hand.
    /// </summary>
    public override Ruling Set(TwoPairs hand) => new(base.Set(hand).Low, hand.Classes(lowUpTo: Six, mediumUpTo: Ten) switch
    {
        (Low or Medium, Low) => "Low/Low or Low/Medium: Split unless holding a king or better, then play two pair in the back.",
        (High, Low) or (Medium, Medium) => "Low/High or Medium/Medium: Split unless holding an Ace, then play two pair in the back.",
        _ => "Medium/High or High/High or Aces: Always split",
    });

    public override Ruling Set(CompleteHand hand) => hand.PairCount switch
    {
        3 => ThreePairs(hand),
        2 => PaigowAi.Of(PaiGowAiType.SantaAna).Set(hand.TwoPairs).Because("With two pair: Use two pair rule."),
        _ when hand.Ranks.Held(3).Count > 0 => new(hand.Keep, "With three of a kind: Play pair in front."),
        _ => KeepComplete(hand),
    };

    public override Ruling Set(FullHouse hand) => hand.HasOtherPair ? new(hand.Split, "With two pairs: Play the highest pair in front") : base.Set(hand);

    /// <summary>
    /// The odd pair has to be tested before the rank, as in the base: four aces beside a pair stay
    /// together there, and the reason for aces speaks of a split.
    /// </summary>
    public override Ruling Set(FourAlike hand) => new(base.Set(hand).Low, hand.Rank switch
    {
        _ when hand.OddPair > 0 => PairBesideFour,
        CardRankNumber.Ace => "Aces: Always split.",
        >= Jack => "Jack through King: split unless an Ace can be played in front.",
        >= Seven => "7 through 10: Split unless a king or better can be played in front.",
        _ => "2 through 6: Always keep together.",
    });
}
