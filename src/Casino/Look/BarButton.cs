using Avalonia;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>A button of the top bar: an icon, or an icon with a word behind it that opens something.</summary>
public sealed class BarButton : Button
{
    public static readonly StyledProperty<IconKind> IconProperty = AvaloniaProperty.Register<BarButton, IconKind>(nameof(Icon));
    public static readonly StyledProperty<string?> CaptionProperty = AvaloniaProperty.Register<BarButton, string?>(nameof(Caption));
    public static readonly StyledProperty<bool> HasNewsProperty = AvaloniaProperty.Register<BarButton, bool>(nameof(HasNews));

    public IconKind Icon
    {
        get => GetValue(IconProperty);
        set => SetValue(IconProperty, value);
    }

    public string? Caption
    {
        get => GetValue(CaptionProperty);
        set => SetValue(CaptionProperty, value);
    }

    /// <summary>Shows the gold dot: something waits behind this button.</summary>
    public bool HasNews
    {
        get => GetValue(HasNewsProperty);
        set => SetValue(HasNewsProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(BarButton);
}
