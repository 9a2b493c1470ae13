using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>
/// Marks the open bet spot: it glows, and a spark with a fading tail runs round it. Both come to rest when nobody
/// does anything, so that a waiting table draws no frames.
/// </summary>
public sealed class BaseTrailController : SceneControl
{
    /// <summary>Seconds after which the spark stands still.</summary>
    public const double RestAfter = 30;

    const double RoundSeconds = 2.4, BreathSeconds = 1.6;
    const int Breaths = 3;

    readonly TrailSpark _spark = new();
    readonly Canvas _glows = new();
    Tween? _running;
    double _angle;

    public BaseTrailController()
    {
        IsVisible = IsHitTestVisible = false;
        Content = new Panel { Children = { _glows, _spark } };
    }

    /// <summary>Opens spots: all glow, and the spark goes on round the first, from the angle it had.</summary>
    public void MoveToPos(params BetSpot[] spots)
    {
        var first = spots[0];
        var room = SpotGlow.SizeAround(first);
        (Width, Height) = (room.Width, room.Height);
        FramePanel.SetCentre(this, first.Middle);
        _spark.Radii = first.Ring / 2;
        _spark.Show(_angle);
        _glows.Children.Clear();
        foreach (var spot in spots)
        {
            var glow = new SpotGlow(spot);
            Canvas.SetLeft(glow, spot.Middle.X - first.Middle.X + (Width - glow.Width) / 2);
            Canvas.SetTop(glow, spot.Middle.Y - first.Middle.Y + (Height - glow.Height) / 2);
            _glows.Children.Add(glow);
        }
        Timeline.Stop();
        IsVisible = true;
        Timeline.Decorate(Breaths * BreathSeconds, p => _glows.Opacity = .8 + .2 * Math.Cos(2 * Math.PI * Breaths * p));
        Run();
    }

    public void Dissmiss() => IsVisible = false;

    /// <summary>Somebody is there: the spark runs on.</summary>
    public void Wake()
    {
        if (IsVisible && _running is not { IsRunning: true }) Run();
    }

    void Run()
    {
        double from = _angle;
        _running = Timeline.Decorate(RestAfter, p => _spark.Show(_angle = from - p * RestAfter / RoundSeconds * 360));
    }
}
