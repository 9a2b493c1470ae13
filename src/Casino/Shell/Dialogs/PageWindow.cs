using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Shell.Dialogs;

/// <summary>A large page over a table or its settings. It has no X: it is left by the buttons in its foot, or by Escape.</summary>
public abstract class PageWindow : DialogWindow
{
    readonly PanelWindow _frame = new() { Classes = { "page" }, Margin = new Thickness(0, 0, 0, 40) };
    readonly Decorator _page = new();
    readonly Border _foot = new() { Height = 106, Padding = new Thickness(0, 25, 0, 28), BorderThickness = new Thickness(0, 1, 0, 0), BorderBrush = Palette.Get("Hairline") };

    protected PageWindow()
    {
        DockPanel.SetDock(_foot, Dock.Bottom);
        _frame.Content = new DockPanel { Children = { _foot, _page } };
        Body = _frame;
        SetFoot(back: null);
    }

    public string? Title { get => _frame.Title; set => _frame.Title = value; }

    /// <summary>What stands beside the title.</summary>
    public TabRow? Tabs { get => _frame.Tabs; set => _frame.Tabs = value; }

    /// <summary>What stands between header and foot.</summary>
    public Control? Page { get => _page.Child; set => _page.Child = value; }

    /// <summary>Back stands at the left; the other buttons stand at the right, the last one in gold. Without any there is no foot.</summary>
    protected void SetFoot(Action? back, params IReadOnlyList<(string Caption, Action Do)> buttons)
    {
        var others = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 14, HorizontalAlignment = HorizontalAlignment.Right };
        others.Children.AddRange(buttons.Select(button => MakeButton(button.Caption, button.Do, 197)));
        others.Children.LastOrDefault()?.Classes.Add("gold");
        _foot.Child = back is null ? others : new Panel { Children = { MakeButton("Back", back, 140), others } };
        _foot.IsVisible = back is not null || buttons.Count > 0;
    }

    static Button MakeButton(string caption, Action action, double width)
    {
        var button = new Button { Content = caption, Width = width, Height = 52, HorizontalAlignment = HorizontalAlignment.Left };
        button.Click += (_, _) => action();
        return button;
    }
}
