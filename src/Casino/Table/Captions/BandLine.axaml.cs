using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Captions;

/// <summary>What the band carries: a word, and an amount behind it for which the word makes room.</summary>
public sealed partial class BandLine : UserControl
{
    readonly TranslateTransform _aside = new();
    Tween? _fading, _counting, _speaking;
    Sequence? _typing;
    decimal _counted;

    public BandLine()
    {
        InitializeComponent();
        Word.RenderTransform = _aside;
    }

    public required Timeline Timeline { get; init; }

    /// <summary>One line, or two smaller ones.</summary>
    public required string Text
    {
        init
        {
            Word.Text = value;
            Word.IsVisible = value.Length > 0;
            if (value.Contains('\n')) (Height, Word.FontSize, Word.LineHeight) = (76, 25, 31);
        }
    }

    /// <summary>A win has golden edges.</summary>
    public bool IsWin
    {
        init => Classes.Set("win", value);
    }

    /// <summary>The word comes letter by letter.</summary>
    public void Type(double pace)
    {
        Typewriter.KeepRoom(Word, Word.Text!.Contains('\n') ? TextAlignment.Center : TextAlignment.Left);
        _typing = Timeline.Play(Typewriter.Type(Word, pace, Timeline));
    }

    /// <summary>The word goes letter by letter, from both ends.</summary>
    public void Shrink(double pace, Action then)
    {
        _typing?.Stop();
        Word.TextAlignment = TextAlignment.Center;
        _typing = Timeline.Play(Typewriter.Shrink(Word, pace, then));
    }

    /// <summary>Lets the amount appear behind the word.</summary>
    public void ShowAmount(string amount, double seconds, double delay = 0)
    {
        Amount.Text = amount;
        AutomationProperties.SetName(this, $"{Word.Text} {amount}");
        Amount.IsVisible = true;
        Amount.MinWidth = 0;
        Amount.Measure(Size.Infinity);
        Amount.MinWidth = Amount.DesiredSize.Width;
        SetStrength(0);
        Timeline.Tween(seconds, SetStrength, Eases.Linear, delay);
    }

    public void FadeAmount(double seconds, double delay) => Timeline.Tween(seconds, p => SetStrength(1 - p), Eases.Linear, delay);

    /// <summary>Counts up to an amount, in room that is kept for it; called again, it counts on from where it is.</summary>
    public void CountTo(decimal amount, double seconds)
    {
        ShowAmount(Utility.ConvertMoneyNormal(amount), 0);
        _counting?.Stop();
        decimal from = _counted;
        _counting = Timeline.Tween(seconds, p => Amount.Text = Utility.ConvertMoneyNormal(_counted = from + (amount - from) * (decimal)p));
    }

    /// <summary>The words fade, and the surface stays.</summary>
    internal void Silence(double seconds)
    {
        _speaking?.Stop();
        double from = Words.Opacity;
        _speaking = Timeline.Tween(seconds, p => Words.Opacity = from * (1 - p), Eases.Linear);
    }

    /// <summary>The words wait so long, and take as long to appear.</summary>
    internal void SpeakAfter(double seconds)
    {
        Words.Opacity = 0;
        _speaking = Timeline.Tween(seconds, p => Words.Opacity = p, Eases.Linear, delay: seconds);
    }

    internal void FadeTo(double opacity, double seconds, double delay = 0, Action? then = null)
    {
        _fading?.Stop();
        if (opacity == 0) _typing?.Stop();
        double? from = null;
        _fading = Timeline.Tween(seconds, p => Opacity = (from ??= Opacity) + (opacity - from.Value) * p, Eases.Linear, delay, then);
    }

    /// <summary>The word has made room before the amount appears, and comes back only when it is gone.</summary>
    void SetStrength(double strength)
    {
        Amount.Opacity = Math.Max(0, 2 * strength - 1);
        double room = Math.Min(1, 2 * strength);
        _aside.X = (1 - room * room * (3 - 2 * room)) * (Amount.MinWidth + 18) / 2;
    }
}
