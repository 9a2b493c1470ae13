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
            if (value.Contains('\n')) (Height, Word.FontSize, Word.LineHeight) = (76, 25, 31);
        }
    }

    /// <summary>A win has golden edges.</summary>
    public bool IsWin
    {
        init => Classes.Set("win", value);
    }

    /// <summary>Lets the amount appear behind the word.</summary>
    public void ShowAmount(string amount, double seconds, double delay = 0)
    {
        Amount.Text = amount;
        AutomationProperties.SetName(this, $"{Word.Text} {amount}");
        Amount.IsVisible = true;
        Amount.Measure(Size.Infinity);
        Amount.Width = Amount.DesiredSize.Width;
        SetStrength(0);
        Timeline.Tween(seconds, SetStrength, delay: delay);
    }

    public void FadeAmount(double seconds, double delay) => Timeline.Tween(seconds, p => SetStrength(1 - p), delay: delay);

    /// <summary>Counts up to an amount, which is there from the beginning.</summary>
    public void CountTo(decimal amount, double seconds)
    {
        ShowAmount(Write(amount), 0);
        _counting?.Stop();
        _counting = Timeline.Tween(seconds, p => Amount.Text = Write(amount * (decimal)p));

        static string Write(decimal amount) => Math.Round(amount).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Falls silent before another line has covered it.</summary>
    internal void Silence(double seconds) => Timeline.Tween(seconds, p => Words.Opacity = 1 - p);

    internal void FadeTo(double opacity, double seconds, double delay = 0, Action? then = null)
    {
        _fading?.Stop();
        double? from = null;
        _fading = Timeline.Tween(seconds, p => Opacity = (from ??= Opacity) + (opacity - from.Value) * p, Eases.Linear, delay, then);
    }

    void SetStrength(double strength)
    {
        Amount.Opacity = strength;
        _aside.X = (1 - strength) * (Amount.Width + 18) / 2;
    }
}
