using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace HandPlayer;

/// <summary>What a player sees in a window, and what can be pressed there.</summary>
public sealed class Screen(Window window)
{
    /// <summary>Less than this is not seen.</summary>
    const double Transparent = .05;

    /// <summary>The middle and the four edges, as parts of width and height.</summary>
    static readonly Point[] _places = [new(.5, .5), new(.1, .5), new(.9, .5), new(.5, .1), new(.5, .9)];

    /// <summary>All texts that are on screen, from back to front.</summary>
    public IEnumerable<string> Texts => TextsWith("");

    public bool Shows(string text) => TextsWith(OneLine(text)).Any();

    /// <summary>Everything on screen that is there to be pressed, from back to front.</summary>
    public IEnumerable<Control> Pressables => Shown().OfType<Control>().Where(IsPressable);

    /// <summary>The controls on screen that go by a name, the frontmost first.</summary>
    public IEnumerable<Control> Find(string name) => Shown().OfType<Control>().Where(control => NamesOf(control).Contains(name)).Reverse();

    /// <summary>What a control is called in hand files: its identifier, its caption, its caption without the amount.</summary>
    public static IEnumerable<string> NamesOf(Control control)
    {
        if (AutomationProperties.GetAutomationId(control) is { Length: > 0 } id) yield return id;
        if (!IsPressable(control)) yield break;
        if (AutomationProperties.GetName(control) is { Length: > 0 } name) yield return name;
        string caption = OneLine(TextIn(control));
        if (caption == "") yield break;
        yield return caption;
        yield return caption.TrimEnd([.. "0123456789.,KMBT "]);
    }

    /// <summary>Where a control is seen, in the window's units; empty when nothing of it is.</summary>
    /// <param name="visual">The control.</param>
    /// <param name="isScrolled">Counts what would come into sight by scrolling.</param>
    public Rect AreaOf(Visual visual, bool isScrolled = false)
    {
        var area = new Rect(visual.Bounds.Size);
        for (var at = visual; at != window; at = at.GetVisualParent()!)
        {
            if (at.GetVisualParent() is not { } parent || at.TransformToVisual(parent) is not { } toParent) return default;
            area = area.TransformToAABB(toParent);
            var bounds = new Rect(parent.Bounds.Size);
            if (isScrolled && parent is ScrollContentPresenter) area = bounds;
            else if (parent.ClipToBounds || parent == window) area = area.Intersect(bounds);
        }
        return area;
    }

    /// <summary>One unit of the frame in the window.</summary>
    public double Unit => FrameHost.ScaleFor(window.ClientSize);

    /// <summary>Where a control is clicked: in its middle, or, as with a card in a fan, at an edge that shows. The window must have been drawn.</summary>
    public Point PointOn(Control control)
    {
        var area = AreaOf(control);
        if (control is Button) return area.Center;
        return _places.Select(part => area.TopLeft + new Point(area.Width * part.X, area.Height * part.Y))
            .FirstOrDefault(point => ObstacleAt(point, control) is null, area.Center);
    }

    /// <summary>What takes the clicks meant for a control; null when they reach it. The window must have been drawn.</summary>
    public Visual? ObstacleOf(Control control) => ObstacleAt(PointOn(control), control);

    /// <summary>True when a click now would reach the control. The window must have been drawn.</summary>
    public bool IsReachable(Control control) => control.IsEffectivelyEnabled && AreaOf(control) is { Width: > 0, Height: > 0 } && ObstacleOf(control) is null;

    /// <summary>All that is on screen or lies just outside it, from back to front.</summary>
    public IReadOnlyList<Visual> Shown()
    {
        var shown = new List<Visual>();
        Add(window, 1, shown);
        return shown;
    }

    /// <summary>A name for messages.</summary>
    public static string Describe(Visual visual) =>
        visual is Control control && NamesOf(control).FirstOrDefault() is { } name ? name : visual.GetType().Name;

    /// <summary>The scene's content, one of its popups, a message, or the window, which holds open drop-downs: each may lie over those behind it.</summary>
    public static Visual LayerOf(Visual visual)
    {
        var scene = Casino.Run.Current.Scenes.Current;
        return visual.GetSelfAndVisualAncestors().First(at => at is Casino.Shell.Dialogs.DialogItem
            || at.GetVisualParent() is var parent && (parent is null || parent == scene?.Root && at != scene.Popups || parent == scene?.Popups));
    }

    IEnumerable<string> TextsWith(string part)
    {
        foreach (var visual in Shown())
        {
            if (TextOf(visual) is not { Length: > 0 } written || OneLine(written) is not { Length: > 0 } text || !text.Contains(part, StringComparison.Ordinal)) continue;
            if (AreaOf(visual, isScrolled: true) is { Width: > 0, Height: > 0 }) yield return text;
        }
    }

    Visual? ObstacleAt(Point point, Control control)
    {
        var hit = window.InputHitTest(point) as Visual ?? window;
        return control.IsVisualAncestorOf(hit) || hit == control ? null : hit;
    }

    public static bool IsPressable(Control control) =>
        control is Button and not RepeatButton or ListBoxItem or TabItem or ComboBox or TextBox or Slider
        || control.IsHitTestVisible && AutomationProperties.GetAutomationId(control) is { Length: > 0 };

    static void Add(Visual visual, double opacity, List<Visual> shown)
    {
        opacity *= visual.Opacity;
        if (!visual.IsVisible || opacity < Transparent) return;
        shown.Add(visual);
        foreach (var child in visual.GetVisualChildren()) Add(child, opacity, shown);
    }

    /// <summary>A text block's text; a control that draws its text itself tells it by its automation name.</summary>
    static string? TextOf(Visual visual) => visual switch
    {
        MarkedText { Text: { } marked } => TextMarks.Strip(marked),
        TextBlock block => block.Inlines is { Count: > 0 } parts ? parts.Text : block.Text,
        TextPresenter field => field.Text,
        Button button => TextIn(button),
        Control control => AutomationProperties.GetName(control),
        _ => null,
    };

    public static string TextIn(Visual visual) => string.Join(' ', visual.GetVisualDescendants().Select(TextOf));

    static string OneLine(string text) => string.Join(' ', text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
}
