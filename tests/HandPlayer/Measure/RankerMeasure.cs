/*
 * Deals random hands up front, then ranks them over and over for a fixed time and prints the rate,
 * once for five cards and once for seven.
 */
using System.Diagnostics;

namespace HandPlayer.Measure;

/// <summary>How many hands the ranker does in a second on one core.</summary>
public static class RankerMeasure
{
    const int Deals = 4096;
    const double Seconds = 1;

    public static void Run()
    {
        Measure("five cards", 5);
        Measure("best five of seven", 7);
    }

    static void Measure(string what, int cardCount)
    {
        var chance = new RandomSource(seed: 1);
        // ToArray deals here, once; a lazy sequence would deal anew in each pass and be timed
        // along with the ranking.
        var deals = Enumerable.Range(0, Deals).Select(_ => Deal(chance, cardCount)).ToArray();
        CountIn(Seconds, deals); // lets the compiler finish its work
        Console.WriteLine($"{what}: {CountIn(Seconds, deals) / Seconds / 1e6:0.0} million hands a second");
    }

    static long CountIn(double seconds, List<int>[] deals)
    {
        long count = 0;
        // The clock is read only between passes, so the last one may overrun a little and still
        // counts in full: 1000 passes make 4,096,000 hands.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < seconds; count += deals.Length)
            foreach (var cards in deals) CardHandRanker.CalculateHandRankFromListCardID(cards);
        return count;
    }

    static List<int> Deal(RandomSource chance, int cardCount)
    {
        var deck = CardUtils.GenerateRandomDeck(1);
        return [.. Enumerable.Range(0, cardCount).Select(_ =>
        {
            int place = chance.Number(0, deck.Count), card = deck[place];
            // Without this a card could come twice in one hand.
            deck.RemoveAt(place);
            return card;
        })];
    }
}
