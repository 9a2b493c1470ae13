using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Casino.Shell.Scenes;

/// <summary>
/// Buttons give way to others at the same place, so a held key or a double click would answer questions that the player
/// has not seen. This swallows such input at the window, before any control hears of it.
/// </summary>
sealed class InputGuard
{
    const ulong DoubleClickMilliseconds = 500;

    /// <summary>How far the pointer may slip between the two clicks of a double click.</summary>
    const double Slip = 8;

    readonly Window _window;
    readonly HashSet<Key> _heldKeys = [];
    (Point Place, ulong Time, bool WasOnButton)? _firstClick;
    (Control Button, Visual? Holder, string? Name)? _lastPressed;
    bool _isSwallowingClick;

    public InputGuard(Window window)
    {
        _window = window;
        Listen(InputElement.KeyDownEvent, OnKeyDown);
        Listen(InputElement.KeyUpEvent, e => _heldKeys.Remove(e.Key));
        Listen(InputElement.PointerPressedEvent, OnPointerPressed);
        Listen(InputElement.PointerReleasedEvent, e => e.Handled |= _isSwallowingClick);
        Listen(InputElement.PointerMovedEvent, ForgetClickIfMovedAway);
        window.Deactivated += (_, _) => _heldKeys.Clear(); // another window will hear of their release
    }

    void Listen<T>(RoutedEvent<T> input, Action<T> handle) where T : RoutedEventArgs =>
        _window.AddHandler(input, (_, e) => handle(e), RoutingStrategies.Tunnel, handledEventsToo: true);

    void OnKeyDown(KeyEventArgs e)
    {
        bool canPress = e.Key is Key.Enter or Key.Escape || e.Key == Key.Space && e.Source is not TextBox;
        if (canPress && !_heldKeys.Add(e.Key)) e.Handled = true;
    }

    void OnPointerPressed(PointerPressedEventArgs e)
    {
        ForgetClickIfMovedAway(e);
        var button = (e.Source as Visual)?.GetSelfAndVisualAncestors().OfType<Control>().FirstOrDefault(IsButton);
        _isSwallowingClick = _firstClick is { } first && e.Timestamp - first.Time < DoubleClickMilliseconds
            && (button is null ? first.WasOnButton : !IsLastPressed(button));
        if (_isSwallowingClick)
        {
            e.Handled = true;
            return;
        }
        _firstClick = (e.GetPosition(_window), e.Timestamp, button is not null);
        if (button is not null) _lastPressed = (button, button.GetVisualParent(), NameOf(button));
    }

    void ForgetClickIfMovedAway(PointerEventArgs e)
    {
        if (_firstClick is { } first && Point.Distance(first.Place, e.GetPosition(_window)) > Slip) _firstClick = null;
    }

    /// <summary>A row makes its buttons anew for each question: there "Hit" is the same button as the "Hit" before it.</summary>
    bool IsLastPressed(Control button) => _lastPressed is { } last && last.Name == NameOf(button)
        && (last.Button == button || last.Name is not null && last.Holder == button.GetVisualParent());

    static bool IsButton(Control control) => control is Button and not RepeatButton or ListBoxItem or ComboBox;

    static string? NameOf(Control button) =>
        AutomationProperties.GetName(button) ?? (button as ContentControl)?.Content as string ?? AutomationProperties.GetAutomationId(button);
}
