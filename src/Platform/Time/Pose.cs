/*
 * Holds six drawn values, which callers either set at once or run to a target through tweens on
 * the timeline. Each kind of motion has one slot, and both ways in stop the tween held there
 * first, so an older motion cannot overwrite a newer one. Each write, direct or from a tween, ends
 * in Set, which changes the value and asks the clock to call the view. The clock gathers its
 * listeners in a set, so several changes before a frame lead to one OnFrame.
 */
namespace Platform.Time;

/// <summary>
/// Where and how a moving thing stands. A new motion of one kind replaces the one under way;
/// the screen learns of changes once a frame.
/// </summary>
public sealed class Pose(Timeline timeline, IFrameListener view)
{
    /// <summary>
    /// A finished or stopped tween stays in its slot, so a slot that is not null does not yet mean
    /// motion. A tween counts as running from its creation, its delay included.
    /// </summary>
    Tween? _move, _scaling, _turning, _flipping, _fading;

    public double X { get; private set; }
    public double Y { get; private set; }
    public double Scale { get; private set; } = 1;

    /// <summary>Degrees, clockwise.</summary>
    public double Turn { get; private set; }

    /// <summary>Width against full width: a card on its edge has 0.</summary>
    public double Flip { get; private set; } = 1;

    public double Opacity { get; private set; } = 1;

    /// <summary>True while place, size or turn change.</summary>
    public bool IsMoving => _move is { IsRunning: true } || _scaling is { IsRunning: true } || _turning is { IsRunning: true };

    public void Place(double x, double y)
    {
        _move?.Stop();
        SetPlace(x, y);
    }

    public void SetScale(double scale)
    {
        _scaling?.Stop();
        Set(() => Scale = scale);
    }

    public void SetTurn(double degrees)
    {
        _turning?.Stop();
        Set(() => Turn = degrees);
    }

    public void SetFlip(double width)
    {
        _flipping?.Stop();
        Set(() => Flip = width);
    }

    public void SetOpacity(double opacity)
    {
        _fading?.Stop();
        Set(() => Opacity = opacity);
    }

    public Tween MoveTo(double x, double y, double seconds, Ease? ease = null, double delay = 0, Action? then = null)
    {
        _move?.Stop();
        // The start is read now and not after the delay. Progress is already eased and may pass 1:
        // at 1.1 a move from 100 to 200 stands at 210.
        double fromX = X, fromY = Y;
        return _move = timeline.Tween(seconds, p => SetPlace(fromX + (x - fromX) * p, fromY + (y - fromY) * p), ease, delay, then);
    }

    public Tween ScaleTo(double scale, double seconds, Ease? ease = null, double delay = 0, Action? then = null)
    {
        _scaling?.Stop();
        return _scaling = Run(Scale, scale, v => Scale = v, seconds, ease, delay, then);
    }

    public Tween TurnTo(double degrees, double seconds, Ease? ease = null, double delay = 0, Action? then = null)
    {
        _turning?.Stop();
        return _turning = Run(Turn, degrees, v => Turn = v, seconds, ease, delay, then);
    }

    public Tween FlipTo(double width, double seconds, Ease? ease = null, double delay = 0, Action? then = null)
    {
        _flipping?.Stop();
        return _flipping = Run(Flip, width, v => Flip = v, seconds, ease, delay, then);
    }

    public Tween FadeTo(double opacity, double seconds, Ease? ease = null, double delay = 0, Action? then = null)
    {
        _fading?.Stop();
        return _fading = Run(Opacity, opacity, v => Opacity = v, seconds, ease, delay, then);
    }

    Tween Run(double from, double to, Action<double> set, double seconds, Ease? ease, double delay, Action? then) =>
        timeline.Tween(seconds, p => Set(() => set(from + (to - from) * p)), ease, delay, then);

    void SetPlace(double x, double y) => Set(() => (X, Y) = (x, y));

    /// <summary>
    /// The change comes first because the request may raise Woken at once, and its handlers would
    /// otherwise meet the old value.
    /// </summary>
    void Set(Action change)
    {
        change();
        timeline.Clock.NotifyOnFrame(view);
    }
}
