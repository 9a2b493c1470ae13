using Avalonia.Automation;

namespace Casino.Table.Dealing;

/// <summary>
/// Deals a table's cards and sweeps them away. A card is free while it is hidden: the table makes as many as it ever
/// shows at once. Which card goes where is told by the table's own controller, whose layout holds the places.
/// </summary>
public abstract class BaseCardController : BaseUiController
{
    readonly List<Card> _listCard = [];
    Sequence? _sweep;

    protected BaseCardController() => IsHitTestVisible = false;

    /// <summary>Where the cards are shown; the scene gives it.</summary>
    public PieceLayer Layer { get; set; } = new();

    /// <summary>Where a card waits before it is dealt: in the shoe.</summary>
    public Place HolePos { get; set; } = Shoe.NextCard();

    /// <summary>Where cards go after a hand, out of sight.</summary>
    public Place TrapPos { get; set; } = new() { X = 640, Y = -130, Edge = FrameEdge.Top };

    /// <summary>Seconds that a card is on its way at normal speed.</summary>
    public double TimeCardMove { get; set; } = .35;

    protected IEnumerable<Card> CardsOnTable => _listCard.Where(card => card.IsVisible);

    public override void SetSpeed(double speed)
    {
        base.SetSpeed(speed);
        foreach (var card in _listCard) card.Speed = speed;
    }

    /// <summary>A card for the next deal, face down; whoever asks for it lays it somewhere.</summary>
    protected Card GetCard()
    {
        var card = _listCard.Find(card => !card.IsVisible) ?? AddCard();
        card.SetCardBack();
        card.IsVisible = true;
        return card;
    }

    /// <summary>Puts a card into the shoe.</summary>
    protected void MakeCardReady(Card card, int id)
    {
        card.ID = id;
        card.LayAt(HolePos);
    }

    /// <summary>Sweeps the table: the cards fly off one after another and are free again when it ends.</summary>
    public virtual Sequence AnimMoveAllCardToPot() => Sweep(Speed * TimeCardMove, Speed * TimeCardMove / 2);

    public void ResetHightLight()
    {
        foreach (var card in CardsOnTable) card.DoNormalEffect(true);
    }

    /// <summary>Lets a card fly off every <paramref name="interval"/> seconds. A table that is being swept is not swept twice.</summary>
    protected Sequence Sweep(double timeMove, double interval)
    {
        return _sweep is { IsRunning: true } ? _sweep : _sweep = Play(Steps());

        IEnumerable<Wait> Steps()
        {
            foreach (var card in CardsOnTable.ToArray())
            {
                card.MoveToPos(TrapPos, timeMove, () => card.IsVisible = false);
                yield return Wait.Seconds(interval);
            }
            yield return Wait.Seconds(Math.Max(0, timeMove - interval));
            yield return Wait.OneFrame;
        }
    }

    Card AddCard()
    {
        var card = new Card { Speed = Speed };
        AutomationProperties.SetAutomationId(card, $"card-{_listCard.Count}");
        _listCard.Add(card);
        Layer.Children.Add(card);
        return card;
    }
}
