using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>The seconds left for an answer. It stands still while anything covers the table, and a moment longer.</summary>
public sealed class Countdown : SceneControl
{
    const double Diameter = 124, RingInset = 4.5, RingWidth = 5;

    readonly Arc _ring = new() { Thickness = RingWidth, Margin = new Thickness(RingInset) };

    readonly TextBlock _timeText = new()
    {
        Classes = { "ticking" },
        FontSize = 40,
        FontWeight = FontWeight.SemiBold,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public Countdown() : base(TimeBase.Real)
    {
        (Width, Height, IsVisible, IsHitTestVisible) = (Diameter, Diameter, false, false);
        var track = new Avalonia.Controls.Shapes.Ellipse { Stroke = Palette.Get("Ivory14"), StrokeThickness = RingWidth, Margin = _ring.Margin };
        Content = new Border { CornerRadius = new CornerRadius(Diameter / 2), Background = Palette.Get("Pill"), Child = new Panel { Children = { track, _ring, _timeText } } };
    }

    /// <param name="timeOut">Not called when the countdown is stopped or hidden before.</param>
    public void ShowTimer(double seconds, Action timeOut)
    {
        IsVisible = true;
        Play(Count(seconds, timeOut));
    }

    /// <summary>It stays in sight with the time that was left.</summary>
    public void Stop() => Timeline.Stop();

    IEnumerable<Wait> Count(double seconds, Action timeOut)
    {
        foreach (var wait in TimeLimit.Count(Timeline, seconds, left => Show(left, left / seconds))) yield return wait;
        timeOut();
    }

    void Show(double left, double part)
    {
        int tenths = (int)Math.Ceiling(10 * (decimal)left);
        _timeText.Text = (tenths / 10m).ToString(CultureInfo.InvariantCulture);
        (_ring.Brush, _ring.Part) = (TurnRing.BrushOf(part), Math.Min(part, .999));
    }
}
