using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

/// <summary>A row of <see cref="Tab"/>s. The line under the chosen one glides to the next.</summary>
public sealed class TabRow : TabStrip
{
    Control? _line;

    protected override Type StyleKeyOverride => typeof(TabRow);

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        _line = e.NameScope.Find<Control>("PART_Line");
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == SelectedIndexProperty) InvalidateArrange();
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        if (_line is null || ContainerFromIndex(SelectedIndex) is not { } tab) return size;
        Canvas.SetLeft(_line, tab.Bounds.X);
        _line.Width = tab.Bounds.Width;
        _line.Classes.Set("glides", true);
        return size;
    }
}
