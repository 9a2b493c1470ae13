using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.VisualTree;

namespace HandPlayer;

/// <summary>Looks for what must never be seen at rest: controls one cannot reach, texts one cannot read.</summary>
public sealed class LayoutCheck(Window window, Screen screen)
{
    /// <summary>What rounding may take, in units of the frame.</summary>
    const double Slack = 1.5;

    /// <summary>One unit of the frame in the window.</summary>
    double Unit => FrameHost.ScaleFor(window.ClientSize);

    /// <summary>What is wrong in the last drawn frame, each with its place, so that two looks can be compared.</summary>
    public IReadOnlyList<string> Faults => [.. screen.Pressables.Where(control => control.IsEffectivelyEnabled).Select(FaultOf).Concat(
        screen.Shown().OfType<TextBlock>().Select(FaultOf)).OfType<string>()];

    string? FaultOf(Control control)
    {
        if (screen.AreaOf(control, isScrolled: true) is var area && IsCut(control, area)) return $"{Screen.Describe(control)} reaches out of the window or its panel, at {PlaceOf(area)}";
        if (screen.AreaOf(control) is not { Width: > 0, Height: > 0 }) return null; // scrolled away
        return screen.ObstacleOf(control) is { } obstacle && LayerOf(obstacle) == LayerOf(control) && !FillsWindow(obstacle)
            ? $"{Screen.Describe(control)} is covered by {Screen.Describe(obstacle)}, at {PlaceOf(area)}"
            : null;
    }

    string? FaultOf(TextBlock text)
    {
        if (string.IsNullOrWhiteSpace(text.Text) || screen.AreaOf(text, isScrolled: true) is not { Width: > 0, Height: > 0 } area) return null;
        var layout = text.TextLayout;
        bool isCut = IsCut(text, area) || layout.TextLines.Any(line => line.HasCollapsed)
            || layout.Width > text.Bounds.Width + Slack || layout.Height > text.Bounds.Height + Slack;
        return isCut ? $"The text \"{text.Text}\" is cut off, at {PlaceOf(area)}" : null;
    }

    bool IsCut(Visual visual, Rect area)
    {
        if (visual.FindAncestorOfType<ScrollContentPresenter>() is not null) return false;
        var whole = new Rect(visual.Bounds.Size).TransformToAABB(visual.TransformToVisual(window) ?? default);
        return whole.Width > 0 && whole.Height > 0 && (area.Width < whole.Width - Slack * Unit || area.Height < whole.Height - Slack * Unit);
    }

    string PlaceOf(Rect area) => string.Create(CultureInfo.InvariantCulture, $"{area.X / Unit:0},{area.Y / Unit:0}, {area.Width / Unit:0} × {area.Height / Unit:0}");

    bool FillsWindow(Visual visual) => screen.AreaOf(visual).Size is var size && size.Width >= window.ClientSize.Width - 1 && size.Height >= window.ClientSize.Height - 1;

    /// <summary>The scene's content, one of its popups, or an open drop-down: each may lie over those behind it.</summary>
    static Visual LayerOf(Visual visual)
    {
        var scene = Casino.Run.Current.Scenes.Current;
        return visual.GetSelfAndVisualAncestors().First(at => at.GetVisualParent() is var parent && (parent is null || parent == scene?.Root && at != scene.Popups || parent == scene?.Popups));
    }
}
