using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Casino.Look;

/// <summary>
/// Fits the 1920 × 1080 frame into the window: its child is laid out in units of the frame and gets what is left
/// over in width or height as well.
/// </summary>
public sealed class FrameHost : Decorator
{
    public const double FrameWidth = 1920, FrameHeight = 1080;

    readonly ScaleTransform _scale = new();

    /// <summary>Window units for one unit of the frame.</summary>
    public static double ScaleFor(Size window) => Math.Min(window.Width / FrameWidth, window.Height / FrameHeight);

    protected override Size MeasureOverride(Size availableSize)
    {
        Child?.Measure(availableSize / ScaleFor(availableSize));
        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Child is not { } child || finalSize.Width <= 0 || finalSize.Height <= 0) return finalSize;
        double scale = ScaleFor(finalSize);
        _scale.ScaleX = _scale.ScaleY = scale;
        child.RenderTransform = _scale;
        child.RenderTransformOrigin = RelativePoint.TopLeft;
        child.Arrange(new Rect(finalSize / scale));
        double density = scale * (TopLevel.GetTopLevel(this)?.RenderScaling ?? 1);
        if (!Pictures.Current.SetDensity(density)) return finalSize;
        foreach (var visual in child.GetVisualDescendants())
        {
            visual.InvalidateVisual();
            (visual as Piece)?.OnFrame(); // whole pixels lie elsewhere now
        }
        return finalSize;
    }
}
