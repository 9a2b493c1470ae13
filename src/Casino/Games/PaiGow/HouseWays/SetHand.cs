namespace Casino.Games.PaiGow.HouseWays;

/// <summary>Seven cards set into a low hand of two and a high hand of five. The joker stays the joker in both.</summary>
public sealed class SetHand(IReadOnlyList<int> low, IReadOnlyList<int> high)
{
    public const int LowCount = 2, CardCount = 7;

    static readonly Comparer<CardHand> _strength = Comparer<CardHand>.Create((first, second) => CardHandComparer.ComparePokerRank(first, second) switch
    {
        CardHandCompareResult.Win => 1,
        CardHandCompareResult.Lose => -1,
        _ => 0,
    });

    public IReadOnlyList<int> Low => low;

    public IReadOnlyList<int> High => high;

    /// <summary>The low hand first.</summary>
    public IReadOnlyList<int> Cards => [.. low, .. high];

    public CardHand LowRank => field ??= Joker.Rank(low);

    public CardHand HighRank => field ??= Joker.Rank(high);

    /// <summary>The high hand outranks the low one. Any other setting is a foul.</summary>
    public bool IsQualified => _strength.Compare(HighRank, LowRank) > 0;

    /// <summary>Cards as they are dealt: the first two are the low hand.</summary>
    public static SetHand AsDealt(IReadOnlyList<int> cards) => new([.. cards.Take(LowCount)], [.. cards.Skip(LowCount)]);

    /// <summary>The one with the best low hand, then with the best high hand; the first among equals.</summary>
    internal static SetHand Best(IEnumerable<SetHand> settings) =>
        settings.OrderByDescending(set => set.LowRank, _strength).ThenByDescending(set => set.HighRank, _strength).First();

    /// <summary>The 21 ways to set these cards, from those that move the fewest.</summary>
    internal IEnumerable<SetHand> AllSettings()
    {
        var cards = Cards;
        return from first in Enumerable.Range(0, CardCount)
               from second in Enumerable.Range(first + 1, CardCount - first - 1)
               select new SetHand([cards[first], cards[second]], [.. cards.Where((_, place) => place != first && place != second)]);
    }

    /// <summary>The swaps that lead to another setting of the same cards.</summary>
    public IReadOnlyList<PaiGowMove> MovesTo(SetHand other) => [.. low.Except(other.Low).Zip(high.Except(other.High), (from, to) => new PaiGowMove(from, to))];
}
