using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>The seconds left for an answer. It stands still while anything covers the table, and a moment longer.</summary>
public sealed class Countdown : SceneControl
{
    const double Tick = .1, Diameter = 124, RingInset = 4.5, RingWidth = 5;

    /// <summary>As long as a window takes to fade.</summary>
    const int TicksOfGrace = 5;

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
        Play(Count((int)Math.Round(seconds / Tick), timeOut));
    }

    /// <summary>It stays in sight with the time that was left.</summary>
    public void Stop() => Timeline.Stop();

    IEnumerable<Wait> Count(int ticks, Action timeOut)
    {
        for (int left = ticks, held = 0; left > 0;)
        {
            held = Run.Current.Scenes.Current!.IsCovered ? TicksOfGrace : Math.Max(0, held - 1);
            int from = left;
            Show(left, ticks);
            if (held == 0)
            {
                Timeline.Decorate(Tick, p => ShowRing((from - p) / ticks));
                left--;
            }
            yield return Wait.Seconds(Tick);
        }
        Show(0, ticks);
        timeOut();
    }

    void Show(int left, int ticks)
    {
        string text = (left / 10m).ToString(CultureInfo.InvariantCulture);
        if (_timeText.Text == text) return; // a countdown that stands still draws no frames
        _timeText.Text = text;
        ShowRing((double)left / ticks);
    }

    void ShowRing(double left) => (_ring.Brush, _ring.Part) = (TurnRing.BrushOf(left), Math.Min(left, .999));
}
