namespace Platform.Time;

public static class Eases
{
    /// <summary>What everything uses that has no reason to differ: quick at first, coming to rest softly.</summary>
    public static readonly Ease House = p => 1 - Math.Pow(1 - p, 3);

    public static readonly Ease Linear = p => p;

    /// <summary>Overshoots the target a little, then settles.</summary>
    public static readonly Ease BackOut = p => 1 + 2.70158 * Math.Pow(p - 1, 3) + 1.70158 * Math.Pow(p - 1, 2);
}
