using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.VisualTree;

namespace HandPlayer;

/// <summary>Looks for what must never be seen at rest: controls one cannot reach, texts one cannot read, buttons on cards.</summary>
public sealed class LayoutCheck(Window window, Screen screen)
{
    /// <summary>What rounding may take, in units of the frame.</summary>
    const double Slack = 1.5;

    /// <summary>The class of a button, or of what holds it, that is meant to lie on cards.</summary>
    const string OnCards = "on-cards";

    double Unit => screen.Unit;

    /// <summary>What is wrong in the last drawn frame, each with its place, so that two looks can be compared.</summary>
    public IReadOnlyList<string> FindFaults()
    {
        var shown = screen.Shown();
        Card[] cards = [.. shown.OfType<Card>().Where(card => !card.Pose.IsMoving)];
        return
        [
            .. shown.OfType<Control>().Where(control => Screen.IsPressable(control) && control.IsEffectivelyEnabled).Select(FaultOf)
                .Concat(shown.OfType<TextBlock>().Select(FaultOf))
                .Concat(shown.OfType<Button>().Select(button => FaultOf(button, cards)))
                .OfType<string>(),
        ];
    }

    string? FaultOf(Button button, Card[] cards)
    {
        if (cards.Length == 0 || button.GetSelfAndVisualAncestors().Any(at => at is TitledPanel or TopBarController || at.Classes.Contains(OnCards))) return null;
        var area = screen.AreaOf(button);
        return Array.Find(cards, card => Overlap(area, screen.AreaOf(card), Slack * Unit) && Touches(button, card)) is { } covered
            ? $"{Screen.Describe(button)} lies over {Screen.Describe(covered)}, at {PlaceOf(area)}"
            : null;
    }

    /// <summary>Seen from the card: one that is turned does not fill the box around it.</summary>
    static bool Touches(Button button, Card card) =>
        Screen.LayerOf(button) == Screen.LayerOf(card) && !button.IsVisualAncestorOf(card) && button.TransformToVisual(card) is { } toCard
        && Overlap(new Rect(button.Bounds.Size).TransformToAABB(toCard), new Rect(card.Bounds.Size), Slack);

    static bool Overlap(Rect one, Rect other, double slack) => one.Intersect(other) is var shared && shared.Width > slack && shared.Height > slack;

    string? FaultOf(Control control)
    {
        if (control is Piece) return null; // cards and chips lie on one another, and leave the table
        if (screen.AreaOf(control, isScrolled: true) is var area && IsCut(control, area)) return $"{Screen.Describe(control)} reaches out of the window or its panel, at {PlaceOf(area)}";
        if (screen.AreaOf(control) is not { Width: > 0, Height: > 0 }) return null; // scrolled away
        if (control.FindAncestorOfType<DialogItem>() is { } dialog && dialog != DialogManager.GetInstance().Top) return null; // waits under a newer one
        return screen.ObstacleOf(control) is { } obstacle && Screen.LayerOf(obstacle) == Screen.LayerOf(control) && !FillsWindow(obstacle)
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
}
