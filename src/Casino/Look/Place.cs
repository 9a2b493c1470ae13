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

    /// <summary>How wide a chip lies here.</summary>
    public double ChipWidth { get; set; } = 82;

    /// <summary>Degrees, clockwise, in which a card lies here.</summary>
    public double Turn { get; set; }

    /// <summary>A place like this one, some way off.</summary>
    public Place Moved(Vector by) => new() { X = X + by.X, Y = Y + by.Y, Edge = Edge, CardWidth = CardWidth, ChipWidth = ChipWidth, Turn = Turn };

    /// <summary>The place, counted from the corner of the frame's middle, in a panel of the given size.</summary>
    public Point In(Size panel) => new Point(X, Y) + FramePanel.OriginFor(Edge, panel) - FramePanel.MiddleOf(panel);
}
