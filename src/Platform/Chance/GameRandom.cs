namespace Platform.Chance;

/// <summary>
/// Chance that decides games: cards, dice, reels, computer players. The next cards and numbers can be laid
/// out beforehand; everything else follows from the seed.
/// </summary>
public sealed class GameRandom(int? seed = null) : RandomSource(seed)
{
    readonly Queue<int> _cards = new();
    readonly Queue<int> _numbers = new();

    /// <summary>Lays out the next cards that will be drawn.</summary>
    public void NextCards(IEnumerable<int> cards)
    {
        foreach (int card in cards) _cards.Enqueue(card);
    }

    /// <summary>Lays out the next numbers that will be drawn.</summary>
    public void NextNumbers(IEnumerable<int> numbers)
    {
        foreach (int number in numbers) _numbers.Enqueue(number);
    }

    /// <summary>Takes a card out of a deck or shoe.</summary>
    public int DrawCard(List<int> cards)
    {
        int index = _cards.TryDequeue(out int wanted) ? cards.IndexOf(wanted) : base.Number(0, cards.Count);
        if (index < 0) throw new InvalidOperationException($"Card {wanted} was laid out as the next one, but is not in the shoe.");
        int card = cards[index];
        cards.RemoveAt(index);
        return card;
    }

    public override int Number(int from, int below)
    {
        if (!_numbers.TryDequeue(out int wanted)) return base.Number(from, below);
        return wanted >= from && wanted < below
            ? wanted
            : throw new InvalidOperationException($"Number {wanted} was laid out as the next one, but {from} to {below - 1} was asked for.");
    }
}
