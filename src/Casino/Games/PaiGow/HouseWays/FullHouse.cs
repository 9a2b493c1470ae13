namespace Casino.Games.PaiGow.HouseWays;

/// <summary>A full house by the rank of its pair, and the two cards beside it, which may be a lower pair.</summary>
public sealed record FullHouse(int Pair, Ranks Odd)
{
    public bool HasOtherPair => Odd.PairRank > 0;

    /// <summary>Its pair, the higher of two, plays in front.</summary>
    public LowHand Split => LowHand.Pair(Pair);

    public LowHand LowestPair => HasOtherPair ? Odd.BestTwo : Split;

    public static FullHouse Of(Ranks ranks) => new(ranks.Pairs[0], ranks.Without(ranks.Held(3)[0], ranks.Pairs[0]));

    /// <summary>Only a pair of twos can be worth less in front than the odd cards.</summary>
    public LowHand SplitUnlessTwosAnd(bool areOddCardsHigh) => Pair == CardRankNumber.Two && areOddCardsHigh ? Odd.TwoHighest : LowestPair;
}
