namespace HandPlayer;

/// <summary>The time of day of a hand: set by it, it runs on with the program's clock.</summary>
public sealed class HandTime : TimeProvider
{
    /// <summary>The daily clock is ahead of universal time.</summary>
    static readonly TimeSpan _dailyClock = TimeSpan.FromHours(7);

    Clock? _clock;
    DateTimeOffset _start = new(2026, 1, 5, 12, 0, 0, _dailyClock);
    double _startOnClock;

    public override DateTimeOffset GetUtcNow() => (_start + TimeSpan.FromSeconds((_clock?.RealTime ?? 0) - _startOnClock)).ToUniversalTime();

    public void Set(DateTime daily) => Set(new DateTimeOffset(daily, _dailyClock));

    /// <summary>Goes on with the clock of another run.</summary>
    public void Follow(Clock clock)
    {
        var now = GetUtcNow();
        _clock = clock;
        Set(now);
    }

    void Set(DateTimeOffset now) => (_start, _startOnClock) = (now, _clock?.RealTime ?? 0);
}
