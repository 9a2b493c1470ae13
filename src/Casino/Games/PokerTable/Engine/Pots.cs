namespace Casino.Games.PokerTable.Engine;

/// <summary>The main pot and the side pots of one hand, and who wins them.</summary>
public sealed class Pots
{
    readonly List<Stud5Pot> _listPot = [];

    public decimal Total => _listPot.Sum(pot => pot.Total);

    /// <summary>
    /// Takes the round's totals in layers, each into the pot of exactly the seats that have paid it. What one seat
    /// alone has put in on top stays in its total.
    /// </summary>
    public void Collect(IReadOnlyList<Stud5Player> players)
    {
        while (players.Where(player => player.RoundTotal > 0).ToList() is { Count: > 1 } payers)
        {
            decimal layer = payers.Min(player => player.RoundTotal);
            var pot = _listPot.Find(pot => pot.Players.SequenceEqual(payers));
            if (pot is null) _listPot.Add(pot = new Stud5Pot(payers));
            pot.Total += layer * payers.Count;
            foreach (var player in payers) player.RoundTotal -= layer;
        }
    }

    /// <summary>What each player wins with a high and with a low hand over all pots, in the order of the first wins.</summary>
    /// <param name="playing">Those who have not folded, with their hands ranked. They also play for a pot whose payers have all folded.</param>
    /// <param name="round">Makes whole chips of a share.</param>
    public IEnumerable<(Stud5Player Winner, bool IsLow, decimal Money)> Divide(IReadOnlyList<Stud5Player> playing, Func<decimal, decimal> round)
    {
        return from share in _listPot.SelectMany(Shares)
               group share.Money by (share.Winner, share.IsLow) into won
               select (won.Key.Winner, won.Key.IsLow, won.Sum());

        IEnumerable<(Stud5Player Winner, bool IsLow, decimal Money)> Shares(Stud5Pot pot)
        {
            var rivals = pot.Players.Intersect(playing).ToList() is { Count: > 0 } payers ? payers : playing;
            Stud5Player[] high = [.. rivals.Where(player => !rivals.Any(other => Beats(other, player)))];
            int? bestLow = rivals.Min(player => player.LowHand?.HandRankLow);
            Stud5Player[] low = [.. rivals.Where(player => player.LowHand is { } hand && hand.HandRankLow == bestLow)];
            decimal side = low.Length > 0 ? pot.Total / 2 : pot.Total;
            foreach (var winner in high) yield return (winner, false, round(side / high.Length));
            foreach (var winner in low) yield return (winner, true, round(side / low.Length));
        }
    }

    /// <summary>Compares copies, for the comparer sorts the cards that it is given.</summary>
    static bool Beats(Stud5Player one, Stud5Player other) =>
        CardHandComparer.ComparePokerRank(new CardHand(one.Hand), new CardHand(other.Hand)) == CardHandCompareResult.Win;
}
