namespace Casino.Games.PaiGow.HouseWays;

/// <summary>A casino's rule card: its rules for the hands on which casinos differ, and the same in plain words.</summary>
public abstract class HouseWay
{
    /// <summary>The others keep them together beside a pair of kings.</summary>
    public virtual bool AlwaysSplitsFiveAces => false;

    /// <summary>The name of the rule for three of a kind held twice; the rule itself is the same everywhere.</summary>
    public virtual string TwoThreesName => "Two Three-of-a-kinds";

    public abstract HouseWayText Text { get; }

    public abstract Ruling Set(TwoPairs hand);

    public abstract Ruling Set(CompleteHand hand);

    public abstract Ruling Set(FullHouse hand);

    public abstract Ruling Set(FourAlike hand);

    protected static Ruling KeepComplete(CompleteHand hand) =>
        new(hand.Keep, "Use the highest cards in the front hand while maintaining a complete hand in the back.");

    /// <summary>Always keeps the complete hand. The rule's wording differs when another straight or flush would leave a pair, or a low hand that passes the test.</summary>
    protected static Ruling KeepAgainstOthers(CompleteHand hand, Func<LowHand, bool>? leaves = null) =>
        hand.HasOther(low => low.IsPair || leaves?.Invoke(low) == true) ? new(hand.Keep, "Keep as the high hand") : KeepComplete(hand);

    protected static Ruling ThreePairs(CompleteHand hand, string text = "With Three Pairs: Use Three Pairs rule.") => PaigowAi.ThreePair(hand.Ranks).Because(text);

    /// <summary>A complete hand with at most one pair, where a pair of tens or better beside one ace has words of its own.</summary>
    protected static Ruling KeepWithHighPairAndAce(CompleteHand hand, Ranks counted, string withoutAceInFront)
    {
        if (counted.Pairs is not [>= CardRankNumber.Ten] || counted.CountOf(CardRankNumber.Ace) != 1 || !hand.HasOther(_ => true)) return KeepComplete(hand);
        return new(hand.Keep, hand.HasOther(low => low.IsPair || low.Higher == CardRankNumber.Ace)
            ? "With an Ace and a pair of Kings, Queens, Jacks or 10s, play the Ace in front and pair in back if front hand can be improved."
            : withoutAceInFront);
    }
}
