using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Casino.Shell.Dialogs;

/// <summary>
/// A dialog with contents of its own. It lies in the middle, over windows and under messages, and dims everything else.
/// Escape closes it, Enter presses its gold button.
/// </summary>
public abstract class DialogWindow : Overlay
{
    readonly Border _shade = new() { Background = Palette.Get("Dimming"), IsVisible = false };

    readonly Border _box = new()
    {
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
        IsVisible = false,
        Focusable = true,
        IsTabStop = false,
        FocusAdorner = null,
    };

    protected DialogWindow()
    {
        ZIndex = 800;
        Content = new Panel { Children = { _shade, _box } };
        AddHandler(KeyDownEvent, OnPreviewKeyDown, RoutingStrategies.Tunnel);
    }

    /// <summary>The dialog itself, with its frame.</summary>
    public Control? Body
    {
        get => _box.Child;
        set => _box.Child = value;
    }

    public bool IsOpen { get; private set; }

    /// <summary>What moves and fades when the dialog comes and goes.</summary>
    protected Control Box => _box;

    public void Close()
    {
        if (!IsOpen) return;
        IsOpen = false;
        Utility.AnimHide(_box);
        Utility.AnimHide(_shade);
        ReturnKeyboard();
        OnClosed();
    }

    public override bool GoBack()
    {
        bool wasOpen = IsOpen;
        Close();
        return wasOpen;
    }

    protected void Open()
    {
        IsOpen = true;
        Utility.AnimFadeIn(_shade);
        Utility.AnimShow(_box);
        TakeKeyboard(_box);
    }

    /// <summary>For a page that a table rests on: the top bar stays lit and works, and its windows open over the page.</summary>
    protected void SpareTopBar() => (_shade.Margin, ZIndex) = (new Avalonia.Thickness(0, TableWindow.TopBarHeight, 0, 0), 400);

    protected virtual void OnClosed()
    {
    }

    /// <summary>A button that was reached by keyboard answers itself, and so does an open drop-down.</summary>
    void OnPreviewKeyDown(object? sender, KeyEventArgs e)
    {
        if (!IsOpen || e.Key != Key.Enter || e.Source is Button source && source.Classes.Contains(":focus-visible")) return;
        if (e.Source is ComboBoxItem or ComboBox { IsDropDownOpen: true }) return;
        e.Handled = true;
        _box.GetVisualDescendants().OfType<Button>()
            .FirstOrDefault(button => button.Classes.Contains("gold") && button is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true })
            ?.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }
}
