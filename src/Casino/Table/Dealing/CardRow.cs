using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Table.Dealing;

/// <summary>
/// A row of cards on the felt, dealt from the left. Hand files call its cards by its name and their place: Hand-0.
/// Seconds are those of normal speed.
/// </summary>
public sealed class CardRow : BaseUiController
{
    const double GapBeforeExtraCard = 28, GivesWayBy = 6;

    static readonly IPen _outline = new Pen(new SolidColorBrush(FeltPrint.Ivory, .3), 1.4);

    readonly List<Card> _cards = [];

    public CardRow() => IsHitTestVisible = ClipToBounds = false;

    /// <summary>A card was tapped while the row <see cref="IsTappable"/>; told by its place.</summary>
    public event Action<int>? CardTapped;

    /// <summary>The middle of the full row.</summary>
    public Point Centre
    {
        get => FramePanel.GetCentre(this) ?? default;
        set => FramePanel.SetCentre(this, value);
    }

    /// <summary>The cards of the full row. With 0 it holds any number, and stays centred as it grows.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    public double CardWidth { get; set; } = 126;

    /// <summary>From one card to the next.</summary>
    public double Step { get; set; } = 140;

    /// <summary>The cards lie one below the other.</summary>
    public bool IsColumn { get; set; }

    /// <summary>The cards close up, so that the row gets no wider than this.</summary>
    public double Widest { get; set; } = double.PositiveInfinity;

    /// <summary>Its places are printed on the felt.</summary>
    public bool HasOutlines { get; set; }

    public bool IsTappable
    {
        get;
        set
        {
            field = value;
            NameCards();
        }
    }

    public IReadOnlyList<Card> Cards => _cards;

    public IReadOnlyList<int> Ids => [.. _cards.Select(card => card.ID)];

    BaseCardController Deck
    {
        get
        {
            if (field is not null) return field;
            field = this.FindLogicalAncestorOfType<Furniture>()!.Cards;
            field.Taken += Forget;
            return field;
        }
    }

    double TimeMove => Speed * Deck.TimeCardMove;

    public Card this[Index index] => _cards[index];

    /// <summary>Where a card of the row lies.</summary>
    public Place PlaceOf(int index)
    {
        int count = Count > 0 ? Count : Math.Max(1, _cards.Count);
        double step = count > 1 ? Math.Min(Step, (Widest - CardWidth) / (count - 1)) : Step, along = (index - (count - 1) / 2.0) * step;
        return new Place { X = Centre.X + (IsColumn ? 0 : along), Y = Centre.Y + (IsColumn ? along : 0), CardWidth = CardWidth };
    }

    /// <summary>Deals one card to the next place; one that is to lie face up turns when it has arrived.</summary>
    public Card Add(int id, bool isFaceUp = false)
    {
        var card = Deck.GetCard(id);
        Take(card, turnsUp: isFaceUp);
        return card;
    }

    /// <summary>Deals cards one after another; it ends an interval after the last has left the shoe.</summary>
    public Sequence Deal(IEnumerable<int> ids, double interval = .2, bool isFaceUp = false) =>
        Play(Each([.. ids], id => Add(id, isFaceUp), interval, pausesAtEnd: true));

    /// <summary>Turns up the cards that lie face down, one after another; it ends as the last begins to turn.</summary>
    public Sequence TurnUp(double interval = .2) => TurnUp(.., interval);

    /// <inheritdoc cref="TurnUp(double)"/>
    public Sequence TurnUp(Range range, double interval = .2) =>
        Play(Each([.. _cards.Take(range).Where(card => card.IsCardBack())], card => card.AnimFlipCard(), interval, pausesAtEnd: false));

    /// <summary>Brings a card here from wherever it lies: to the end of the row, or to a place in it.</summary>
    public void Take(Card card, int? index = null, bool turnsUp = false)
    {
        Insert(card, index, turnsUp);
        if (Count == 0 || index is not null) Relay(except: card);
    }

    /// <summary>Sweeps a card away and deals another in its place; the others are left alone.</summary>
    public Card Replace(int index, int id, bool isFaceUp = false)
    {
        Deck.MoveListCardToPot([_cards[index]]);
        var card = Deck.GetCard(id);
        Insert(card, index, isFaceUp);
        return card;
    }

    /// <summary>Two cards change places, in one row or between two. Moving them there is left to the caller.</summary>
    public void Exchange(int index, CardRow other, int otherIndex)
    {
        Card mine = _cards[index], theirs = other._cards[otherIndex];
        mine.RemoveHandler(PointerPressedEvent, OnCardPressed);
        theirs.RemoveHandler(PointerPressedEvent, other.OnCardPressed);
        (_cards[index], other._cards[otherIndex]) = (theirs, mine);
        theirs.AddHandler(PointerPressedEvent, OnCardPressed);
        mine.AddHandler(PointerPressedEvent, other.OnCardPressed);
        NameCards();
        other.NameCards();
    }

    /// <summary>Lights some of its cards and dims the rest; other rows stay as they are.</summary>
    /// <param name="isWin">They count for the player, not for the dealer or in a lost bet.</param>
    public void Light(IEnumerable<int> ids, bool isWin)
    {
        var lit = BaseCardController.Find(ids, _cards);
        foreach (var card in lit) card.DoHightLightEffect(isWin);
        foreach (var card in _cards.Except(lit)) card.DoBlackoutEffect(true);
    }

    /// <summary>The cards slide a little to the left of their places.</summary>
    public void GiveWay()
    {
        foreach (var (index, card) in _cards.Index()) card.GlideTo(PlaceOf(index).Moved(new Vector(-GivesWayBy, 0)), TimeMove);
    }

    /// <summary>Deals a card that the row has no place for, a little apart; the others give way.</summary>
    public Card AddBeside(int id)
    {
        var place = PlaceOf(_cards.Count - 1).Moved(new Vector(CardWidth + GapBeforeExtraCard, 0));
        GiveWay();
        var card = Deck.GetCard(id);
        _cards.Add(card);
        card.MoveToPos(place, TimeMove);
        return card;
    }

    /// <summary>Lays the cards in another order, given by their identifiers.</summary>
    public void Sort(IEnumerable<int> ids)
    {
        var order = ids.ToList();
        Card[] sorted = [.. _cards.OrderBy(card => (uint)order.IndexOf(card.ID))];
        _cards.Clear();
        _cards.AddRange(sorted);
        Relay();
        NameCards();
    }

    /// <summary>The cards glide to their places: after the row was moved or resized, or has lost a card.</summary>
    public void Relay(double? seconds = null, Card? except = null)
    {
        foreach (var (index, card) in _cards.Index().Where(entry => entry.Item != except)) card.GlideTo(PlaceOf(index), seconds * Speed ?? TimeMove);
    }

    /// <summary>The dealer lifts a card to look at it, and lays it down again.</summary>
    public Sequence Peek(Index index, double seconds = 1)
    {
        return Play(Steps(_cards[index], PlaceOf(index.GetOffset(_cards.Count))));

        IEnumerable<Wait> Steps(Card card, Place place)
        {
            var lifted = place.Moved(new Vector(CardWidth * .14, -CardWidth * .08));
            lifted.Turn = 9;
            card.GlideTo(lifted, Speed * seconds / 4);
            yield return Seconds(Speed * seconds * 3 / 4);
            card.GlideTo(place, Speed * seconds / 4);
            yield return Seconds(Speed * seconds / 4);
        }
    }

    public override void Render(DrawingContext context)
    {
        if (!HasOutlines) return;
        var size = new Size(CardWidth, CardWidth * CardsSpriteHolder.Height);
        for (int i = 0; i < Count; i++)
        {
            var place = PlaceOf(i);
            var corner = new Point(place.X - Centre.X + (Bounds.Width - size.Width) / 2, place.Y - Centre.Y + (Bounds.Height - size.Height) / 2);
            context.DrawRectangle(null, _outline, new Rect(corner, size).Deflate(.7), 8, 8);
        }
    }

    protected override Size MeasureOverride(Size availableSize) => new(2, 2);

    void Insert(Card card, int? index, bool turnsUp)
    {
        Deck.Take(card);
        _cards.Insert(index ?? _cards.Count, card);
        card.AddHandler(PointerPressedEvent, OnCardPressed);
        var place = PlaceOf(_cards.IndexOf(card));
        if (turnsUp) card.MoveToPosAndFlip(place, TimeMove);
        else card.MoveToPos(place, TimeMove);
        NameCards();
    }

    IEnumerable<Wait> Each<T>(T[] items, Action<T> act, double interval, bool pausesAtEnd)
    {
        foreach (var (index, item) in items.Index())
        {
            act(item);
            if (pausesAtEnd || index < items.Length - 1) yield return Seconds(Speed * interval);
        }
    }

    void Forget(Card card)
    {
        if (!_cards.Remove(card)) return;
        card.RemoveHandler(PointerPressedEvent, OnCardPressed);
        card.IsHitTestVisible = false;
        AutomationProperties.SetAutomationId(card, null);
    }

    void NameCards()
    {
        foreach (var (index, card) in _cards.Index())
        {
            AutomationProperties.SetAutomationId(card, $"{Name}-{index}");
            card.IsHitTestVisible = IsTappable;
        }
    }

    void OnCardPressed(object? sender, PointerPressedEventArgs e)
    {
        if (e.Properties.IsLeftButtonPressed) CardTapped?.Invoke(_cards.IndexOf((Card)sender!));
    }
}
