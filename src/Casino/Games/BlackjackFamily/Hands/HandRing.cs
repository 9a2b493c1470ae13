using Avalonia;
using Avalonia.Media;

namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>The spot of one hand's bet. It moves when hands are split and grows with every stack; its outline and amount glide after it.</summary>
public sealed class HandRing : BetSpot
{
    readonly TranslateTransform _amountBehind = new();
    Rect _drawn;
    Tween? _gliding;

    public HandRing() => AmountLabel.RenderTransform = _amountBehind;

    Rect Area => new(Centre - new Vector(Width / 2, Height / 2), Ring);

    /// <summary>Takes its new place at once, so that chips can be sent there.</summary>
    /// <param name="seconds">How long it is seen on its way.</param>
    public void MoveTo(double x, HandLayout layout, int stacks, Timeline timeline, double seconds)
    {
        (Width, Height, ChipWidth) = (layout.Ring + (stacks - 1) * layout.Apart, layout.Ring, layout.Chip);
        Centre = new Point(x, HandLayout.RingY);
        StackOffsets = [.. Enumerable.Range(0, stacks).Select(stack => new Point((stack - (stacks - 1) / 2.0) * layout.Apart, 0))];
        var from = _drawn;
        _gliding?.Stop();
        Show(seconds > 0 ? from : Area);
        if (seconds > 0) _gliding = timeline.Tween(seconds, p => Show(new Rect(from.TopLeft * (1 - p) + Area.TopLeft * p, from.Size * (1 - p) + Area.Size * p)));
    }

    public override void Render(DrawingContext context)
    {
        var outline = _drawn.Translate(-(Vector)Area.TopLeft);
        DrawOutline(context, outline, outline.Height / 2);
        FeltPrint.DrawCentred(context, Caption, outline.Center + new Vector(0, 83), 17, 2.6, new SolidColorBrush(Ink, .78));
    }

    void Show(Rect area)
    {
        _drawn = area;
        _amountBehind.X = area.Center.X - Centre.X;
        InvalidateVisual();
    }
}
