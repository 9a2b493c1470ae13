using Avalonia;
using Avalonia.Input;
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Views;

/// <summary>The seven cards of one side in their two rows. They change places by a house way, or by being dragged onto one another.</summary>
public sealed class PaiGowPokerCardController(CardRow low, CardRow high)
{
    const double TimeDrop = .3;

    Card? _held, _target;
    Vector _grip;
    bool _isFoul;

    /// <summary>Cards were swapped by hand or laid out anew.</summary>
    public event Action? Changed;

    public IReadOnlyList<Card> Cards => [.. low.Cards, .. high.Cards];

    /// <summary>The cards as they lie, or will when they have arrived.</summary>
    public SetHand Hand => new(low.Ids, high.Ids);

    public void SetInteraction(bool allow)
    {
        if (low.IsTappable == allow) return;
        Drop(onto: null);
        low.IsTappable = high.IsTappable = allow;
        foreach (var card in Cards)
        {
            card.Cursor = allow ? new Cursor(StandardCursorType.Hand) : null;
            if (allow) Listen(card);
            else StopListening(card);
        }
    }

    /// <summary>A foul dims all seven cards.</summary>
    public void ShowFoul(bool isFoul)
    {
        _isFoul = isFoul;
        foreach (var card in Cards) Unlight(card);
    }

    /// <summary>The low card goes up to the high one, which then comes down in its place.</summary>
    public IEnumerable<Wait> Switch(PaiGowMove move, double timeMove)
    {
        Card up = low.Cards.First(card => card.ID == move.OriginCard), down = high.Cards.First(card => card.ID == move.DestinationCard);
        Exchange(up, down);
        Carry(up, timeMove);
        yield return Wait.Seconds(timeMove * .7);
        Carry(down, timeMove);
        yield return Wait.Seconds(timeMove);
    }

    /// <summary>Lays the seven cards out anew, in an order decided by chance.</summary>
    public void SwitchRandomCard(double timeMove)
    {
        Drop(onto: null);
        foreach (var (place, card) in Utility.ShuffleList([.. Cards]).Index())
        {
            if (Cards[place] != card) Exchange(Cards[place], card);
            Carry(card, timeMove);
        }
        Changed?.Invoke();
    }

    void Listen(Card card)
    {
        card.PointerPressed += OnPressed;
        card.PointerMoved += OnMoved;
        card.PointerReleased += OnReleased;
        card.PointerCaptureLost += OnCaptureLost;
    }

    void StopListening(Card card)
    {
        card.PointerPressed -= OnPressed;
        card.PointerMoved -= OnMoved;
        card.PointerReleased -= OnReleased;
        card.PointerCaptureLost -= OnCaptureLost;
    }

    void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        if (_held is not null || !e.Properties.IsLeftButtonPressed) return;
        var card = (Card)sender!;
        e.Pointer.Capture(card);
        (_held, _grip) = (card, new Point(card.Pose.X, card.Pose.Y) - e.GetPosition((Visual)card.Parent!));
        card.PickUp();
    }

    void OnMoved(object? sender, PointerEventArgs e)
    {
        if (_held is not { } card || card != sender) return;
        var at = e.GetPosition((Visual)card.Parent!) + _grip;
        card.Pose.Place(at.X, at.Y);

        // The dragged card's own place is a target too; otherwise the slightest drag would swap it with the neighbour that it overlaps.
        var nearest = Cards.Where(other => Away(other) is var way && Math.Abs(way.X) < card.Width && Math.Abs(way.Y) < card.Height).MinBy(other => Away(other).Length);
        Aim(nearest == card ? null : nearest);

        Vector Away(Card other) => at - ((PieceLayer)card.Parent!).PointOf(PlaceOf(other));
    }

    void OnReleased(object? sender, PointerReleasedEventArgs e)
    {
        OnMoved(sender, e);
        Drop(_target);
    }

    void OnCaptureLost(object? sender, PointerCaptureLostEventArgs e) => Drop(onto: null);

    void Aim(Card? target)
    {
        if (target == _target) return;
        if (_target is not null) Unlight(_target);
        (_target = target)?.DoHightLightEffect(isMyUser: true);
    }

    void Drop(Card? onto)
    {
        if (_held is not { } card) return;
        _held = null;
        Aim(null);
        if (onto is null)
        {
            card.PutDown(PlaceOf(card), TimeDrop);
            return;
        }
        Exchange(card, onto);
        Carry(onto, TimeDrop);
        card.PickUp(); // stays above the card that leaves from under it
        card.PutDown(PlaceOf(card), TimeDrop, () => SoundManager.PlaySoundEffect(AudioName.CARD_SLIDE));
        Changed?.Invoke();
    }

    void Carry(Card card, double seconds)
    {
        card.PickUp();
        card.PutDown(PlaceOf(card), seconds);
    }

    void Unlight(Card card)
    {
        if (_isFoul) card.DoBlackoutEffect(true);
        else card.DoNormalEffect(true);
    }

    void Exchange(Card one, Card other) => RowOf(one).Exchange(IndexOf(one), RowOf(other), IndexOf(other));

    CardRow RowOf(Card card) => low.Cards.Contains(card) ? low : high;

    int IndexOf(Card card) => RowOf(card).Cards.TakeWhile(other => other != card).Count();

    Place PlaceOf(Card card) => RowOf(card).PlaceOf(IndexOf(card));
}
