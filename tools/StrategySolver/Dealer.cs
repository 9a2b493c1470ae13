namespace StrategySolver;

/// <summary>How a dealer with one up card ends, exactly, for any shoe.</summary>
sealed class Dealer
{
    const int Bust = 22;

    /// <summary>Cards with which the dealer ends without a blackjack, and in how many orders they can be drawn.</summary>
    readonly (int[] Cards, int Orders, int Total)[] _draws;
    readonly Dictionary<Shoe, double[]> _chances = [];

    public Dealer(int up, bool hitsSoft17)
    {
        Up = up;
        _draws = [.. Draw(Hand.Of(up), []).GroupBy(draw => string.Join(' ', draw.Cards)).Select(alike => (alike.First().Cards, alike.Count(), alike.First().Total))];

        IEnumerable<(int[] Cards, int Total)> Draw(Hand hand, int[] cards)
        {
            if (hand.Total < 17 || hitsSoft17 && hand is { Total: 17, IsSoft: true })
                return Enumerable.Range(1, 10).SelectMany(card => Draw(hand.With(card), [.. cards, card]));
            return hand.Total == 21 && cards.Length == 1 ? [] : [([.. cards.Order()], Math.Min(hand.Total, Bust))];
        }
    }

    public int Up { get; }

    public double BlackjackChance(Shoe shoe) => Up switch { 1 => shoe.Chance(10), 10 => shoe.Chance(1), _ => 0 };

    /// <summary>What a total wins when it stands; the dealer's blackjacks count as nothing.</summary>
    public double WinOf(int total, Shoe shoe)
    {
        if (total > 21) return BlackjackChance(shoe) - 1;
        if (!_chances.TryGetValue(shoe, out var chances)) _chances[shoe] = chances = ChancesOfTotals(shoe);
        double win = chances[Bust];
        for (int dealer = 17; dealer <= 21; dealer++) win += Math.Sign(total - dealer) * chances[dealer];
        return win;
    }

    double[] ChancesOfTotals(Shoe shoe)
    {
        var chances = new double[Bust + 1];
        foreach (var (cards, orders, total) in _draws)
        {
            double chance = orders;
            for (int i = 0, alike = 0; i < cards.Length; i++)
            {
                alike = i > 0 && cards[i] == cards[i - 1] ? alike + 1 : 0;
                chance *= (double)(shoe[cards[i]] - alike) / (shoe.Count - i);
            }
            chances[total] += chance;
        }
        return chances;
    }
}
