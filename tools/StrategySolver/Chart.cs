namespace StrategySolver;

/// <summary>Writes the best play of every first two cards as the trainer reads it: a line for each hand, cells apart by tabs.</summary>
static class Chart
{
    /// <summary>The table for four decks and more is that of the commonest shoe.</summary>
    const int DecksInAShoe = 6;

    public static readonly int[] UpCards = [2, 3, 4, 5, 6, 7, 8, 9, 10, 1];

    public static string Write(BlackjackTrainerRules rules, Dealer[] dealers)
    {
        var full = new Shoe(rules.Deck >= 4 ? DecksInAShoe : rules.Deck);
        var columns = dealers.Select(dealer => (Value: new Expectation(rules, dealer), Shoe: full.Without(dealer.Up))).ToArray();
        string[] lines =
        [
            rules.Name,
            Heading("Hard"),
            .. Enumerable.Range(5, 17).Select(total => Row($"{total}", HardHands(total))),
            Heading("Soft"),
            .. Enumerable.Range(2, 9).Select(card => Row($"A,{card}", card == 10 ? [] : [(1, card)])),
            Heading("Pair"),
            .. UpCards.Select(card => Row($"{NameOf(card)},{NameOf(card)}", [(card, card)])),
        ];
        return string.Join('\n', lines) + '\n';

        // A row without hands is a 20 or 21 that leaves nothing to decide.
        string Row(string label, (int, int)[] hands) =>
            string.Join('\t', columns.Select(column => hands is [] ? "S" : BestPlay(column.Value, column.Shoe, hands)).Prepend(label));
    }

    /// <summary>One play for all hands of a total: each counts as often as it is dealt.</summary>
    static string BestPlay(Expectation value, Shoe shoe, (int First, int Second)[] hands)
    {
        double hit = Sum(value.Hit), stand = Sum(value.Stand), doubled = Sum(value.Double), surrender = Sum((_, rest) => value.Surrender(rest));
        double split = hands is [var (first, second)] && first == second ? Sum((_, rest) => value.Split(first, rest)) : double.NegativeInfinity;
        double plain = Math.Max(hit, stand), best = Math.Max(plain, Math.Max(doubled, split));
        string otherwise = hit > stand ? "H" : "S";
        string play = best == split ? "P" : best == plain ? otherwise : "D" + otherwise;
        return surrender > best ? "R" + play : play;

        double Sum(Func<Hand, Shoe, double> valueOf) => hands.Sum(hand =>
            shoe[hand.First] * shoe[hand.Second] * valueOf(Hand.Of(hand.First).With(hand.Second), shoe.Without(hand.First).Without(hand.Second)));
    }

    static (int, int)[] HardHands(int total) => [.. from low in Enumerable.Range(2, 8) let high = total - low where low < high && high <= 10 select (low, high)];

    static string Heading(string kind) => string.Join('\t', UpCards.Select(NameOf).Prepend(kind));

    static string NameOf(int card) => card == 1 ? "A" : $"{card}";
}
