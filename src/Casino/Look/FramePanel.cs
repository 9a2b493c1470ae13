using Avalonia;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>
/// Lays its children out at places of the 1920 × 1080 frame: <c>Centre</c> or <c>At</c> (the top left corner),
/// and the <c>Edge</c> they keep to in another window. A child without a place fills the panel.
/// </summary>
public class FramePanel : Panel
{
    public static readonly AttachedProperty<Point?> CentreProperty =
        AvaloniaProperty.RegisterAttached<FramePanel, Control, Point?>("Centre");

    public static readonly AttachedProperty<Point?> AtProperty =
        AvaloniaProperty.RegisterAttached<FramePanel, Control, Point?>("At");

    public static readonly AttachedProperty<FrameEdge> EdgeProperty =
        AvaloniaProperty.RegisterAttached<FramePanel, Control, FrameEdge>("Edge");

    static FramePanel() => AffectsParentArrange<FramePanel>(CentreProperty, AtProperty, EdgeProperty);

    public static Point? GetCentre(Control control) => control.GetValue(CentreProperty);

    public static void SetCentre(Control control, Point? value) => control.SetValue(CentreProperty, value);

    public static Point? GetAt(Control control) => control.GetValue(AtProperty);

    public static void SetAt(Control control, Point? value) => control.SetValue(AtProperty, value);

    public static FrameEdge GetEdge(Control control) => control.GetValue(EdgeProperty);

    public static void SetEdge(Control control, FrameEdge value) => control.SetValue(EdgeProperty, value);

    /// <summary>How far the frame's middle lies from the panel's top left corner, less half the frame.</summary>
    public static Vector MiddleOf(Size panel) =>
        new(Math.Round((panel.Width - FrameHost.FrameWidth) / 2), Math.Round((panel.Height - FrameHost.FrameHeight) / 2));

    /// <summary>Where the frame's top left corner lies for things that keep to an edge.</summary>
    public static Vector OriginFor(FrameEdge edge, Size panel)
    {
        var middle = MiddleOf(panel);
        return new Vector(
            edge.HasFlag(FrameEdge.Left) ? 0 : edge.HasFlag(FrameEdge.Right) ? panel.Width - FrameHost.FrameWidth : middle.X,
            edge.HasFlag(FrameEdge.Top) ? 0 : edge.HasFlag(FrameEdge.Foot) ? panel.Height - FrameHost.FrameHeight : middle.Y);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children)
            child.Measure(IsPlaced(child) ? Size.Infinity : availableSize);
        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (var child in Children)
        {
            if (!IsPlaced(child))
            {
                child.Arrange(new Rect(finalSize));
                continue;
            }
            var size = child.DesiredSize;
            var corner = GetAt(child) ?? GetCentre(child)!.Value - new Point(size.Width / 2, size.Height / 2);
            child.Arrange(new Rect(corner + OriginFor(GetEdge(child), finalSize), size));
        }
        return finalSize;
    }

    static bool IsPlaced(Control child) => GetAt(child) is not null || GetCentre(child) is not null;
}
