using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Casino.Table.Buttons;

/// <summary>The buttons on the felt. They show what can be done now, and nothing else.</summary>
public sealed class ButtonBar : Panel
{
    const double BetweenButtons = 14, BackLeftOfRow = 26, HintAbove = 8, BetweenMultiples = 10;

    static readonly Size _multiple = new(128, 72), _sign = new(28, 28);

    readonly TableButton _back = new() { Classes = { "back" }, Caption = "Back" };
    readonly List<(TableAction Action, TableButton Button)> _buttons = [];
    readonly List<(HintMarker Marker, TableButton Button)> _hints = [];
    readonly Timeline _hops = new(Run.Current.Clock);
    Action? _goBack;
    bool _isDecision;

    public ButtonBar()
    {
        Focusable = true;
        FocusAdorner = null;
        KeyboardNavigation.SetIsTabStop(this, false);
        _back.Click += (_, _) => Press(_goBack);
    }

    public event Action? DecisionShown;

    /// <summary>The middle of the row while bets are laid.</summary>
    public Point BettingAt { get; set; } = new(960, 802);

    /// <summary>The middle of the row's left edge in a hand.</summary>
    public Point DecisionAt { get; set; } = new(1154, 802);

    /// <summary>Where there is no room for a row: a decision's buttons have this size and stand above its last one.</summary>
    public Size? ColumnCell { get; set; }

    /// <summary>True while something can be pressed.</summary>
    public bool IsAsking => _buttons.Exists(entry => entry.Action.IsEnabled);

    /// <inheritdoc cref="TableAction.IsWayOut"/>
    public TableAction? WayOut => _buttons.Find(entry => entry.Action is { IsWayOut: true, IsEnabled: true }).Action;

    public void HideAll() => Show([], null, isDecision: false);

    /// <summary>A row that is centred on its place, with a way back or without.</summary>
    public void ShowBetting(IReadOnlyList<TableAction> actions, Action? back = null) => Show(actions, back, isDecision: false);

    /// <summary>A row that begins beside the player's cards.</summary>
    public void ShowDecision(params IReadOnlyList<TableAction> actions)
    {
        Show(ColumnCell is { } cell ? InColumn(actions, cell) : actions, null, isDecision: true);
        DecisionShown?.Invoke();
    }

    /// <summary>A choice among multiples of the ante: buttons of one size, with the amount below the word.</summary>
    /// <param name="isBlock">Two rows of two, where a long hand leaves no room for one row.</param>
    public void ShowMultiples(IReadOnlyList<TableAction> actions, bool isBlock = false)
    {
        int columns = isBlock && actions.Count > 2 ? 2 : actions.Count, rows = (actions.Count + columns - 1) / columns;
        var step = new Vector(_multiple.Width + BetweenMultiples, _multiple.Height + BetweenMultiples);
        var first = DecisionAt - new Vector(0, (rows * step.Y - BetweenMultiples) / 2);
        ShowDecision([.. actions.Select((action, i) => action with { Cell = new Rect(first + new Vector(i % columns * step.X, i / columns * step.Y), _multiple) })]);
        foreach (var (action, button) in _buttons) button.Classes.Set("stacked", action.Amount is not null);
    }

    /// <summary>The buttons stay in sight, but cannot be pressed.</summary>
    /// <param name="stays">Picks those that stay, where not all do.</param>
    public void Dim(Func<TableAction, bool>? stays = null) =>
        Show([.. _buttons.Select(entry => entry.Action with { IsEnabled = false }).Where(stays ?? (_ => true))], null, _isDecision);

    /// <summary>A button that is on show, for a table that changes its amount or its light while it stands there.</summary>
    public TableButton ButtonOf(string caption) => _buttons.Single(entry => entry.Action.Caption == caption).Button;

    /// <summary>Points at the buttons that are the better choice.</summary>
    public void ShowHint(params IReadOnlyList<string> captions)
    {
        foreach (var (action, button) in _buttons.Where(entry => captions.Contains(entry.Action.Caption) && !_hints.Exists(hint => hint.Button == entry.Button)))
        {
            _hints.Add((new HintMarker(action.Caption, _hops), button));
            Children.Add(_hints[^1].Marker);
        }
    }

    /// <summary>What Enter does: presses the gold button.</summary>
    public bool PressGold() => Press(_buttons.Find(entry => entry.Action is { IsGold: true, IsEnabled: true }).Action?.Do);

    /// <summary>What Escape does: goes back to the question.</summary>
    public bool PressBack() => Press(_goBack);

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children) child.Measure(Size.Infinity);
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double width = _buttons.Where(entry => entry.Action.Cell is null).Sum(entry => entry.Button.DesiredSize.Width + BetweenButtons) - BetweenButtons;
        var at = _isDecision ? DecisionAt : BettingAt - new Vector(width / 2, 0);
        _back.Arrange(RightOf(at - new Vector(BackLeftOfRow + _back.DesiredSize.Width, 0), _back));
        foreach (var (action, button) in _buttons)
        {
            button.Arrange(action.Cell ?? RightOf(at, button));
            if (action.Cell is null) at += new Vector(button.DesiredSize.Width + BetweenButtons, 0);
        }
        foreach (var (marker, button) in _hints)
        {
            var size = marker.DesiredSize;
            marker.Arrange(new Rect(new Point(button.Bounds.Center.X - size.Width / 2, button.Bounds.Top - HintAbove - size.Height), size));
        }
        return finalSize;

        static Rect RightOf(Point at, Control control) => new(at - new Vector(0, control.DesiredSize.Height / 2), control.DesiredSize);
    }

    protected override void OnDetachedFromLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromLogicalTree(e);
        _hops.Stop();
    }

    void Show(IReadOnlyList<TableAction> actions, Action? back, bool isDecision)
    {
        (_goBack, _isDecision) = (back, isDecision);
        _hops.Stop();
        _hints.Clear();
        _buttons.Clear();
        _buttons.AddRange(actions.Select(action => (action, MakeButton(action))));
        Children.Clear();
        Children.AddRange(_buttons.Select(entry => entry.Button));
        if (back is not null) Children.Add(_back);
        TakeKeyboard();
    }

    TableAction[] InColumn(IReadOnlyList<TableAction> actions, Size cell) =>
    [
        .. actions.Select((action, i) =>
            action with { Cell = new Rect(DecisionAt - new Vector(0, cell.Height / 2 + (actions.Count - 1 - i) * (cell.Height + BetweenButtons)), cell) }),
    ];

    static TableButton MakeButton(TableAction action)
    {
        var button = new TableButton { Caption = action.Caption, Amount = action.Amount, Remark = action.Remark, IsEnabled = action.IsEnabled };
        if (action.Cell is { } cell) (button.Width, button.Height, button.MinWidth, button.Padding) = (cell.Width, cell.Height, 0, new Thickness(10, 0));
        if (action.Signs.Count > 0) button.Content = MakeSigns(action.Signs);
        button.Classes.Set("gold", action.IsGold);
        button.Classes.Set("selected", action.IsSelected);
        button.Click += (_, _) => action.Do();
        return button;
    }

    static StackPanel MakeSigns(IEnumerable<string> pictures)
    {
        var signs = new StackPanel { Orientation = Avalonia.Layout.Orientation.Horizontal, Margin = new Thickness(0, 0, 12, 0) };
        RenderOptions.SetBitmapInterpolationMode(signs, Avalonia.Media.Imaging.BitmapInterpolationMode.HighQuality);
        signs.Children.AddRange(pictures.Select(name => new Image { Source = Pictures.Current.Get(name), Width = _sign.Width, Height = _sign.Height }));
        return signs;
    }

    /// <summary>Tab leads to what can be done now, unless the keyboard was taken elsewhere on purpose.</summary>
    void TakeKeyboard()
    {
        if (TopLevel.GetTopLevel(this) is { FocusManager: { } focus } window
            && (focus.GetFocusedElement() is not Control focused || focused == window || IsLeftOver(focused))) Focus();
    }

    /// <summary>
    /// A control of the table that has the keyboard only because it was clicked. Not one that is still held down: taking
    /// the keyboard from it would cancel its click.
    /// </summary>
    static bool IsLeftOver(Control focused) =>
        !focused.Classes.Contains(":focus-visible") && focused is not Button { IsPressed: true } && focused.FindLogicalAncestorOfType<Furniture>() is not null;

    static bool Press(Action? action)
    {
        action?.Invoke();
        return action is not null;
    }
}
