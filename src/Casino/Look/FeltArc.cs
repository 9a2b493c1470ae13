namespace Casino.Look;

/// <summary>Words printed on an arc that hangs down in the middle of the felt.</summary>
public sealed record FeltArc
{
    public string Text { get; set; } = "";

    /// <summary>The lowest baseline.</summary>
    public double Foot { get; set; } = 279;

    public double Radius { get; set; } = 2500;
}
