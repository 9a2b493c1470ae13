namespace Platform.Time;

/// <summary>What a sequence yields: how long it stands still before its next line.</summary>
public readonly struct Wait
{
    internal double Length { get; private init; }
    internal Sequence? Other { get; private init; }

    /// <summary>Seconds of the owner's time: game time at a table, real time in a panel.</summary>
    public static Wait Seconds(double seconds) => new() { Length = seconds };

    /// <summary>One step of sixty a second, however fast frames are drawn.</summary>
    public static Wait OneFrame => Seconds(1 / 60.0);

    /// <summary>Until another sequence has ended.</summary>
    public static Wait Until(Sequence other) => new() { Other = other };

    /// <summary>Yielding a sequence waits for its end.</summary>
    public static implicit operator Wait(Sequence other) => Until(other);
}
