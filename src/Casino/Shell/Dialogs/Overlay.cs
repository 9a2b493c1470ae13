using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Casino.Shell.Dialogs;

/// <summary>
/// What lies over a table and must be dealt with first: a dialog, a window. It works in real time and has the keyboard
/// while it is open: Tab does not lead out of it, and afterwards the keyboard is where it was.
/// </summary>
public abstract class Overlay() : SceneControl(TimeBase.Real)
{
    IInputElement? _focusedBefore;

    /// <summary>What was given the keyboard; null while the overlay is closed.</summary>
    InputElement? _first;
    bool _isLeaving;

    /// <param name="first">Something inside: from the overlay itself Tab would lead out of it.</param>
    protected void TakeKeyboard(InputElement first)
    {
        if (!IsKeyboardFocusWithin) _focusedBefore = TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement();
        KeyboardNavigation.SetTabNavigation(this, KeyboardNavigationMode.Cycle);
        UpdateLayout(); // what has just been made cannot be focused before
        (_first = first).Focus();
    }

    /// <summary>Called as soon as it closes: Tab does not lead into what fades out.</summary>
    protected void ReturnKeyboard()
    {
        KeyboardNavigation.SetTabNavigation(this, KeyboardNavigationMode.None);
        _first = null;
        _focusedBefore?.Focus();

        // The top bar may have had the keyboard, beside a window that is still open: Enter would press the gold button behind it.
        Overlay[] open = [.. (Parent as Panel)?.Children.OfType<Overlay>().Where(other => other._first is not null) ?? []];
        if (!open.Any(other => other.IsKeyboardFocusWithin)) open.MaxBy(other => other.ZIndex)?._first!.Focus();
    }

    /// <summary>Fades a panel out, then opens another table. Meanwhile no click reaches this one, and the first choice holds.</summary>
    protected void LeaveTable(Control panel, GameType game)
    {
        if (_isLeaving) return;
        _isLeaving = true;
        Background = Brushes.Transparent;
        Utility.AnimHide(panel, () => { }); // stays invisible in its place, and so keeps the keyboard
        Timeline.After(Utility.FadeOut, () => MySceneManager.LoadSceneFromGameType(game));
    }
}
