namespace Platform.Time;

/// <summary>A value on its way from 0 to 1.</summary>
public sealed class Tween
{
    readonly Timeline _timeline;
    readonly double _seconds;
    readonly Action<double> _show;
    readonly Ease _ease;
    readonly Action? _then;
    Due? _due;
    double _start;
    bool _isMoving;

    internal Tween(Timeline timeline, double seconds, Action<double> show, Ease ease, Action? then)
    {
        (_timeline, _seconds, _show, _ease, _then) = (timeline, seconds, show, ease, then);
    }

    /// <summary>It only adorns, and may be drawn less often than every frame.</summary>
    internal bool IsDecoration { get; set; }

    public bool IsRunning { get; private set; } = true;

    internal TimeBase Base => _timeline.Base;

    /// <summary>Leaves the value where it is; what should follow does not happen.</summary>
    public void Stop()
    {
        IsRunning = false;
        _due?.Cancel();
    }

    internal void Start(double delay)
    {
        if (delay > 0) _due = _timeline.Schedule(delay, Begin);
        else Begin();
    }

    internal void Show()
    {
        if (!IsRunning || !_isMoving) return;
        double progress = _seconds <= 0 ? 1 : Math.Clamp((_timeline.Now - _start) / _seconds, 0, 1);
        if (progress < 1) _show(_ease(progress));
    }

    void Begin()
    {
        _start = _timeline.Now;
        _isMoving = true;
        _show(_ease(0));
        if (!IsRunning) return;
        _due = _timeline.Schedule(_seconds, Finish);
        _timeline.Clock.Add(this);
    }

    void Finish()
    {
        IsRunning = false;
        _show(_ease(1));
        _then?.Invoke();
    }
}
