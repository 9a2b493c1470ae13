using Avalonia;
using Avalonia.Controls;

namespace Casino.Shell.Widgets;

/// <summary>A panel to tap, such as a horse to bet on. It can be lit in gold, and the light can blink.</summary>
public sealed class HIghtLightButton : Button
{
    public static readonly StyledProperty<double> LightProperty = AvaloniaProperty.Register<HIghtLightButton, double>(nameof(Light), 1);

    const double TimeFade = .6, AlphaFade = .35;

    bool _isAnimating;

    public bool IsHightlighting { get; private set; }

    /// <summary>How strongly the highlight shows, from 0 to 1.</summary>
    public double Light
    {
        get => GetValue(LightProperty);
        private set => SetValue(LightProperty, value);
    }

    /// <param name="isHighLight">Lights the button, or puts the light out.</param>
    /// <param name="keepNormalSpriteActive">The usual surface stays under the light.</param>
    public void ToggleHiglLight(bool isHighLight, bool keepNormalSpriteActive = false)
    {
        IsHightlighting = isHighLight;
        Light = 1;
        PseudoClasses.Set(":lit", isHighLight);
        PseudoClasses.Set(":only-lit", isHighLight && !keepNormalSpriteActive);
    }

    /// <summary>The light blinks from now on, until the scene ends.</summary>
    public void StartHightLight()
    {
        if (_isAnimating) return;
        _isAnimating = true;
        Fade(Run.Current.Scenes.Current!.Timeline, 1);
    }

    void Fade(Timeline timeline, double to)
    {
        double from = Light;
        timeline.Decorate(TimeFade, p => Light = from + (to - from) * p, then: () => Fade(timeline, to < 1 ? 1 : AlphaFade));
    }
}
