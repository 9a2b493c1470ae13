/*
 * Draws a downward triangle whose vertical offset is driven by a tween on the caller's timeline,
 * so stopping that timeline also stops the hopping.
 */
using Avalonia.Automation;
using Avalonia.Media;

namespace Casino.Table.Buttons;

/// <summary>Hops over a button that is advised, until it comes to rest.</summary>
public sealed class HintMarker : Avalonia.Controls.Shapes.Path
{
    const double HopHeight = 10, HopSeconds = 1;
    const int Hops = 30;

    readonly TranslateTransform _place = new();

    public HintMarker(string advice, Timeline timeline)
    {
        IsHitTestVisible = false;
        RenderTransform = _place;
        Data = Geometry.Parse("M0 0H26L13 17Z");
        Fill = Palette.Get("GoldSelected");
        AutomationProperties.SetName(this, $"Hint: {advice}");
        // Each half sine wave is one hop: p = 1/60 gives -10, the top, and p = 1 gives 0, at rest;
        // linear easing keeps the hops equally long.
        timeline.Tween(Hops * HopSeconds, p => _place.Y = -HopHeight * Math.Abs(Math.Sin(Math.PI * p * Hops)), Eases.Linear);
    }
}
