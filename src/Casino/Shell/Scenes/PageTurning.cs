using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Casino.Shell.Scenes;

/// <summary>
/// By itself a page that scrolls hears the wheel only within its edges, and keys only while something in it has the
/// keyboard, which a text never has. This hands it what no control has taken: Page Up and Page Down while it is in
/// sight, and the wheel anywhere over its window or panel.
/// </summary>
static class PageTurning
{
    /// <summary>How far the toolkit scrolls for one notch of the wheel.</summary>
    const double Notch = 50;

    public static void Listen(Window window)
    {
        window.KeyDown += (_, e) => OnKeyDown(window, e);
        window.PointerWheelChanged += (_, e) => OnWheel(e);
    }

    static void OnKeyDown(Window window, KeyEventArgs e)
    {
        if (e.Key is not (Key.PageUp or Key.PageDown)) return;
        if (PagesIn(window).MaxBy(page => page.IsPointerOver) is not { } page) return;
        if (e.Key == Key.PageUp) page.PageUp();
        else page.PageDown();
    }

    /// <summary>What a page has left over at its end does not move the one beside it.</summary>
    static void OnWheel(PointerWheelEventArgs e)
    {
        var holder = (e.Source as Visual)?.GetSelfAndVisualAncestors().FirstOrDefault(at => at is ScrollViewer or TitledPanel or DialogWindow);
        if (holder is null || PagesIn(holder).MinBy(page => Point.Distance(e.GetPosition(page), MiddleOf(page))) is not { } page) return;
        page.Offset -= new Vector(0, e.Delta.Y * Notch);
    }

    static IEnumerable<ScrollViewer> PagesIn(Visual holder) =>
        holder.GetVisualDescendants().OfType<ScrollViewer>().Where(page => page.ScrollBarMaximum.Y > 0 && IsInSight(page));

    static bool IsInSight(ScrollViewer page) => TopLevel.GetTopLevel(page) is { } window
        && page.TranslatePoint(MiddleOf(page), window) is { } middle && window.InputHitTest(middle) is Visual hit && page.IsVisualAncestorOf(hit);

    static Point MiddleOf(ScrollViewer page) => new Rect(page.Bounds.Size).Center;
}
