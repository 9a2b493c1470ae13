namespace Casino.Cards;

/// <summary>
/// Ranks hands by looking them up. Suits aside there are only 11,628 different sets of up to five ranks: the table
/// numbers them, says for each which set one more card makes of it, and knows the strength of each. So a hand costs
/// five steps, and the 21 hands in seven cards share most of theirs.
/// </summary>
static class HandTable
{
    const int Ranks = 14; // with the joker
    const int NoCard = Ranks; // the column of the null card, which changes no set
    const int Columns = 16;

    static readonly ushort[] _next;
    static readonly int[] _mixed;
    static readonly int[] _suited;

    static HandTable()
    {
        List<int[]> sets = [[]];
        var known = new Dictionary<long, ushort>();
        var next = new List<ushort>();
        for (int set = 0; sets[set].Length < CardHand.HAND_LIMIT; set++)
        {
            long counts = 0; // one digit a rank: how often it is held
            foreach (int rank in sets[set]) counts += 1L << 4 * rank;
            for (int rank = 0; rank < Columns; rank++)
                next.Add(rank < Ranks ? With(sets[set], rank, counts + (1L << 4 * rank)) : (ushort)set);
        }
        _next = [.. next];

        _mixed = new int[sets.Count];
        _suited = new int[sets.Count];
        for (int set = 0; set < sets.Count; set++)
        {
            _mixed[set] = HandStrength.Of(sets[set], isFlush: false);
            if (sets[set].Length == CardHand.HAND_LIMIT) _suited[set] = HandStrength.Of(sets[set], isFlush: true);
        }

        ushort With(int[] set, int rank, long counts)
        {
            if (known.TryGetValue(counts, out ushort number)) return number;
            int[] grown = [.. set, rank];
            Array.Sort(grown);
            sets.Add(grown);
            return known[counts] = (ushort)(sets.Count - 1);
        }
    }

    /// <summary>The strength of a hand of up to five cards.</summary>
    public static int Strength(List<CardValue> cards)
    {
        int set = 0, suit = cards.Count == CardHand.HAND_LIMIT ? ~0 : 0;
        foreach (var card in cards)
        {
            set = _next[set * Columns + Column(card.ID)];
            suit &= SuitBit(card.ID);
        }
        return suit == 0 ? _mixed[set] : _suited[set];
    }

    /// <summary>Finds the best five of six or seven cards, the first in the order of their places among equals.</summary>
    /// <param name="cards">Card identifiers.</param>
    /// <param name="best">Takes the five cards.</param>
    /// <param name="mustHoldFirstTwo">Whether the first two cards belong to every hand.</param>
    /// <param name="hasRival">Whether another hand of the same hand value was met.</param>
    /// <returns>The strength of the best hand.</returns>
    public static int FindBest(ReadOnlySpan<int> cards, Span<int> best, bool mustHoldFirstTwo, out bool hasRival)
    {
        Span<int> column = stackalloc int[cards.Length];
        Span<int> suit = stackalloc int[cards.Length];
        for (int i = 0; i < cards.Length; i++) (column[i], suit[i]) = (Column(cards[i]), SuitBit(cards[i]));

        int strongest = -1, places = 0;
        hasRival = false;
        int lastFirst = mustHoldFirstTwo ? 0 : cards.Length - 5, lastSecond = mustHoldFirstTwo ? 1 : cards.Length - 4;
        for (int a = 0; a <= lastFirst; a++)
        {
            int setA = _next[column[a]];
            for (int b = a + 1; b <= lastSecond; b++)
            {
                int setB = _next[setA * Columns + column[b]], suitB = suit[a] & suit[b];
                for (int c = b + 1; c < cards.Length - 2; c++)
                {
                    int setC = _next[setB * Columns + column[c]], suitC = suitB & suit[c];
                    for (int d = c + 1; d < cards.Length - 1; d++)
                    {
                        int setD = _next[setC * Columns + column[d]], suitD = suitC & suit[d];
                        for (int e = d + 1; e < cards.Length; e++)
                        {
                            int set = _next[setD * Columns + column[e]];
                            int strength = (suitD & suit[e]) == 0 ? _mixed[set] : _suited[set];
                            if (strength > strongest)
                            {
                                hasRival = HandStrength.HaveSameValue(strength, strongest);
                                strongest = strength;
                                places = a | b << 4 | c << 8 | d << 12 | e << 16;
                            }
                            else if (HandStrength.HaveSameValue(strength, strongest)) hasRival = true;
                        }
                    }
                }
            }
        }
        for (int i = 0; i < best.Length; i++) best[i] = cards[places >> 4 * i & 15];
        return strongest;
    }

    static int Column(int card) => (uint)card > CardValue.JOKER_ID ? NoCard : card >> 2;

    static int SuitBit(int card) => (uint)card > CardValue.JOKER_ID ? 0 : 1 << (card & 3);
}
