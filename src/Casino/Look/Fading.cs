using Avalonia;

namespace Casino.Look;

public static class Fading
{
    /// <summary>Fades something that lies still, from the strength it has when the delay is over.</summary>
    public static Tween Fade(this Timeline timeline, Visual visual, double opacity, double seconds, double delay = 0)
    {
        double? from = null;
        return timeline.Tween(seconds, p => visual.Opacity = (from ??= visual.Opacity) + (opacity - from.Value) * p, Eases.Linear, delay);
    }
}
