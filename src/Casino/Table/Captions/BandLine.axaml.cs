using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Captions;

/// <summary>What the band carries: a word, and an amount behind it for which the word makes room.</summary>
public sealed partial class BandLine : UserControl
{
    readonly TranslateTransform _aside = new();
    Tween? _fading, _counting;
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
        Amount.Width = double.NaN;
        Amount.Measure(Size.Infinity);
        Amount.Width = Amount.DesiredSize.Width;
        SetStrength(0);
        Timeline.Tween(seconds, SetStrength, Eases.Linear, delay);
    }

    public void FadeAmount(double seconds, double delay) => Timeline.Tween(seconds, p => SetStrength(1 - p), Eases.Linear, delay);

    /// <summary>Counts up to an amount, which is there from the beginning; called again, it counts on.</summary>
    public void CountTo(decimal amount, double seconds)
    {
        ShowAmount(Write(amount), 0);
        _counting?.Stop();
        decimal from = _counted;
        _counting = Timeline.Tween(seconds, p => Amount.Text = Write(_counted = from + (amount - from) * (decimal)p));

        static string Write(decimal amount) => Math.Round(amount).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Falls silent before another line has covered it.</summary>
    internal void Silence(double seconds) => Timeline.Tween(seconds, p => Words.Opacity = 1 - p);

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
        _aside.X = (1 - room * room * (3 - 2 * room)) * (Amount.Width + 18) / 2;
    }
}
