namespace Platform.Time;

/// <summary>A running iterator of waits. It belongs to a timeline and ends with it at the latest.</summary>
public sealed class Sequence
{
    readonly Timeline _timeline;
    readonly IEnumerator<Wait> _steps;
    Action? _ended;
    Due? _due;

    internal Sequence(Timeline timeline, IEnumerable<Wait> steps)
    {
        _timeline = timeline;
        _steps = steps.GetEnumerator();
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ends the sequence where it stands; whoever waits for it goes on.</summary>
    public void Stop() => End();

    internal void Step()
    {
        while (IsRunning)
        {
            bool hasNext;
            try { hasNext = _steps.MoveNext(); }
            catch { End(); throw; }
            if (!IsRunning) return;
            if (!hasNext) { End(); return; }
            var wait = _steps.Current;
            if (wait.Other is { } other)
            {
                if (!other.IsRunning) continue;
                other._ended += Step;
                return;
            }
            _due = _timeline.Schedule(wait.Length, Step);
            return;
        }
    }

    void End()
    {
        if (!IsRunning) return;
        IsRunning = false;
        _due?.Cancel();
        _timeline.Forget(this);
        var ended = _ended;
        _ended = null;
        ended?.Invoke();
    }
}
