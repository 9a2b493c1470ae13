using Avalonia;

namespace Casino.Look;

/// <summary>The large window over a table: games, settings, statistics. Its contents begin below the header.</summary>
public sealed class PanelWindow : TitledPanel
{
    public static readonly StyledProperty<TabRow?> TabsProperty = AvaloniaProperty.Register<PanelWindow, TabRow?>(nameof(Tabs));

    public TabRow? Tabs
    {
        get => GetValue(TabsProperty);
        set => SetValue(TabsProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(PanelWindow);
}
