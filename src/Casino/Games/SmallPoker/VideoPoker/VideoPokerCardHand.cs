using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>Five cards that never leave their places, with their hold marks and the plate of a win.</summary>
public sealed class VideoPokerCardHand : BaseUiController
{
    const double BetweenLights = .1;

    readonly Card[] _cards = [.. Enumerable.Range(0, CardHand.HAND_LIMIT).Select(_ => new Card { TimeFlipCard = .3 })];
    readonly Border[] _holdMarks = [.. Enumerable.Range(0, CardHand.HAND_LIMIT).Select(_ => MakeHoldMark())];
    VideoPokerCardHandResultPanel _plate = null!;

    /// <summary>A card that lies face up was tapped; told by its place.</summary>
    public event Action<int>? CardTapped;

    public Point Centre { get; set; }

    public double CardWidth { get; set; }

    /// <summary>From one card to the next.</summary>
    public double Step { get; set; }

    /// <summary>The hand on which cards are held. Hand files call them Hand-0 to Hand-4.</summary>
    public bool IsFront { get; set; }

    public Card this[int place] => _cards[place];

    public override void EndInit()
    {
        base.EndInit();
        double half = CardWidth * CardsSpriteHolder.Height / 2;
        var layer = new PieceLayer();
        var marks = new FramePanel { IsHitTestVisible = false, Children = { (_plate = new VideoPokerCardHandResultPanel(IsFront)) } };
        FramePanel.SetCentre(_plate, Centre + new Point(0, half + (IsFront ? 8 : -6)));
        layer.Children.AddRange(_cards);
        Content = new Panel { Children = { layer, marks } };
        if (!IsFront) return;

        marks.Children.AddRange(_holdMarks);
        foreach (var (place, card) in _cards.Index())
        {
            FramePanel.SetCentre(_holdMarks[place], new Point(PlaceOf(place).X, Centre.Y - half - 4));
            AutomationProperties.SetAutomationId(card, $"Hand-{place}");
            card.Cursor = new Cursor(StandardCursorType.Hand);
            card.PointerPressed += (_, e) => { if (e.Properties.IsLeftButtonPressed && !card.IsCardBack()) CardTapped?.Invoke(place); };
        }
    }

    public override void SetSpeed(double speed)
    {
        base.SetSpeed(speed);
        foreach (var card in _cards) card.Speed = speed;
    }

    public void SetEnableTouch(bool active)
    {
        foreach (var card in _cards) card.IsHitTestVisible = active;
    }

    /// <summary>Five backs, and nothing on them.</summary>
    public void Reset()
    {
        Timeline.Stop();
        _plate.Dismiss();
        foreach (var mark in _holdMarks) mark.IsVisible = false;
        FoldUnHoldCard();
    }

    /// <summary>Turns the dealt cards up, one after another.</summary>
    public Sequence SetInfoStartGame(IReadOnlyList<int> listCardID) => Play(EachPlace(place => SetCardAtIndex(place, listCardID[place]), .2));

    public void SetCardAtIndex(int place, int cardID, bool willPlaySound = true)
    {
        _cards[place].ID = cardID;
        _cards[place].AnimFlipCard(isSilent: !willPlaySound);
    }

    /// <summary>The back shows at once, also in the middle of a turn.</summary>
    public void FoldCardAtIndex(int place)
    {
        var card = _cards[place];
        card.IsVisible = false; // a hidden card drops all that it was doing
        card.IsVisible = true;
        card.LayAt(PlaceOf(place));
        card.ResetCard();
    }

    public void FoldUnHoldCard()
    {
        foreach (int place in Enumerable.Range(0, _cards.Length).Except(GetListHoldingCard())) FoldCardAtIndex(place);
    }

    /// <summary>Tells whether the card is held now.</summary>
    public bool ToggleHold(int place) => _holdMarks[place].IsVisible ^= true;

    public IReadOnlyList<int> GetListHoldingCard() => [.. Enumerable.Range(0, _cards.Length).Where(place => _holdMarks[place].IsVisible)];

    public void ShowLoseHand() => ShowWinHand([]);

    /// <summary>Card by card, those that make the hand are lit and the others dimmed.</summary>
    public void ShowWinHand(IReadOnlyList<int> counting) => Play(EachPlace(place =>
    {
        if (counting.Contains(_cards[place].ID)) _cards[place].DoHightLightEffect(isMyUser: true);
        else _cards[place].DoBlackoutEffect(true);
    }, BetweenLights));

    public void ShowResultPanel(VideoPokerHandResult result) => _plate.Show(result);

    protected override void OnStart() => Messenger.AddListener(MessengerDefine.OnChangeCardBack, () =>
    {
        foreach (var card in _cards.Where(card => card.IsCardBack())) card.ApplyImage();
    });

    static Border MakeHoldMark() => new()
    {
        Classes = { "pill", "gold" },
        Width = 88,
        Height = 30,
        CornerRadius = new CornerRadius(15),
        IsVisible = false,
        Child = new TextBlock { Text = "HOLD", FontSize = 16, FontWeight = FontWeight.Bold, LetterSpacing = 1.4 },
    };

    Place PlaceOf(int place) => new() { X = Centre.X + (place - 2) * Step, Y = Centre.Y, CardWidth = CardWidth };

    IEnumerable<Wait> EachPlace(Action<int> act, double interval)
    {
        for (int place = 0; place < _cards.Length; place++)
        {
            act(place);
            yield return Wait.Seconds(Speed * interval);
        }
    }
}
