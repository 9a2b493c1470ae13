using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>A line of the result panel: a bet and what it has won or lost.</summary>
public sealed class CrissCrossPokerResultLine : Panel
{
    readonly TextBlock _words = new() { FontSize = 18, VerticalAlignment = VerticalAlignment.Center };
    readonly TextBlock _amount = new() { FontSize = 20, FontWeight = FontWeight.SemiBold, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Center };

    public CrissCrossPokerResultLine()
    {
        Height = 30;
        Children.AddRange([_words, _amount]);
    }

    public string? Text { get => _words.Text; set => _words.Text = value; }

    /// <summary>The last line is larger.</summary>
    public bool IsTotal
    {
        get;
        set
        {
            field = value;
            if (value) (Height, _words.FontSize, _words.FontWeight, _amount.FontSize) = (92, 24, FontWeight.SemiBold, 30);
        }
    }

    public void SetAmount(decimal win)
    {
        _amount.Text = (win < 0 ? "-" : "") + Utility.ConvertToKM(Math.Abs(win), false); // it drops the sign of large amounts
        _words.Foreground = _amount.Foreground = Palette.Get(win > 0 ? "GoldSelected" : win == 0 ? "Ivory" : "Ivory55");
    }
}
