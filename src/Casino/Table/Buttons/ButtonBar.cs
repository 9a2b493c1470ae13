using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.LogicalTree;

namespace Casino.Table.Buttons;

/// <summary>The row of buttons beside the player's cards. It shows what can be done now, and nothing else.</summary>
public sealed class ButtonBar : Panel
{
    const double BetweenButtons = 14, BackLeftOfRow = 26, HintAboveRow = 52;

    static readonly Point _whileBetting = new(960, 802), _inHand = new(1154, 802);

    readonly StackPanel _row = new() { Orientation = Orientation.Horizontal, Spacing = BetweenButtons };
    readonly TableButton _back = new() { Classes = { "back" }, Caption = "Back" };
    readonly HintMarker _hint = new();
    IReadOnlyList<TableAction> _actions = [];
    Action? _goBack;
    TableButton? _hinted;
    bool _isInHand;

    public ButtonBar()
    {
        Focusable = true;
        FocusAdorner = null;
        KeyboardNavigation.SetIsTabStop(this, false);
        Children.Add(_row);
        Children.Add(_back);
        Children.Add(_hint);
        _back.Click += (_, _) => Press(_goBack);
        HideAll();
    }

    public void HideAll() => Show([], null, isInHand: false);

    /// <summary>While bets are built the row stands in the middle.</summary>
    public void ShowBetting(IReadOnlyList<TableAction> actions, Action? back = null) => Show(actions, back, isInHand: false);

    /// <summary>In a hand the row stands beside the player's cards.</summary>
    public void ShowDecision(params IReadOnlyList<TableAction> actions) => Show(actions, null, isInHand: true);

    /// <summary>Points at the button that is the better choice.</summary>
    public void ShowHint(string caption)
    {
        _hinted = _row.Children.OfType<TableButton>().First(button => button.Caption == caption);
        _hint.Show(caption);
        InvalidateArrange();
    }

    /// <summary>What Enter does: presses the gold button.</summary>
    public bool PressGold() => Press(_actions.FirstOrDefault(action => action.IsGold)?.Do);

    /// <summary>What Escape does: goes back to the question.</summary>
    public bool PressBack() => Press(_goBack);

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children) child.Measure(Size.Infinity);
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var row = _row.DesiredSize;
        double left = _isInHand ? _inHand.X : _whileBetting.X - row.Width / 2;
        _row.Arrange(new Rect(new Point(left, _whileBetting.Y - row.Height / 2), row));
        var back = _back.DesiredSize;
        _back.Arrange(new Rect(new Point(left - BackLeftOfRow - back.Width, _whileBetting.Y - back.Height / 2), back));
        if (_hinted is null) return finalSize;
        var hint = _hint.DesiredSize;
        _hint.Arrange(new Rect(new Point(left + _hinted.Bounds.Center.X - hint.Width / 2, _whileBetting.Y - HintAboveRow - hint.Height / 2), hint));
        return finalSize;
    }

    void Show(IReadOnlyList<TableAction> actions, Action? back, bool isInHand)
    {
        (_actions, _goBack, _isInHand) = (actions, back, isInHand);
        _row.Children.Clear();
        _hinted = null;
        _hint.IsVisible = false;
        foreach (var action in actions)
        {
            var button = new TableButton { Caption = action.Caption, Amount = action.Amount };
            if (action.IsGold) button.Classes.Add("gold");
            button.Click += (_, _) => Press(action.Do);
            _row.Children.Add(button);
        }
        _back.IsVisible = back is not null;
        InvalidateArrange();
        TakeKeyboard();
    }

    /// <summary>Tab leads to what can be done now, unless the keyboard was taken elsewhere on purpose.</summary>
    void TakeKeyboard()
    {
        if (TopLevel.GetTopLevel(this) is { FocusManager: { } focus } window
            && (focus.GetFocusedElement() is not Control focused || focused == window || IsLeftOver(focused))) Focus();
    }

    /// <summary>Something of the table that was clicked. One that is just being pressed would forget its click.</summary>
    static bool IsLeftOver(Control focused) =>
        !focused.Classes.Contains(":focus-visible") && focused is not Button { IsPressed: true } && focused.FindLogicalAncestorOfType<Furniture>() is not null;

    static bool Press(Action? action)
    {
        if (action is null) return false;
        action();
        return true;
    }
}
