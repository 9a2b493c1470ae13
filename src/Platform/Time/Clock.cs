namespace Platform.Time;

/// <summary>
/// The one clock of the program: game time, which can be scaled and stand still, and real time.
/// Whoever drives it calls <see cref="Advance"/>; between two calls nothing moves.
/// </summary>
public sealed class Clock
{
    const long TicksPerSecond = TimeSpan.TicksPerSecond;

    readonly PriorityQueue<Due, (long Time, long Order)> _gameQueue = new();
    readonly PriorityQueue<Due, (long Time, long Order)> _realQueue = new();
    readonly List<Tween> _tweens = [];
    readonly HashSet<IFrameListener> _changed = [];
    long _game, _real, _order;
    double _timeScale = 1, _lastDecorated;
    bool _advancing;

    /// <summary>Raised when something new is due or has moved: the driver may be asleep.</summary>
    public event Action? Woken;

    /// <summary>Seconds of game time since the start.</summary>
    public double GameTime => (double)_game / TicksPerSecond;

    /// <summary>Seconds of real time since the start.</summary>
    public double RealTime => (double)_real / TicksPerSecond;

    /// <summary>How fast game time runs against real time; 0 stands still.</summary>
    public double TimeScale
    {
        get => _timeScale;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            _timeScale = value;
            Woken?.Invoke();
        }
    }

    /// <summary>True while something other than a decoration changes from frame to frame.</summary>
    public bool IsMoving => _changed.Count > 0 || _tweens.Exists(t => !t.IsDecoration && IsUnderWay(t));

    /// <summary>Real seconds from one drawing of decorations to the next, while nothing else moves.</summary>
    public double DecorationPause { get; set; }

    /// <summary>Real seconds until decorations are to be drawn again; null when none is running.</summary>
    public double? UntilNextDecoration =>
        _tweens.Exists(t => t.IsDecoration && IsUnderWay(t)) ? Math.Max(0, _lastDecorated + DecorationPause - RealTime) : null;

    /// <summary>Real seconds until the next wait ends; null when nothing is awaited.</summary>
    public double? UntilNextDue => NextDue() is { } next ? (double)next.RealTicks / TicksPerSecond : null;

    /// <summary>True within <see cref="Hurry"/>: nobody sees or hears what happens.</summary>
    public bool IsHurrying { get; private set; }

    /// <summary>Lets game time alone leap from wait to wait, also when it stands still, until something is so.</summary>
    /// <param name="mostSeconds">Game time after which it gives up.</param>
    public void Hurry(Func<bool> until, double mostSeconds)
    {
        long end = _game + (long)(mostSeconds * TicksPerSecond);
        IsHurrying = true;
        try
        {
            while (!until() && _gameQueue.TryPeek(out var due, out var at) && at.Time <= end)
            {
                _gameQueue.Dequeue();
                if (due.IsCancelled) continue;
                _game = Math.Max(_game, at.Time);
                due.Run();
            }
        }
        finally { IsHurrying = false; }
    }

    /// <summary>Lets time pass: every wait ends at its due time and in due order, then what moves is drawn.</summary>
    public void Advance(double realSeconds)
    {
        if (_advancing) return;
        _advancing = true;
        try
        {
            long target = _real + (long)Math.Round(realSeconds * TicksPerSecond);
            while (NextDue() is { } next && _real + next.RealTicks <= target)
            {
                Pass(next.RealTicks);
                if (next.IsGame) _game = Math.Max(_game, next.Time);
                (next.IsGame ? _gameQueue : _realQueue).Dequeue().Run();
            }
            Pass(target - _real);
            DrawFrame();
        }
        finally { _advancing = false; }
    }

    /// <summary>Brings what moves to its present place without letting time pass.</summary>
    public void DrawFrame()
    {
        bool showsDecorations = IsMoving || UntilNextDecoration == 0;
        if (showsDecorations) _lastDecorated = RealTime;
        for (int i = 0; i < _tweens.Count; i++)
            if (showsDecorations || !_tweens[i].IsDecoration) _tweens[i].Show();
        _tweens.RemoveAll(t => !t.IsRunning);
        if (_changed.Count == 0) return;
        IFrameListener[] changed = [.. _changed];
        _changed.Clear();
        foreach (var listener in changed) listener.OnFrame();
    }

    /// <summary>Asks for one call at the end of the coming frame.</summary>
    public void NotifyOnFrame(IFrameListener listener)
    {
        if (_changed.Add(listener) && !_advancing) Woken?.Invoke();
    }

    internal double Now(TimeBase timeBase) => timeBase == TimeBase.Game ? GameTime : RealTime;

    internal Due Schedule(TimeBase timeBase, double seconds, Action action)
    {
        var due = new Due(action);
        long ticks = Math.Max(0, (long)Math.Round(seconds * TicksPerSecond));
        bool isGame = timeBase == TimeBase.Game;
        (isGame ? _gameQueue : _realQueue).Enqueue(due, ((isGame ? _game : _real) + ticks, _order++));
        if (!_advancing) Woken?.Invoke();
        return due;
    }

    internal void Add(Tween tween)
    {
        _tweens.Add(tween);
        if (!_advancing) Woken?.Invoke();
    }

    bool IsUnderWay(Tween tween) => tween.IsRunning && (tween.Base == TimeBase.Real || _timeScale > 0);

    void Pass(long realTicks)
    {
        _real += realTicks;
        _game += (long)(realTicks * _timeScale);
    }

    (long RealTicks, long Time, bool IsGame)? NextDue()
    {
        DropCancelled(_gameQueue);
        DropCancelled(_realQueue);
        (long RealTicks, long Time, long Order, bool IsGame)? next = null;
        if (_realQueue.TryPeek(out _, out var real))
            next = (Math.Max(0, real.Time - _real), real.Time, real.Order, false);
        if (_timeScale > 0 && _gameQueue.TryPeek(out _, out var game))
        {
            long wait = (long)Math.Ceiling(Math.Max(0, game.Time - _game) / _timeScale);
            if (next is not { } n || wait < n.RealTicks || wait == n.RealTicks && game.Order < n.Order)
                next = (wait, game.Time, game.Order, true);
        }
        return next is { } found ? (found.RealTicks, found.Time, found.IsGame) : null;
    }

    static void DropCancelled(PriorityQueue<Due, (long, long)> queue)
    {
        while (queue.TryPeek(out var due, out _) && due.IsCancelled) queue.Dequeue();
    }
}
