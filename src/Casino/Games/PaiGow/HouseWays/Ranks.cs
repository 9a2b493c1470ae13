using static Casino.Cards.CardRankNumber;

namespace Casino.Games.PaiGow.HouseWays;

/// <summary>The rank numbers of some cards, highest first, and what rules ask of them.</summary>
public sealed class Ranks(IEnumerable<int> ranks)
{
    readonly int[] _ranks = [.. ranks.OrderDescending()];

    public LowHand TwoHighest => new(_ranks[0], _ranks[1]);

    /// <summary>The ranks held exactly twice, highest first.</summary>
    public IReadOnlyList<int> Pairs => Held(2);

    /// <summary>The highest rank held twice or more; 0 without one.</summary>
    public int PairRank => _ranks.FirstOrDefault(rank => CountOf(rank) >= 2);

    /// <summary>A pair if there is one, else the two highest.</summary>
    public LowHand BestTwo => PairRank > 0 ? LowHand.Pair(PairRank) : TwoHighest;

    public bool HasAce => Has(Ace);

    public bool HasKingOrAce => _ranks[0] >= King;

    public bool HasAceAndKing => HasAce && Has(King);

    public bool HasAceAndFace => HasAce && _ranks.Any(rank => rank is >= Jack and <= King);

    public int this[int place] => _ranks[place];

    public bool Has(int rank) => _ranks.Contains(rank);

    public int CountOf(int rank) => _ranks.Count(held => held == rank);

    /// <summary>The ranks held exactly so many times, highest first.</summary>
    public IReadOnlyList<int> Held(int times) => [.. _ranks.Distinct().Where(rank => CountOf(rank) == times)];

    /// <summary>Without all cards of some ranks.</summary>
    public Ranks Without(params int[] left) => new(_ranks.Where(rank => !left.Contains(rank)));
}
