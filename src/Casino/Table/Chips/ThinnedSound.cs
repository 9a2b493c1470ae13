namespace Casino.Table.Chips;

/// <summary>A sound that many chips ask for at once: some of them stay silent.</summary>
/// <param name="gap">Seconds that must lie between two, less up to <paramref name="leeway"/> by chance.</param>
sealed class ThinnedSound(Action play, double gap, double leeway)
{
    double _last;

    public void Play()
    {
        double now = Run.Current.Clock.RealTime;
        if (now - _last <= gap - leeway * Run.Current.Decoration.Fraction()) return;
        _last = now;
        play();
    }
}
