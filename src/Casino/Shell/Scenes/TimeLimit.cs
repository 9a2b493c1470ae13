namespace Casino.Shell.Scenes;

/// <summary>The time that the player has for a decision. It stands still while anything covers the table, and until that has faded.</summary>
public static class TimeLimit
{
    const double Tick = .1;
    const int TicksOfGrace = (int)(Utility.FadeOut / Tick);

    /// <summary>Ends when the time is up, and never behind a window, unless the table is being left.</summary>
    /// <param name="timeline">The one that plays these steps.</param>
    /// <param name="show">Told the seconds that are left. Time that stands still draws no frames.</param>
    /// <param name="isHeld">What else stops it.</param>
    public static IEnumerable<Wait> Count(Timeline timeline, double seconds, Action<double> show, Func<bool>? isHeld = null)
    {
        show(seconds);
        for (int left = (int)Math.Round(seconds / Tick), held = 0; ;)
        {
            bool isCovered = !timeline.Clock.IsHurrying && (Run.Current.Scenes.Current!.IsCovered || isHeld?.Invoke() == true);
            held = isCovered ? TicksOfGrace : Math.Max(0, held - 1);
            if (held == 0)
            {
                if (left == 0) yield break;
                int from = left--;
                timeline.Decorate(Tick, p => show((from - p) * Tick));
            }
            yield return Wait.Seconds(Tick);
        }
    }
}
