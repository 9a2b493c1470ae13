namespace Casino.Games.PaiGow.HouseWays;

/// <summary>What a rule puts in front, by rank numbers: rules know no suits.</summary>
public readonly record struct LowHand(int Higher, int Lower)
{
    public bool IsPair => Higher == Lower;

    public static LowHand Pair(int rank) => new(rank, rank);

    public static LowHand Of(SetHand set) => new Ranks(set.Low.Select(Joker.RankAsAce)).TwoHighest;
}
