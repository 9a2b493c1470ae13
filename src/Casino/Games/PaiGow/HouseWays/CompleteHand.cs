namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Seven cards that hold a straight, a flush or a straight flush.</summary>
public sealed class CompleteHand
{
    readonly SetHand[] _others;

    internal CompleteHand(Ranks ranks, IEnumerable<SetHand> settings)
    {
        SetHand[] complete = [.. settings.Where(set => Joker.IsStraightOrFlush(set.HighRank))];
        (Ranks, Held) = (ranks, SetHand.Best(complete));
        _others = [.. complete.Where(set => set != Held)];
    }

    /// <summary>The joker counts as an ace here.</summary>
    public Ranks Ranks { get; }

    /// <summary>The setting with the best low hand that leaves a straight or better. The rules go by what it leaves.</summary>
    public SetHand Held { get; }

    public PokerHandType Type => CardHandRanker.FindHandTypeFromHand(Held.HighRank);

    public LowHand Keep => LowHand.Of(Held);

    public int PairCount => Ranks.Pairs.Count;

    public TwoPairs TwoPairs => TwoPairs.Of(Ranks);

    /// <summary>Without the joker.</summary>
    public Ranks Naturals => new(Held.Cards.Where(card => card != Joker.Id).Select(Joker.RankAsAce));

    /// <summary>The joker counts only where it plays as an ace: as any other card it pairs with nothing.</summary>
    public Ranks AsPlayed => Held.High.Contains(Joker.Id) && Joker.RankAsAce(Joker.TransformJoker(Held.High)[^1]) != CardRankNumber.Ace ? Naturals : Ranks;

    /// <summary>Whether other five cards make a straight or better too, beside such a low hand.</summary>
    public bool HasOther(Func<LowHand, bool> leaves) => _others.Select(LowHand.Of).Any(leaves);
}
