namespace Platform.Time;

public static class Eases
{
    /// <summary>What everything uses that has no reason to differ: quick at first, coming to rest softly.</summary>
    public static readonly Ease House = p => 1 - Math.Pow(1 - p, 3);

    public static readonly Ease Linear = p => p;

    /// <summary>Overshoots the target a little, then settles.</summary>
    public static readonly Ease BackOut = p => 1 + 2.70158 * Math.Pow(p - 1, 3) + 1.70158 * Math.Pow(p - 1, 2);

    /// <summary>Gathers speed slowly, races through the middle and runs out as slowly.</summary>
    public static readonly Ease CircleInOut = p => p < .5 ? (1 - Math.Sqrt(1 - 4 * p * p)) / 2 : (1 + Math.Sqrt(1 - 4 * (1 - p) * (1 - p))) / 2;

    /// <summary>Swings about the target like a spring.</summary>
    public static readonly Ease ElasticOut = p => p >= 1 ? 1 : 1 - Math.Pow(2, -10 * p) * Math.Cos(p * Math.Tau / .3);
}
