using Avalonia;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>Holds pieces. They move by their poses; the layer only tells them where the frame's middle is.</summary>
public sealed class PieceLayer : Panel
{
    public Vector Middle { get; private set; }

    /// <summary>Where a place lies for the pieces of this layer.</summary>
    public Point PointOf(Place place) => place.In(Bounds.Size);

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children) child.Measure(Size.Infinity);
        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        Middle = FramePanel.MiddleOf(finalSize);
        foreach (var child in Children)
        {
            child.Arrange(new Rect(child.DesiredSize));
            (child as Piece)?.OnFrame();
        }
        return finalSize;
    }
}
