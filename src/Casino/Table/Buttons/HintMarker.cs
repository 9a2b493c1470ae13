using Avalonia.Automation;
using Avalonia.Media;

namespace Casino.Table.Buttons;

/// <summary>Hops over the button that is advised, until it comes to rest.</summary>
public sealed class HintMarker : SceneControl
{
    const double HopHeight = 10, HopSeconds = 1;
    const int Hops = 30;

    readonly TranslateTransform _place = new();

    public HintMarker()
    {
        IsVisible = IsHitTestVisible = false;
        RenderTransform = _place;
        Content = new Icon { Kind = IconKind.Down, Size = 44 };
        Foreground = Palette.Get("GoldLight");
    }

    public void Show(string advice)
    {
        AutomationProperties.SetName(this, $"Hint: {advice}");
        IsVisible = true;
        Timeline.Tween(Hops * HopSeconds, p => _place.Y = -HopHeight * Math.Abs(Math.Sin(Math.PI * p * Hops)), Eases.Linear);
    }
}
