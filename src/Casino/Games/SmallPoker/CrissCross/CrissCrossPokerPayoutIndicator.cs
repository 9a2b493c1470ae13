/*
 * Keeps a small tag level with one row of the payout panel. Show stores the text and target row,
 * places the tag and fades it in; Dismiss fades it out and then hides it. LayoutUpdated calls
 * Follow again, so the tag moves along when the panel scrolls or resizes. Both the fade and Follow
 * work on _strength, which Follow turns into opacity.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>A tag that points at a row of the payout panel and says which bets were settled by it.</summary>
public sealed class CrissCrossPokerPayoutIndicator : BaseUiController
{
    const double TipX = 326, Point = 12, Fade = .5;

    static readonly IPen _edge = new Pen(Palette.Get("GoldLight"), 1.2, lineJoin: PenLineJoin.Round);

    readonly TextBlock _text = new()
    {
        FontSize = 15,
        FontWeight = FontWeight.SemiBold,
        Foreground = Palette.Get("GoldLit"),
        Margin = new Thickness(20, 0, 12, 0),
        VerticalAlignment = VerticalAlignment.Center,
    };

    (PayoutPanelController Panel, PayRow Row)? _target;
    /// <summary>
    /// How far the fade has come, 0 to 1. It is kept apart from Opacity, which is 0 while the panel
    /// is shut.
    /// </summary>
    double _strength;

    public CrissCrossPokerPayoutIndicator()
    {
        (Height, Content) = (28, _text);
        IsVisible = IsHitTestVisible = false;
        FramePanel.SetEdge(this, FrameEdge.Left | FrameEdge.Top);
        LayoutUpdated += (_, _) => Follow();
    }

    public void Show(string text, PayoutPanelController panel, PayRow row)
    {
        (_text.Text, _target, _strength, IsVisible) = (text, (panel, row), 0, true);
        Follow();
        FadeTo(1);
    }

    public void Dismiss()
    {
        if (IsVisible) FadeTo(0, then: () => IsVisible = false);
    }

    public override void Render(DrawingContext context)
    {
        var (w, h) = Bounds.Size;
        // Invariant formatting keeps a decimal comma out of the path data. At height 28 the tip
        // lies at 0,14.
        string outline = FormattableString.Invariant($"M0,{h / 2} L{Point},0 H{w - 6} A6,6 0 0 1 {w},6 V{h - 6} A6,6 0 0 1 {w - 6},{h} H{Point} Z");
        context.DrawGeometry(Palette.Get("Deepest"), _edge, Geometry.Parse(outline));
    }

    void FadeTo(double strength, Action? then = null)
    {
        // Starting from the present strength avoids a jump: dismissed at 0.4, the tag fades from
        // 0.4 to 0.
        double from = _strength;
        Timeline.Stop();
        Timeline.Tween(Speed * Fade, p =>
        {
            _strength = from + (strength - from) * p;
            Follow();
        }, then: then);
    }

    /// <summary>It stays at its row, and out of sight while the panel is shut.</summary>
    void Follow()
    {
        if (!IsVisible || _target is not var (panel, row) || panel.ItemOf(row) is not { } item) return;
        Opacity = panel.IsOpen ? _strength : 0;
        // Only the height comes from the row: one 40 high puts the tag (40 - 28) / 2 = 6 below its
        // top.
        if (item.TranslatePoint(new(0, (item.Bounds.Height - Height) / 2), (Visual)Parent!) is { } corner) FramePanel.SetAt(this, corner.WithX(TipX));
    }
}
