using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Table.Payouts;

/// <summary>
/// The payout panel at the table's edge, made from the pay tables that the server settles by. It shuts into its title
/// line, and lights the row of a bet that was settled.
/// </summary>
public class PayoutPanelController : BaseUiController
{
    const double TimeMove = .25, TimeScroll = .5, MostHeight = 690;

    readonly SidePanel _panel = new() { Title = "Payouts", Width = 300 };
    readonly StackPanel _sections = new() { Margin = new Thickness(22, 6, 22, 15) };
    readonly ScrollViewer _scroll;
    readonly Panel _opening = new() { ClipToBounds = true, Margin = new Thickness(-22, 0) };
    bool _isOpen = true;

    public PayoutPanelController(params IReadOnlyList<PayoutSection> sections) : base(TimeBase.Real)
    {
        _sections.Children.AddRange(sections);
        // Resting on the foot of the opening, the rows slide up behind the title line when it closes.
        _scroll = new ScrollViewer { Content = _sections, MaxHeight = MostHeight, VerticalAlignment = VerticalAlignment.Bottom };
        _opening.Children.Add(_scroll);
        _panel.Content = _opening;
        _panel.Sign = IconKind.Up;
        _panel.CloseRequested += (_, _) => Toggle();
        Content = _panel;
    }

    public void OnClickOpen() => Move(isOpen: true);

    public void OnClickClose() => Move(isOpen: false);

    /// <summary>Lights the row that a hand was settled by, and brings it into sight.</summary>
    public void HightlightItem(PayoutTableItem item, bool isWin, bool willReset)
    {
        if (willReset) ResetHightLight();
        item.HightLight(isWin);
        ScrollToTrans(item);
    }

    public void ResetHightLight()
    {
        foreach (var section in _sections.Children.OfType<PayoutSection>()) section.Reset();
    }

    void ScrollToTrans(Control target)
    {
        if (target.TranslatePoint(new Point(0, target.Bounds.Height / 2), _sections) is not { } middle) return;
        double from = _scroll.Offset.Y, to = Math.Clamp(middle.Y - _scroll.Viewport.Height / 2, 0, _scroll.ScrollBarMaximum.Y);
        if (to != from) Timeline.Tween(TimeScroll * Speed, p => _scroll.Offset = new Vector(0, from + (to - from) * p));
    }

    void Toggle()
    {
        if (_isOpen) OnClickClose();
        else OnClickOpen();
    }

    void Move(bool isOpen)
    {
        if (_isOpen == isOpen) return;
        _isOpen = isOpen;
        _panel.Sign = isOpen ? IconKind.Up : IconKind.Down;
        if (double.IsNaN(_scroll.Height)) _scroll.Height = _scroll.Bounds.Height;
        double from = _opening.Bounds.Height, to = isOpen ? _scroll.Height : 0;
        Timeline.Stop();
        Timeline.Tween(TimeMove, p => _opening.Height = from + (to - from) * p, then: () =>
        {
            if (isOpen) _opening.Height = _scroll.Height = double.NaN;
        });
    }
}
