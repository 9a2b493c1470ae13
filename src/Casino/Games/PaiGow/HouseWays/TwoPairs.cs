namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Two pairs by their ranks, and the three cards beside them.</summary>
public sealed record TwoPairs(int Higher, int Lower, Ranks Singles)
{
    /// <summary>The lower pair plays in front.</summary>
    public LowHand Split => LowHand.Pair(Lower);

    /// <summary>Both pairs stay in the high hand.</summary>
    public LowHand Keep => Singles.TwoHighest;

    /// <summary>The two highest pairs of a hand.</summary>
    public static TwoPairs Of(Ranks ranks) => Of(ranks, ranks.Pairs[0], ranks.Pairs[1]);

    public static TwoPairs Of(Ranks ranks, int higher, int lower) => new(higher, lower, ranks.Without(higher, lower));

    public LowHand SplitUnless(bool keeps) => keeps ? Keep : Split;

    /// <summary>The classes of the higher and of the lower pair.</summary>
    public (PaiGowPairType Higher, PaiGowPairType Lower) Classes(int lowUpTo, int mediumUpTo)
    {
        return (ClassOf(Higher), ClassOf(Lower));

        PaiGowPairType ClassOf(int rank) =>
            rank <= lowUpTo ? PaiGowPairType.Low : rank <= mediumUpTo ? PaiGowPairType.Medium : rank < CardRankNumber.Ace ? PaiGowPairType.High : PaiGowPairType.Ace;
    }
}
