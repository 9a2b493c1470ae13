using Avalonia;
using Avalonia.Controls;

namespace Casino.Shell.Dialogs;

/// <summary>
/// A large window over a table: settings, statistics, the choice of games. It dims the table and closes by its X, by
/// Escape and by a click beside it; the top bar stays lit and works. Who derives from it brings title and contents.
/// </summary>
public abstract class TableWindow : Overlay
{
    public const double TopBarHeight = 56;

    readonly Border _shade = new()
    {
        Margin = new Thickness(0, TopBarHeight, 0, 0),
        Background = Palette.Get("Dimming"),
        IsVisible = false,
    };

    readonly PanelWindow _frame = new() { IsVisible = false, Focusable = true, IsTabStop = false, FocusAdorner = null };

    readonly FramePanel _places = new();

    protected TableWindow()
    {
        ZIndex = 500;
        FramePanel.SetAt(_frame, new Point(140, 84));
        _places.Children.Add(_frame);
        Content = new Panel { Children = { _shade, _places } };
        _frame.CloseRequested += (_, _) => Close();
        _shade.PointerPressed += (_, _) => Close();
    }

    public string? Title
    {
        get => _frame.Title;
        set => _frame.Title = value;
    }

    /// <summary>What stands beside the title.</summary>
    public TabRow? Tabs
    {
        get => _frame.Tabs;
        set => _frame.Tabs = value;
    }

    /// <summary>The button of the top bar that is lit while the window is open.</summary>
    public BarButton? BarButton { get; set; }

    /// <summary>What stands below the header.</summary>
    public Control? Body
    {
        get => _frame.Content as Control;
        set => _frame.Content = value;
    }

    /// <summary>What comes and goes: the frame that all windows share, unless a window brings a hidden, focusable one of its own.</summary>
    public Control Surface
    {
        get => _places.Children[0];
        set => _places.Children[0] = value;
    }

    public bool IsOpen { get; private set; }

    protected virtual bool CanClose => true;

    public void Close()
    {
        if (!IsOpen || !CanClose) return;
        IsOpen = false;
        BarButton?.Classes.Remove("selected");
        OnClosed();
        Utility.AnimHide(Surface);
        Utility.AnimHide(_shade);
        ReturnKeyboard();
    }

    public override bool GoBack()
    {
        bool wasOpen = IsOpen;
        Close();
        return wasOpen;
    }

    /// <summary>One window at a time: another that is open closes.</summary>
    protected void Open()
    {
        foreach (var other in Run.Current.Scenes.Current!.Popups.Children.OfType<TableWindow>().Where(window => window != this)) other.Close();
        IsOpen = true;
        BarButton?.Classes.Set("selected", true);
        Utility.AnimFadeIn(_shade);
        Utility.AnimShow(Surface);
        TakeKeyboard(Surface);
    }

    /// <summary>Makes it a narrow window at the left edge, as high as its contents.</summary>
    protected void KeepToTheSide()
    {
        (_frame.Width, _frame.Height, _frame.MaxHeight, _frame.Padding) = (620, double.NaN, 992, new Thickness(32, 0));
        FramePanel.SetAt(_frame, new Point(20, 72));
        FramePanel.SetEdge(_frame, FrameEdge.Left | FrameEdge.Top);
    }

    /// <summary>The window fades, and the table of another game opens.</summary>
    protected void LeaveFor(GameType game)
    {
        if (IsOpen) LeaveTable(Surface, game);
    }

    /// <summary>The player has closed the window, or has left the table from it.</summary>
    protected virtual void OnClosed()
    {
    }

    protected override void OnEnd()
    {
        if (IsOpen) OnClosed();
    }
}
