/*
 * Adds an optional count to a tab strip item as a styled property, so templates can bind to it; it
 * is null until set.
 */
using Avalonia;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

public sealed class Tab : TabStripItem
{
    public static readonly StyledProperty<int?> CountProperty = AvaloniaProperty.Register<Tab, int?>(nameof(Count));

    /// <summary>How many things stand behind the tab.</summary>
    public int? Count
    {
        get => GetValue(CountProperty);
        set => SetValue(CountProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(Tab);
}
