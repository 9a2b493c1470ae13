/*
 * Draws a trail of dots along the control's rounded outline, all from one number, _laps. DoAnim
 * tweens it from 0 to Laps, MoveTo stores it and asks for a redraw, and Render turns it into
 * positions and brightness.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Shell.Chooser;

/// <summary>A spark with a tail that runs clockwise round the icon of a new game, three times, and dies down.</summary>
public sealed class ChangeGamePanelNewGameEffect : Control
{
    const int Laps = 3, TailDots = 40;
    const double LapTime = 2.4, DotStep = 2, Corner = 21;

    Tween? _run;
    double _laps;

    public void DoAnim(Timeline timeline)
    {
        _run?.Stop();
        _run = timeline.Tween(Laps * LapTime, p => MoveTo(p * Laps), Eases.Linear, delay: .7);
    }

    public void EndAnim()
    {
        _run?.Stop();
        MoveTo(0);
    }

    public override void Render(DrawingContext context)
    {
        // Rises over the first quarter lap and falls over the last: .4 at _laps .1, and 1 from .25
        // to 2.75.
        double glow = Math.Min(1, 4 * Math.Min(_laps, Laps - _laps));
        if (glow <= 0) return;
        var path = new RectangleGeometry(new Rect(Bounds.Size), Corner, Corner);
        double length = path.ContourLength;
        for (int i = 0; i < TailDots; i++)
        {
            // The added lap keeps the distance positive near the start, where the last dot trails
            // by 78.
            if (!path.TryGetPointAtDistance(((_laps + 1) * length - i * DotStep) % length, out var at)) continue;
            double strength = 1 - (double)i / TailDots, radius = .6 + 2.2 * strength * strength;
            context.DrawEllipse(new SolidColorBrush(Color.FromRgb(0xF7, 0xE3, 0xB4), glow * strength), null, at, radius, radius);
        }
    }

    void MoveTo(double laps)
    {
        _laps = laps;
        InvalidateVisual();
    }
}
