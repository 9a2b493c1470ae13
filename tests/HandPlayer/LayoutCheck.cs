using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.VisualTree;

namespace HandPlayer;

/// <summary>Looks for what must never be seen at rest: controls one cannot reach, texts one cannot read.</summary>
public sealed class LayoutCheck(Window window, Screen screen)
{
    /// <summary>Part of a unit that rounding may take.</summary>
    const double Slack = 1.5;

    /// <summary>What is wrong in the last drawn frame, each with its place, so that two looks can be compared.</summary>
    public IReadOnlyList<string> Faults => [.. screen.Pressables.Where(control => control.IsEffectivelyEnabled).Select(FaultOf).Concat(
        screen.Shown().OfType<TextBlock>().Select(FaultOf)).OfType<string>()];

    string? FaultOf(Control control)
    {
        if (screen.AreaOf(control, isScrolled: true) is var area && IsCut(control, area)) return $"{Screen.Describe(control)} reaches out of the window or its panel, at {area}";
        if (screen.AreaOf(control) is not { Width: > 0, Height: > 0 }) return null; // scrolled away
        return screen.ObstacleOf(control) is { } obstacle && LayerOf(obstacle) == LayerOf(control) && !FillsWindow(obstacle)
            ? $"{Screen.Describe(control)} is covered by {Screen.Describe(obstacle)}, at {area}"
            : null;
    }

    string? FaultOf(TextBlock text)
    {
        if (string.IsNullOrWhiteSpace(text.Text) || screen.AreaOf(text, isScrolled: true) is not { Width: > 0, Height: > 0 } area) return null;
        var layout = text.TextLayout;
        bool isCut = IsCut(text, area) || layout.TextLines.Any(line => line.HasCollapsed)
            || layout.Width > text.Bounds.Width + Slack || layout.Height > text.Bounds.Height + Slack;
        return isCut ? $"The text \"{text.Text}\" is cut off, at {area}" : null;
    }

    bool IsCut(Visual visual, Rect area)
    {
        if (visual.FindAncestorOfType<ScrollContentPresenter>() is not null) return false;
        var whole = new Rect(visual.Bounds.Size).TransformToAABB(visual.TransformToVisual(window) ?? default);
        return whole.Width > 0 && whole.Height > 0 && (area.Width < whole.Width - Slack || area.Height < whole.Height - Slack);
    }

    bool FillsWindow(Visual visual) => screen.AreaOf(visual).Size is var size && size.Width >= window.Width - Slack && size.Height >= window.Height - Slack;

    /// <summary>The scene's content, one of its popups, or an open drop-down: each may lie over those behind it.</summary>
    static Visual LayerOf(Visual visual)
    {
        var scene = Casino.Run.Current.Scenes.Current;
        return visual.GetSelfAndVisualAncestors().First(at => at.GetVisualParent() is var parent && (parent is null || parent == scene?.Root && at != scene.Popups || parent == scene?.Popups));
    }
}
