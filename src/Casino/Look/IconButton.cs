using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>A small button with nothing but an icon: round, or with "square" as the X of a window.</summary>
public sealed class IconButton : Button
{
    public static readonly StyledProperty<IconKind> IconProperty = AvaloniaProperty.Register<IconButton, IconKind>(nameof(Icon));

    public IconButton() => AutomationProperties.SetName(this, Icon.ToString());

    public IconKind Icon
    {
        get => GetValue(IconProperty);
        set => SetValue(IconProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(IconButton);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == IconProperty) AutomationProperties.SetName(this, Icon.ToString());
    }
}
