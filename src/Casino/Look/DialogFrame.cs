using Avalonia;
using Avalonia.Collections;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>A dialog: title, text or other contents, and a row of buttons that are all as wide as the widest.</summary>
public sealed class DialogFrame : ContentControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<DialogFrame, string?>(nameof(Title));

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    /// <summary>From left to right; at most one is "gold".</summary>
    public AvaloniaList<Button> Buttons { get; } = [];

    protected override Type StyleKeyOverride => typeof(DialogFrame);
}
