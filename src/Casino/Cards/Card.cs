using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Cards;

/// <summary>
/// A card on the felt. It lies face down until it is turned; cards that are out of play are dimmed, those that make
/// a hand are outlined.
/// </summary>
public class Card : Piece
{
    const double FadeSeconds = .5;

    /// <summary>How much larger a card looks while it is turned: it comes nearer.</summary>
    const double RaisedScale = 1.06;

    static readonly IBrush _dusk = new SolidColorBrush(Color.Parse("#191206"), .3);
    static readonly IPen _line = new Pen(new SolidColorBrush(Color.Parse("#F1E8D6"), .92), 3);
    static readonly IPen _lineGround = new Pen(new SolidColorBrush(Color.Parse("#07130E"), .6), 6);

    // A card seen from the front while it turns about its upright axis at an even pace.
    static readonly Ease _toEdge = p => 1 - Math.Cos(p * Math.PI / 2), _fromEdge = p => Math.Sin(p * Math.PI / 2);

    readonly Sheet _shadow = new(CardsSpriteHolder.DrawShadow);
    readonly Sheet _liftedShadow = new(CardsSpriteHolder.DrawLiftedShadow);
    readonly Sheet _picture;
    readonly Sheet _blackout = new(DrawBlackout);
    readonly Sheet _hightLightUser = new(CardsSpriteHolder.DrawGlow);
    readonly Sheet _hightLightDealer = new(DrawOutline);
    readonly Sheet[] _fading;
    string _sprite = "";
    Tween? _lifting;
    bool _isCardBack = true;

    public Card()
    {
        _picture = new Sheet((context, card) => CardsSpriteHolder.DrawCard(context, _sprite, card));
        _fading = [_blackout, _hightLightUser, _hightLightDealer];
        foreach (var sheet in _fading.Append(_liftedShadow)) sheet.Opacity = 0;
        foreach (var sheet in (Sheet[])[_shadow, _liftedShadow, _picture, .. _fading]) VisualChildren.Add(sheet);
        foreach (var sheet in VisualChildren.Cast<Sheet>()) sheet.IsHitTestVisible = sheet == _picture; // shadow and glow reach over the neighbours
        SetWidth(126);
        ApplyImage();
    }

    /// <summary>Stretches the card's own animations; 1 is the given pace.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Seconds that turning over takes at the given pace.</summary>
    public double TimeFlipCard { get; set; } = .5;

    public CardValue Value { get; private set; }

    /// <summary>Giving a card its identifier turns it face down.</summary>
    public int ID
    {
        get => Value.ID;
        set
        {
            Value = new CardValue(value);
            SetCardBack();
        }
    }

    /// <summary>A card for a panel, where layout places it.</summary>
    public static Card FaceUp(int id, double width)
    {
        var card = new Card { ID = id };
        card.SetWidth(width);
        card.ShowNoAnim();
        return card;
    }

    public bool IsCardBack() => _isCardBack;

    public void SetCardBack()
    {
        _isCardBack = true;
        ApplyImage();
    }

    /// <summary>Face up at once.</summary>
    public void ShowNoAnim()
    {
        _isCardBack = false;
        ApplyImage();
    }

    /// <summary>Draws the side that lies up; a back is the one the player has chosen by now.</summary>
    public void ApplyImage()
    {
        _sprite = CardsSpriteHolder.GetCardSprite(ID, _isCardBack);
        _picture.InvalidateVisual();
        Fade(_blackout, IsDark ? 1 : 0, 0);
    }

    /// <summary>Turns the card face up. One that lies so already turns round once more.</summary>
    public Sequence AnimFlipCard(double delay = 0, bool isSilent = false) => Timeline.Play(TurnOver(ShowNoAnim, delay, isSilent: isSilent));

    /// <summary>Face up, by turning or at once.</summary>
    public void ShowCard(bool doAnimateFlip)
    {
        if (doAnimateFlip) AnimFlipCard();
        else ShowNoAnim();
    }

    /// <summary>Face down at once, and without any light.</summary>
    public void ResetCard()
    {
        SetCardBack();
        DoNormalEffect(false);
    }

    /// <summary>Comes out of nothing where it lies.</summary>
    public void FadeAppear()
    {
        Pose.SetOpacity(0);
        Pose.FadeTo(1, Speed * TimeFlipCard);
    }

    /// <summary>Turns the card face down.</summary>
    public Sequence FoldCard(Action? callBack = null) => Timeline.Play(TurnOver(SetCardBack, then: callBack));

    /// <summary>Lays the card down at a place, in its size and turn.</summary>
    public void LayAt(Place place)
    {
        var point = Layer.PointOf(place);
        Pose.Place(point.X, point.Y);
        Pose.SetTurn(place.Turn);
        Pose.SetScale(1);
        SetWidth(place.CardWidth);
    }

    /// <summary>Sends the card over all others to a place, whose size and turn it takes on the way.</summary>
    public void MoveToPos(Place destination, double timeMove, Action? callback = null)
    {
        SoundManager.PlaySoundEffect(AudioName.CARD_DEAL);
        ZIndex = Layer.Children.Max(piece => piece.ZIndex) + 1;
        Lift(timeMove);
        GlideTo(destination, timeMove, callback);
    }

    /// <summary>As <see cref="MoveToPos"/>, and turns face up when its time is over, wherever it was sent meanwhile.</summary>
    public void MoveToPosAndFlip(Place destination, double timeMove)
    {
        MoveToPos(destination, timeMove);
        AnimFlipCard(timeMove);
    }

    /// <summary>Slides over the felt without a sound, and stays under the cards that lie on it.</summary>
    public void GlideTo(Place destination, double timeMove, Action? callback = null)
    {
        // It has its new size at once and is only shown smaller or larger: so it lies there pixel by pixel.
        Pose.SetScale(Pose.Scale * Width / destination.CardWidth);
        SetWidth(destination.CardWidth);
        var point = Layer.PointOf(destination);
        Pose.ScaleTo(1, timeMove);
        Pose.TurnTo(destination.Turn, timeMove);
        Pose.MoveTo(point.X, point.Y, timeMove, then: callback);
    }

    /// <summary>Holds the card above all others until it is put down.</summary>
    public void PickUp()
    {
        ZIndex = Layer.Children.Max(piece => piece.ZIndex) + 1;
        _lifting?.Stop();
        SetHeight(1);
        Pose.ScaleTo(RaisedScale, .1);
    }

    /// <summary>A card that was picked up sinks down at a place.</summary>
    public void PutDown(Place destination, double timeMove, Action? callback = null)
    {
        _lifting?.Stop();
        _lifting = Timeline.Tween(timeMove, p => SetHeight(Math.Min(1, 3 * (1 - p))), Eases.Linear);
        GlideTo(destination, timeMove, callback);
    }

    /// <summary>Out of play.</summary>
    public void DoBlackoutEffect(bool doAnim) => Show(doAnim, _blackout);

    /// <summary>As it is: bright, or dim while it lies face down.</summary>
    public void DoNormalEffect(bool doAnim) => Show(doAnim, IsDark ? _blackout : null);

    /// <summary>Counts for the player, or for the dealer and in lost bets.</summary>
    public void DoHightLightEffect(bool isMyUser) => Show(true, isMyUser ? _hightLightUser : _hightLightDealer);

    bool IsDark => _isCardBack || ID == -1;

    PieceLayer Layer => (PieceLayer)Parent!;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty && !IsVisible) Rest();
    }

    IEnumerable<Wait> TurnOver(Action showOtherSide, double delay = 0, Action? then = null, bool isSilent = false)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        double half = Speed * TimeFlipCard / 2;
        if (!isSilent) SoundManager.PlaySoundEffect(AudioName.CARD_FLIP);
        Lift(2 * half);
        Pose.ScaleTo(RaisedScale, half, _fromEdge);
        Pose.FlipTo(0, half, _toEdge);
        yield return Wait.Seconds(half);
        showOtherSide();
        Pose.ScaleTo(1, half, _toEdge);
        Pose.FlipTo(1, half, _fromEdge, then: then);
    }

    /// <summary>The shadow falls farther away until the card lies down again.</summary>
    void Lift(double seconds)
    {
        _lifting?.Stop();
        _lifting = Timeline.Tween(seconds, p => SetHeight(Math.Min(1, 8 * Math.Min(p, 1 - p))), Eases.Linear);
    }

    void SetHeight(double height) => (_shadow.Opacity, _liftedShadow.Opacity) = (1 - height, height);

    /// <summary>What a hidden card was in the middle of is forgotten.</summary>
    void Rest()
    {
        SetHeight(0);
        Pose.SetFlip(1);
        Pose.SetOpacity(1);
        Show(false, null);
    }

    /// <summary>Brings one effect up and takes the others back, each from where it is.</summary>
    void Show(bool doAnim, Sheet? effect)
    {
        foreach (var sheet in _fading) Fade(sheet, sheet == effect ? 1 : 0, doAnim ? Speed * FadeSeconds : 0);
    }

    void Fade(Sheet sheet, double opacity, double seconds)
    {
        sheet.Fading?.Stop();
        double from = sheet.Opacity;
        if (seconds == 0 || from == opacity) sheet.Opacity = opacity;
        else sheet.Fading = Timeline.Tween(seconds, p => sheet.Opacity = from + (opacity - from) * p);
    }

    void SetWidth(double width) => (Width, Height) = (width, width * CardsSpriteHolder.Height);

    static void DrawBlackout(DrawingContext context, Rect card) =>
        context.DrawRectangle(_dusk, null, card, card.Width * CardsSpriteHolder.Corner, card.Width * CardsSpriteHolder.Corner);

    static void DrawOutline(DrawingContext context, Rect card)
    {
        double radius = card.Width * CardsSpriteHolder.Corner + 2;
        context.DrawRectangle(null, _lineGround, card.Inflate(2), radius, radius);
        context.DrawRectangle(null, _line, card.Inflate(2), radius, radius);
    }

    /// <summary>One of the layers that make a card. It is drawn once; only its strength changes.</summary>
    sealed class Sheet(Action<DrawingContext, Rect> draw) : Control
    {
        public Tween? Fading { get; set; }

        public override void Render(DrawingContext context) => draw(context, new Rect(Bounds.Size));
    }
}
