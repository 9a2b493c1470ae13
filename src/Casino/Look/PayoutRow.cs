using Avalonia;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

/// <summary>A row of a pay table: a hand and what it pays, "1000" "to 1". Classes "won" and "lost" light it up.</summary>
public sealed class PayoutRow : TemplatedControl
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<PayoutRow, string?>(nameof(Text));
    public static readonly StyledProperty<string?> FigureProperty = AvaloniaProperty.Register<PayoutRow, string?>(nameof(Figure));
    public static readonly StyledProperty<string?> UnitProperty = AvaloniaProperty.Register<PayoutRow, string?>(nameof(Unit));

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    public string? Figure
    {
        get => GetValue(FigureProperty);
        set => SetValue(FigureProperty, value);
    }

    /// <summary>The quiet words behind the figure, or alone: "to 1", "lost".</summary>
    public string? Unit
    {
        get => GetValue(UnitProperty);
        set => SetValue(UnitProperty, value);
    }
}
