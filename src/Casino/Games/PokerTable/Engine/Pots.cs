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
    /// <param name="playing">Those who have not folded, in seat order, with their hands ranked. They also play for a pot whose payers have all folded.</param>
    public IEnumerable<(Stud5Player Winner, bool IsLow, decimal Money)> Divide(IReadOnlyList<Stud5Player> playing)
    {
        // Layers that differ only in seats that have folded are one pot, with one remainder.
        var pots = _listPot.GroupBy(RivalsFor, pot => pot.Total, HashSet<Stud5Player>.CreateSetComparer());
        return from share in pots.SelectMany(pot => Shares(pot.Sum(), [.. playing.Where(pot.Key.Contains)]))
               where share.Money > 0
               group share.Money by (share.Winner, share.IsLow) into won
               select (won.Key.Winner, won.Key.IsLow, won.Sum());

        HashSet<Stud5Player> RivalsFor(Stud5Pot pot) => [.. pot.Players.Any(playing.Contains) ? pot.Players.Intersect(playing) : playing];
    }

    /// <summary>Equal shares in whole chips. What is left over goes to the first seat with the best high hand.</summary>
    static IEnumerable<(Stud5Player Winner, bool IsLow, decimal Money)> Shares(decimal pot, IReadOnlyList<Stud5Player> rivals)
    {
        Stud5Player[] high = [.. rivals.Where(player => !rivals.Any(other => Beats(other, player)))];
        int? bestLow = rivals.Min(player => player.LowHand?.HandRankLow);
        Stud5Player[] low = [.. rivals.Where(player => player.LowHand is { } hand && hand.HandRankLow == bestLow)];
        decimal side = low.Length > 0 ? pot / 2 : pot;
        (Stud5Player Winner, bool IsLow, decimal Money)[] shares =
        [
            .. high.Select(winner => (winner, false, Math.Floor(side / high.Length))),
            .. low.Select(winner => (winner, true, Math.Floor(side / low.Length))),
        ];
        shares[0].Money += pot - shares.Sum(share => share.Money);
        return shares;
    }

    /// <summary>Compares copies, for the comparer sorts the cards that it is given.</summary>
    static bool Beats(Stud5Player one, Stud5Player other) =>
        CardHandComparer.ComparePokerRank(new CardHand(one.Hand), new CardHand(other.Hand)) == CardHandCompareResult.Win;
}
