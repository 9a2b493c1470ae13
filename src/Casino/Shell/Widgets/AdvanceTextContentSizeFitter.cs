using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Shell.Widgets;

/// <summary>A speech bubble round one line of text: it grows to fit it, follows its changes and shrinks away.</summary>
public sealed class AdvanceTextContentSizeFitter : BaseUiController
{
    const double Rim = 14, LeastChange = 5;

    readonly Border _bubble = new() { Width = 0, CornerRadius = new CornerRadius(20) };
    readonly TextBlock _text;
    readonly Canvas _room = new();
    bool _isShown;

    public AdvanceTextContentSizeFitter(TextBlock text)
    {
        _text = text;
        _room.Children.Add(text);
        _room.HorizontalAlignment = HorizontalAlignment.Center;
        _bubble.Child = _room;
        Content = _bubble;
        IsHitTestVisible = false;
        text.Opacity = 0;
    }

    public IBrush? Ground { get => _bubble.Background; set => _bubble.Background = value; }

    /// <summary>Grows in with a text, or to the width of another one.</summary>
    public void AnimChangeText(string text)
    {
        (_text.Text, _text.IsVisible) = (text, true);
        _text.Measure(Size.Infinity);
        (_room.Width, _room.Height) = (_text.DesiredSize.Width, _text.DesiredSize.Height);
        double width = _room.Width + 2 * Rim;
        if (!_isShown) Resize(width, .3, delay: .05);
        else if (Math.Abs(width - _bubble.Width) > LeastChange || _text.Opacity < 1) Resize(width, .25);
        else Timeline.Stop();
        _isShown = true;
    }

    public void AnimDismiss()
    {
        _isShown = false;
        Resize(0, .5);
    }

    /// <summary>The text fades in as the bubble opens, and out as it closes.</summary>
    void Resize(double to, double seconds, double delay = 0)
    {
        Timeline.Stop();
        var (from, strength) = (_bubble.Width, _text.Opacity);
        Timeline.Tween(Speed * seconds, p =>
        {
            _bubble.Width = from + (to - from) * p;
            _text.Opacity = to > 0 ? strength + (1 - strength) * p * p : strength * (1 - p) * (1 - p);
        }, Eases.Linear, Speed * delay, () => _text.IsVisible = to > 0);
    }
}
