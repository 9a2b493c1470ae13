using Avalonia;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

/// <summary>The heading of a section in a panel, with a remark at the right end of its line.</summary>
public sealed class SectionHeading : TemplatedControl
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<SectionHeading, string?>(nameof(Text));
    public static readonly StyledProperty<string?> RemarkProperty = AvaloniaProperty.Register<SectionHeading, string?>(nameof(Remark));

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    public string? Remark
    {
        get => GetValue(RemarkProperty);
        set => SetValue(RemarkProperty, value);
    }
}
