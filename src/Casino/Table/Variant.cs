using System.Globalization;
using Avalonia;
using Avalonia.Controls;

namespace Casino.Table;

/// <summary>Says in markup how something on the felt differs between a game's variants, which count from 0.</summary>
public sealed class Variant : AvaloniaObject
{
    /// <summary>The variants that have it: "0 2".</summary>
    public static readonly AttachedProperty<string?> OnlyProperty = AvaloniaProperty.RegisterAttached<Variant, Control, string?>("Only");

    /// <summary>Its centre in each variant: "747,582 589,582". The last one holds for all further variants.</summary>
    public static readonly AttachedProperty<Points?> CentresProperty = AvaloniaProperty.RegisterAttached<Variant, Control, Points?>("Centres");

    public static string? GetOnly(Control control) => control.GetValue(OnlyProperty);

    public static void SetOnly(Control control, string? value) => control.SetValue(OnlyProperty, value);

    public static Points? GetCentres(Control control) => control.GetValue(CentresProperty);

    public static void SetCentres(Control control, Points? value) => control.SetValue(CentresProperty, value);

    internal static void Apply(Control control, int variant)
    {
        if (GetOnly(control) is { } only) control.IsVisible = only.Split(' ').Contains(variant.ToString(CultureInfo.InvariantCulture));
        if (GetCentres(control) is { } centres) FramePanel.SetCentre(control, centres[Math.Min(variant, centres.Count - 1)]);
    }
}
