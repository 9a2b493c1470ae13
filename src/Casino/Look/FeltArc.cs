using Avalonia;

namespace Casino.Look;

/// <summary>Words printed on an arc that hangs down in the middle of the felt.</summary>
public sealed record FeltArc
{
    public string Text { get; set; } = "";

    /// <summary>The lowest baseline.</summary>
    public double Foot { get; set; } = 279;

    public double Radius { get; set; } = 2500;

    /// <summary>The size of its letters where it is the gold arc.</summary>
    public double GoldSize { get; set; } = 38;

    /// <summary>The middles of the spots that sit on its lines like beads; the lines stop short of them.</summary>
    public IReadOnlyList<Point> Beads { get; init; } = [];

    /// <summary>The place on the baseline so far from its middle.</summary>
    public Point At(double along) => new(960 + Radius * Math.Sin(along / Radius), Foot - Radius + Radius * Math.Cos(along / Radius));

    /// <summary>Whether its lines run through a point.</summary>
    public bool Passes(Point point) => Math.Abs(Point.Distance(point, new Point(960, Foot - Radius)) - Radius) < 12;
}
