using Avalonia;

namespace Casino.Look;

/// <summary>A panel at the felt's edge while play goes on. Without a title it is a bare surface.</summary>
public sealed class SidePanel : TitledPanel
{
    public static readonly StyledProperty<IconKind> SignProperty =
        AvaloniaProperty.Register<SidePanel, IconKind>(nameof(Sign), IconKind.Close);

    /// <summary>The X of a panel that goes away, or the chevron of one that shuts and opens again.</summary>
    public IconKind Sign
    {
        get => GetValue(SignProperty);
        set => SetValue(SignProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(SidePanel);
}
