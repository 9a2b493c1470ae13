using Avalonia;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>A named place of the frame where cards or chips come to lie. Nothing is seen of it.</summary>
public sealed class Place : Control
{
    public Place() => IsVisible = false;

    public double X { get; set; }

    public double Y { get; set; }

    /// <summary>What the place keeps to in a wider or taller window.</summary>
    public FrameEdge Edge { get; set; }

    /// <summary>How wide a card lies here.</summary>
    public double CardWidth { get; set; } = 126;

    /// <summary>Degrees, clockwise, in which a card lies here.</summary>
    public double Turn { get; set; }

    /// <summary>The place, counted from the corner of the frame's middle, in a panel of the given size.</summary>
    public Point In(Size panel) => new Point(X, Y) + FramePanel.OriginFor(Edge, panel) - FramePanel.MiddleOf(panel);
}
