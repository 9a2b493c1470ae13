using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Platform.Time;

namespace Casino.Look;

/// <summary>
/// The time that is left for a decision, as a ring whose end runs back to twelve o'clock. It only shows: whoever starts
/// it keeps the time. Hidden, it stops.
/// </summary>
public sealed class TurnRing : Control
{
    const double LastPart = .2, BreathSeconds = .5;
    static readonly IBrush _green = Brush.Parse("#7FBF90"), _yellow = Brush.Parse("#F0CB6E"), _red = Brush.Parse("#DB6B5C");

    readonly Timeline _timeline = new(Run.Current.Clock);
    readonly Arc _arc = new() { Thickness = 5 };

    public TurnRing()
    {
        Width = Height = 115;
        IsVisible = IsHitTestVisible = false;
        VisualChildren.Add(_arc);
    }

    /// <summary>The colour of so much time left, from 1 to 0.</summary>
    public static IBrush BrushOf(double left) => left >= .5 ? _green : left >= LastPart ? _yellow : _red;

    /// <summary>Shows the full ring and lets it run out in so many seconds of game time. Without a limit it stays full.</summary>
    public void StartCountDown(double? seconds)
    {
        _timeline.Stop();
        IsVisible = true;
        Show(1, 1);
        if (seconds is { } limit) _timeline.Decorate(limit, p => Show((1 - p) * limit, limit));
    }

    /// <summary>So many seconds are left of so many.</summary>
    public void Show(double seconds, double limit)
    {
        double left = seconds / limit;
        _arc.Brush = BrushOf(left);
        _arc.Part = Math.Min(left, .999);
        _arc.Opacity = left < LastPart ? .85 + .15 * Math.Cos(Math.PI * (limit - seconds) / BreathSeconds) : 1;
    }

    public void Dismiss() => IsVisible = false;

    public override void Render(DrawingContext context)
    {
        double radius = (Bounds.Width - _arc.Thickness) / 2;
        context.DrawEllipse(null, new Pen(Palette.Get("Pill"), _arc.Thickness + 2), new Rect(Bounds.Size).Center, radius, radius);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IsVisibleProperty && !IsVisible) _timeline.Stop();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        _timeline.Stop();
    }
}
