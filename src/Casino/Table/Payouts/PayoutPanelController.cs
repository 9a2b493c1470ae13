using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Table.Payouts;

/// <summary>
/// The payout panel at the table's edge, made from the pay tables that the server settles by. It shuts into its title
/// line, and lights the row of a bet that was settled.
/// </summary>
public sealed class PayoutPanelController : BaseUiController
{
    const double TimeMove = .25, TimeScroll = .5, FadesOver = 26;

    readonly SidePanel _panel = new() { Title = "Payouts", Width = 300 };
    readonly StackPanel _sections = new() { Margin = new Thickness(22, 6, 22, 15) };
    readonly WrapPanel _tabs = new() { ItemSpacing = 4, LineSpacing = 4, Margin = new Thickness(14, 11, 0, 3) };
    readonly ScrollViewer _scroll;
    readonly DockPanel _page;
    readonly Panel _opening = new() { ClipToBounds = true, Margin = new Thickness(-22, 0) };
    Tween? _scrolling, _moving;
    PayoutTableItem? _lastLit;

    public PayoutPanelController() : base(TimeBase.Real)
    {
        _scroll = new ScrollViewer { Content = _sections };
        _scroll.ScrollChanged += (_, _) => FadeFoot();
        DockPanel.SetDock(_tabs, Dock.Top);
        // Resting on the foot of the opening, the rows slide up behind the title line when it closes.
        _page = new DockPanel { Children = { _tabs, _scroll }, VerticalAlignment = VerticalAlignment.Bottom };
        _opening.Children.Add(_page);
        _panel.Content = _opening;
        _panel.Sign = IconKind.Up;
        _panel.CloseRequested += (_, _) =>
        {
            if (IsOpen) OnClickClose();
            else OnClickOpen();
        };
        Content = _panel;
        IsVisible = false;
    }

    public bool IsOpen { get; private set; } = true;

    public IEnumerable<PayoutSection> Sections => _sections.Children.OfType<PayoutSection>();

    /// <summary>Rows that need more room than this scroll.</summary>
    public double PageHeight
    {
        set => _page.MaxHeight = value;
    }

    /// <summary>Puts other pay tables in place of the present ones. Without any there is no panel.</summary>
    public void Show(IReadOnlyList<PayoutSection> sections)
    {
        if (Sections.Select(Print).SequenceEqual(sections.Select(Print))) return;
        _sections.Children.Clear();
        _sections.Children.AddRange(sections);
        _tabs.Children.Clear();
        _tabs.Children.AddRange(sections.Where(section => section.Tab is not null).Select(MakeTab));
        _tabs.IsVisible = _tabs.Children.Count > 0;
        IsVisible = sections.Count > 0;

        static object Print(PayoutSection section) => (section.Title, section.Table, section.Spots.FirstOrDefault(), section.Spots.Count);
    }

    public void OnClickOpen() => Move(isOpen: true);

    public void OnClickClose() => Move(isOpen: false);

    /// <summary>Lights the row that a bet was settled by, and brings it into sight.</summary>
    public void HightLight(BetResult bet) => HightLight(bet.Row, isWin: bet.Row.Odds != Odds.Lost);

    /// <summary>Two tables can have equal rows: only this very row is lit. One that is not printed lights nothing.</summary>
    public void HightLight(PayRow row, bool isWin)
    {
        if (ItemOf(row) is not { } item) return;
        item.HightLight(isWin);
        ScrollToTrans(_lastLit = item);
    }

    public PayoutTableItem? ItemOf(PayRow row) => Sections.SelectMany(section => section.Items).FirstOrDefault(item => ReferenceEquals(item.Row, row));

    /// <summary>No row is lit, and the first ones are in sight again.</summary>
    public void ResetHightLight()
    {
        ScrollToTop();
        foreach (var item in Sections.SelectMany(section => section.Items)) item.Reset();
    }

    /// <summary>Comes back to the first rows from one that was brought into sight and is no longer lit.</summary>
    public void LeaveSettledRow()
    {
        if (_lastLit is { IsLit: false }) ScrollToTop();
    }

    /// <summary>Scrolls a row or a section to the middle.</summary>
    public void ScrollToTrans(Control target)
    {
        if (target.TranslatePoint(new Point(0, target.Bounds.Height / 2), _sections) is not { } middle) return;
        double from = _scroll.Offset.Y, to = Math.Clamp(middle.Y - _scroll.Viewport.Height / 2, 0, _scroll.ScrollBarMaximum.Y);
        _scrolling?.Stop();
        if (to != from) _scrolling = Timeline.Tween(TimeScroll * Speed, p => _scroll.Offset = new Vector(0, from + (to - from) * p));
    }

    void ScrollToTop()
    {
        _lastLit = null;
        if (Sections.FirstOrDefault()?.Children[0] is { } top) ScrollToTrans(top);
    }

    Button MakeTab(PayoutSection section)
    {
        var tab = new Button { Content = section.Tab, Width = 88, Height = 30, FontSize = 14, Padding = default };
        tab.Click += (_, _) => ScrollToTrans(section);
        return tab;
    }

    /// <summary>The last rows in sight fade out while there are more below them.</summary>
    void FadeFoot()
    {
        double height = _scroll.Viewport.Height;
        _scroll.Presenter?.OpacityMask = _scroll.Offset.Y > _scroll.ScrollBarMaximum.Y - 1 ? null : new LinearGradientBrush
        {
            StartPoint = new RelativePoint(0, height - FadesOver, RelativeUnit.Absolute),
            EndPoint = new RelativePoint(0, height, RelativeUnit.Absolute),
            GradientStops = { new GradientStop(Colors.Black, 0), new GradientStop(Colors.Transparent, 1) },
        };
    }

    void Move(bool isOpen)
    {
        if (IsOpen == isOpen) return;
        IsOpen = isOpen;
        _panel.Sign = isOpen ? IconKind.Up : IconKind.Down;
        if (double.IsNaN(_page.Height)) _page.Height = _page.Bounds.Height;
        double from = _opening.Bounds.Height, to = isOpen ? _page.Height : 0;
        _tabs.IsEnabled = false;
        _moving?.Stop();
        _moving = Timeline.Tween(TimeMove, p => _opening.Height = from + (to - from) * p, then: () =>
        {
            _tabs.IsEnabled = isOpen;
            if (isOpen) _opening.Height = _page.Height = double.NaN;
        });
    }
}
