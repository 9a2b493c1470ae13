using Avalonia;
using Avalonia.Media;

namespace Casino.Table.Chips;

/// <summary>One chip on the felt. Its pose is the middle of its face. A new flight replaces the one before.</summary>
public sealed class ChipItem : Piece
{
    public const double UsualWidth = 82;

    /// <summary>A chip's thickness against its width.</summary>
    const double Thickness = .18;

    /// <summary>A stack of more chips is drawn no higher than one of so many, to stay clear of the cards and names above its spot.</summary>
    const int TallestStack = 4;

    /// <summary>Out of sight in the widest window.</summary>
    static readonly Point _parking = new(-5000, -5000);

    /// <summary>A stack looks laid by hand: turned chips, each pushed a little sideways.</summary>
    static readonly string[] _turns = ["", "turned-1/", "turned-2/", "turned-3/"];
    static readonly double[] _pushes = [0, 1.2, -1, .6, -1.4, .3];

    long _money;
    string _picture = "";
    bool _hasShadow;
    int _flight;

    public ChipItem() => Width = Height = UsualWidth;

    /// <summary>From the lowest chip of a stack to the one so many chips higher.</summary>
    /// <param name="count">How many chips the stack has.</param>
    public Vector Above(int level, int count)
    {
        double step = count > TallestStack ? Thickness * (TallestStack - 1) / (count - 1) : Thickness;
        return new Vector(_pushes[level % _pushes.Length] / 100, -level * step) * Width;
    }

    public long GetMoney() => _money;

    /// <param name="fromTop">How many chips lie on this one.</param>
    /// <param name="hasShadow">It lies on the felt.</param>
    public void UpdateChip(long money, int fromTop, bool hasShadow, double width)
    {
        Width = Height = width;
        _money = money;
        _picture = $"chips/{_turns[fromTop % _turns.Length]}{ChipSpriteHolder.GetChipSprite(money)}";
        _hasShadow = hasShadow;
        InvalidateVisual();
    }

    public void UpdateToken(string picture, double width)
    {
        (Width, Height, _money, _picture, _hasShadow) = (width, width, 0, picture, true);
        InvalidateVisual();
    }

    /// <summary>In use from now on, but out of sight until it is sent somewhere.</summary>
    public void Park()
    {
        LieAt(_parking);
        IsVisible = true;
    }

    public void LieAt(Point place)
    {
        _flight++;
        Pose.Place(place.X, place.Y);
    }

    /// <summary>Sends the chip off after a while; until then it goes on with what it was doing.</summary>
    /// <param name="from">Null: from where it is then.</param>
    public void Fly(Point? from, Point to, double seconds, double delay = 0, Action? leaving = null, Action? landed = null)
    {
        _flight++;
        After(delay, () =>
        {
            leaving?.Invoke();
            if (from is { } start) Pose.Place(start.X, start.Y);
            Pose.MoveTo(to.X, to.Y, seconds, then: landed);
        });
    }

    /// <summary>Does something later, unless the chip has been taken off or sent elsewhere by then.</summary>
    public void After(double seconds, Action action)
    {
        int flight = _flight;
        Timeline.After(seconds, () =>
        {
            if (flight == _flight) action();
        });
    }

    public override void Render(DrawingContext context)
    {
        if (_hasShadow) Pictures.Current.Draw(context, "chip-shadow", new Rect(-24, -4, 130, 130) * (Width / UsualWidth));
        Pictures.Current.Draw(context, _picture, new Rect(0, 0, Width, Width * 236 / 200));
    }
}
