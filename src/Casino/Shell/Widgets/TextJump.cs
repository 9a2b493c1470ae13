/*
 * Builds a row with one text block per character, each moved by its own transform, and names the
 * control with the whole word for automation. Starting the control or changing its visibility
 * leads to Restart, which levels the letters and, if visible, plays the endless Waves coroutine.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Shell.Widgets;

/// <summary>A word whose letters jump one after another, wave after wave, as long as it is shown.</summary>
public sealed class TextJump : SceneControl
{
    const double CharJumpTime = .15, IntervalBetweenChar = .1, IntervalBetweenEachJump = 1, HeightJump = 40, DistanceBetweenChar = 2.5;

    static readonly Ease _easeDown = p => p * p;

    readonly TranslateTransform[] _letters;

    public TextJump(string word)
    {
        _letters = [.. word.Select(_ => new TranslateTransform())];
        var row = new StackPanel { Orientation = Orientation.Horizontal, Spacing = DistanceBetweenChar };
        row.Children.AddRange(word.Select((letter, i) => new SerifText { Text = $"{letter}", RenderTransform = _letters[i] }));
        Content = row;
        AutomationProperties.SetName(this, word);
    }

    protected override void OnStart() => Restart();

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // Visibility changes before the start are ignored, since OnStart makes the first call
        // itself.
        if (change.Property == IsVisibleProperty && IsStarted) Restart();
    }

    void Restart()
    {
        foreach (var letter in _letters) letter.Y = 0;
        if (IsVisible) Play(Waves());
    }

    IEnumerable<Wait> Waves()
    {
        yield return Seconds(.1);
        while (_letters.Length > 0)
        {
            foreach (var letter in _letters)
            {
                var rise = Timeline.Tween(CharJumpTime, p => letter.Y = -HeightJump * p);
                yield return Seconds(IntervalBetweenChar);
                // The rise takes .15 s but is stopped after about .1 s, near two thirds of
                // HeightJump. The fall therefore begins at the height actually reached, so the
                // letter doesn't skip.
                rise.Stop();
                double top = letter.Y;
                Timeline.Tween(CharJumpTime, p => letter.Y = top * (1 - p), _easeDown);
            }
            // Five letters rest 1.5 s.
            yield return Seconds(IntervalBetweenChar * _letters.Length + IntervalBetweenEachJump);
        }
    }
}
