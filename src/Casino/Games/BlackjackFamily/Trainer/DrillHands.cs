using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>Makes the questions of a drill: each row of the chart against each up card, in cards picked by chance.</summary>
public static class DrillHands
{
    const int Ace = 1, Ten = 10;

    static readonly int[] _values = [2, 3, 4, 5, 6, 7, 8, 9, Ten, Ace];

    static GameRandom Chance => Run.Current.Chance;

    public static List<DrillHand> GenerateListHand(Drill drill) =>
    [
        .. from kind in drill.Kinds
           from row in RowsOf(kind)
           from upCard in _values
           let cards = kind switch
           {
               BlackjackTrainerPlayerHandKind.Hard => HardHand(row),
               BlackjackTrainerPlayerHandKind.Soft => (CardOf(Ace), CardOf(row)),
               _ => PairOf(row, drill.Rules.Deck),
           }
           select new DrillHand(cards.Item1, cards.Item2, CardOf(upCard)),
    ];

    /// <summary>A hard hand goes by its total, a soft one by the card beside the ace. A 21 asks nothing.</summary>
    static IEnumerable<int> RowsOf(BlackjackTrainerPlayerHandKind kind) => kind switch
    {
        BlackjackTrainerPlayerHandKind.Hard => Enumerable.Range(5, 16),
        BlackjackTrainerPlayerHandKind.Soft => Enumerable.Range(2, 8),
        _ => _values,
    };

    static (int, int) HardHand(int total)
    {
        while (true)
        {
            int low = Math.Max(total - Ten, Chance.Number(2, Math.Max(3, Math.Min(total, Ten) - 2)));
            int first = CardOf(low), second = CardOf(total - low);
            if (first / 4 != second / 4) return (first, second);
        }
    }

    static (int, int) PairOf(int value, int decks)
    {
        int first = CardOf(value), second;
        do second = InAnySuit(first / 4);
        while (decks == 1 && second == first);
        return (first, second);
    }

    static int CardOf(int value) => InAnySuit(value - 1 + (value == Ten ? Chance.Number(0, 4) : 0));

    static int InAnySuit(int rankIndex) => rankIndex * 4 + Chance.Number(0, 4);
}
