/*
 * Fills a vertical stack with a heading and a text for each rule of a setting, replacing what the
 * last call showed.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Views;

/// <summary>The rules by which a hand was set, each under its name.</summary>
public sealed class RuleLines : StackPanel
{
    /// <summary>
    /// Read only while Show builds the lines, so a new value takes effect at the next call, as with
    /// LineHeight.
    /// </summary>
    public double TextSize { get; set; } = 16.5;

    public double LineHeight { get; set; } = 24;

    public void Show(HouseWaySetting setting)
    {
        // Clearing first also matters for the spacing, since an empty stack is how the first
        // heading is known and gets no gap above it.
        Children.Clear();
        foreach (var (name, text) in setting.Rules)
        {
            Children.Add(new SerifText
            {
                Text = $"{name}:",
                FontSize = 18,
                TextWrapping = TextWrapping.Wrap,
                Foreground = Palette.Get("GoldPrint"),
                Margin = new Thickness(0, Children.Count == 0 ? 0 : 10, 0, 4),
            });
            Children.Add(new TextBlock { Text = text, Classes = { "reading" }, FontSize = TextSize, LineHeight = LineHeight });
        }
    }
}
