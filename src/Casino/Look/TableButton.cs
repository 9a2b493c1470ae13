using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Data.Converters;

namespace Casino.Look;

/// <summary>A button on the felt. What it costs stands in it, quieter than its word: "Bet 40".</summary>
public sealed class TableButton : Button
{
    public static readonly StyledProperty<string?> CaptionProperty = AvaloniaProperty.Register<TableButton, string?>(nameof(Caption));
    public static readonly StyledProperty<decimal?> AmountProperty = AvaloniaProperty.Register<TableButton, decimal?>(nameof(Amount));
    public static readonly StyledProperty<string?> RemarkProperty = AvaloniaProperty.Register<TableButton, string?>(nameof(Remark));

    /// <summary>Writes the amount as the spots do.</summary>
    public static readonly IValueConverter Short = new FuncValueConverter<decimal?, string?>(amount => amount is { } money ? Utility.ConvertStake(money) : null);

    /// <summary>The word; the button is called by it whatever the amount is.</summary>
    public string? Caption
    {
        get => GetValue(CaptionProperty);
        set => SetValue(CaptionProperty, value);
    }

    public decimal? Amount
    {
        get => GetValue(AmountProperty);
        set => SetValue(AmountProperty, value);
    }

    /// <summary>Words in the place of an amount.</summary>
    public string? Remark
    {
        get => GetValue(RemarkProperty);
        set => SetValue(RemarkProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(TableButton);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == CaptionProperty) AutomationProperties.SetName(this, Caption);
    }
}
