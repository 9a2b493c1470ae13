using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

/// <summary>A row of <see cref="Tab"/>s. The line under the chosen one glides to the next.</summary>
public sealed class TabRow : TabStrip
{
    Control? _line;

    public TabRow() => LayoutUpdated += PlaceLine;

    protected override Type StyleKeyOverride => typeof(TabRow);

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        _line = e.NameScope.Find<Control>("PART_Line");
    }

    /// <summary>A tab grows when it is chosen, after the row has been laid out: only the end of a layout knows its place.</summary>
    void PlaceLine(object? sender, EventArgs e)
    {
        if (_line is null || ContainerFromIndex(SelectedIndex) is not { } tab) return;
        Canvas.SetLeft(_line, tab.Bounds.X);
        _line.Width = tab.Bounds.Width;
        _line.Classes.Set("glides", true);
    }
}
