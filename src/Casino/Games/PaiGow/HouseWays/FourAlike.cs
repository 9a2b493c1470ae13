namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Four of a kind by its rank, and the three cards beside it.</summary>
public sealed record FourAlike(int Rank, Ranks Odd)
{
    /// <summary>The rank of a pair or of three of a kind among the odd cards; 0 without one.</summary>
    public int OddPair => Odd.PairRank;

    /// <summary>Two of the four play in front.</summary>
    public LowHand Split => LowHand.Pair(Rank);

    /// <summary>The four stay together, with the best of the odd cards in front.</summary>
    public LowHand Keep => Odd.BestTwo;

    public TwoPairs AsTwoPairs => new(Rank, Rank, Odd);

    public LowHand SplitUnless(bool keeps) => keeps ? Keep : Split;
}
