namespace Platform.Time;

/// <summary>
/// All that one owner has running on the clock: sequences, delayed calls and tweens. They end together
/// when the owner stops them or leaves.
/// </summary>
public sealed class Timeline(Clock clock, TimeBase timeBase = TimeBase.Game)
{
    readonly List<Sequence> _sequences = [];
    readonly List<Due> _calls = [];
    readonly List<Tween> _tweens = [];
    bool _ended;

    public Clock Clock => clock;

    public TimeBase Base => timeBase;

    /// <summary>Seconds on this timeline's clock.</summary>
    public double Now => clock.Now(timeBase);

    /// <summary>Starts a sequence; it runs up to its first wait before this call returns.</summary>
    public Sequence Play(IEnumerable<Wait> steps)
    {
        var sequence = new Sequence(this, steps);
        if (_ended) { sequence.Stop(); return sequence; }
        _sequences.Add(sequence);
        sequence.Step();
        return sequence;
    }

    /// <summary>Calls an action later, in this timeline's time.</summary>
    public void After(double seconds, Action action) => Call(timeBase, seconds, action);

    /// <summary>Calls an action later in real time, also while the table stands still.</summary>
    public void AfterReal(double seconds, Action action) => Call(TimeBase.Real, seconds, action);

    /// <summary>Runs a value from 0 to 1; <paramref name="show"/> gets it eased, once a frame and exactly at the end.</summary>
    public Tween Tween(double seconds, Action<double> show, Ease? ease = null, double delay = 0, Action? then = null)
    {
        var tween = new Tween(this, seconds, show, ease ?? Eases.House, then);
        if (_ended) { tween.Stop(); return tween; }
        _tweens.RemoveAll(t => !t.IsRunning);
        _tweens.Add(tween);
        tween.Start(delay);
        return tween;
    }

    /// <summary>A linear tween that only adorns a waiting table: where frames are costly, it gets fewer.</summary>
    public Tween Decorate(double seconds, Action<double> show, Action? then = null)
    {
        var tween = Tween(seconds, show, Eases.Linear, then: then);
        tween.IsDecoration = true;
        return tween;
    }

    /// <summary>Ends everything that runs. The timeline can be used again.</summary>
    public void Stop()
    {
        foreach (var call in _calls) call.Cancel();
        _calls.Clear();
        foreach (var tween in _tweens.ToArray()) tween.Stop();
        _tweens.Clear();
        foreach (var sequence in _sequences.ToArray()) sequence.Stop();
    }

    /// <summary>Ends everything for good: what is started afterwards does not run.</summary>
    public void End()
    {
        _ended = true;
        Stop();
    }

    internal Due Schedule(double seconds, Action action) => clock.Schedule(timeBase, seconds, action);

    internal void Forget(Sequence sequence) => _sequences.Remove(sequence);

    void Call(TimeBase inBase, double seconds, Action action)
    {
        if (_ended) return;
        Due? due = null;
        due = clock.Schedule(inBase, seconds, () =>
        {
            _calls.Remove(due!);
            action();
        });
        _calls.Add(due);
    }
}
