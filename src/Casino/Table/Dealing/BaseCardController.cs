using static Platform.Time.Wait;

namespace Casino.Table.Dealing;

/// <summary>
/// Hands out a table's cards and sweeps them away. A card is free while it is hidden: the table makes as many as it ever
/// shows at once. Where they lie is known by the <see cref="CardRow"/>s.
/// </summary>
public class BaseCardController(PieceLayer layer) : BaseUiController
{
    readonly List<Card> _listCard = [];
    readonly List<Card> _onTable = [];

    /// <summary>A card has left the table, or its row for another.</summary>
    internal event Action<Card>? Taken;

    /// <summary>All cards are about to be swept away.</summary>
    internal event Action? Sweeping;

    /// <summary>Where a card waits before it is dealt: in the shoe.</summary>
    public Place HolePos { get; set; } = Shoe.NextCard();

    /// <summary>Where cards go after a hand, out of sight.</summary>
    public Place TrapPos { get; set; } = new() { X = 640, Y = -130, Edge = FrameEdge.Top };

    /// <summary>Seconds that a card is on its way at normal speed.</summary>
    public double TimeCardMove { get; set; } = .35;

    /// <summary>The part of that time after which the next card of a sweep follows.</summary>
    public double SweepPace { get; set; } = .5;

    /// <summary>A table whose cards can do more makes its own.</summary>
    public Func<Card> MakeCard { get; set; } = () => new Card();

    /// <summary>In the order of their dealing; not those that are being swept.</summary>
    public IReadOnlyList<Card> CardsOnTable => _onTable;

    /// <summary>The last sweep of the whole table, which may still run; null before the first.</summary>
    internal Sequence? Sweep { get; private set; }

    public override void SetSpeed(double speed)
    {
        base.SetSpeed(speed);
        foreach (var card in _listCard) card.Speed = speed;
    }

    /// <summary>A card that lies face down in the shoe, ready to be dealt.</summary>
    public Card GetCard(int id)
    {
        var card = _listCard.Find(card => !card.IsVisible) ?? AddCard();
        card.IsVisible = true;
        card.ID = id;
        card.LayAt(HolePos);
        _onTable.Add(card);
        return card;
    }

    /// <summary>Sweeps the table: the cards fly off one after another. Its rows are empty at once.</summary>
    public Sequence AnimMoveAllCardToPot(bool lastFirst = false)
    {
        Sweeping?.Invoke();
        return Sweep = MoveListCardToPot(lastFirst ? CardsOnTable.Reverse() : CardsOnTable);
    }

    /// <summary>Sweeps some cards away; it ends when the last one is gone.</summary>
    /// <param name="to">Where they vanish; out of sight, if null.</param>
    public Sequence MoveListCardToPot(IEnumerable<Card> listCard, Place? to = null)
    {
        Card[] cards = [.. listCard.Intersect(_onTable)];
        foreach (var card in cards)
        {
            _onTable.Remove(card);
            Take(card);
        }
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            foreach (var card in cards)
            {
                card.MoveToPos(to ?? TrapPos, Speed * TimeCardMove, () => card.IsVisible = false);
                yield return Seconds(Speed * TimeCardMove * SweepPace);
            }
            if (cards.Length > 0) yield return Seconds(Speed * TimeCardMove * (1 - SweepPace));
            yield return OneFrame;
        }
    }

    /// <summary>A card is gone where it lies.</summary>
    public void Remove(Card card)
    {
        _onTable.Remove(card);
        Take(card);
        card.IsVisible = false;
    }

    /// <summary>Lights some cards and dims all others.</summary>
    /// <param name="isWin">They count for the player, not for the dealer or in a lost bet.</param>
    public void Light(IEnumerable<Card> counting, bool isWin)
    {
        var lit = counting.ToHashSet();
        foreach (var card in _onTable)
        {
            if (lit.Contains(card)) card.DoHightLightEffect(isWin);
            else card.DoBlackoutEffect(true);
        }
    }

    public void ResetHightLight()
    {
        foreach (var card in _onTable) card.DoNormalEffect(true);
    }

    /// <summary>The cards with some identifiers, each as often as it is named: a shoe of several decks holds twins.</summary>
    public static IReadOnlyList<Card> Find(IEnumerable<int> ids, IEnumerable<Card> among)
    {
        var wanted = ids.ToList();
        return [.. among.Where(card => wanted.Remove(card.ID))];
    }

    internal void Take(Card card) => Taken?.Invoke(card);

    Card AddCard()
    {
        var card = MakeCard();
        card.Speed = Speed;
        _listCard.Add(card);
        layer.Children.Add(card);
        return card;
    }
}
