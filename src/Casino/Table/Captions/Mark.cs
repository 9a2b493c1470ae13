using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Table.Captions;

/// <summary>The pill that says Win, Lose or Push beside a hand that has a result of its own.</summary>
public sealed class Mark : Border
{
    static readonly IBrush _ground = new SolidColorBrush(Color.Parse("#07130E"), .88);

    readonly TextBlock _word = new()
    {
        FontSize = 19,
        FontWeight = FontWeight.SemiBold,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public Mark()
    {
        (Width, Height, CornerRadius, BorderThickness) = (84, 32, new CornerRadius(16), new Thickness(1.2));
        IsVisible = IsHitTestVisible = UseLayoutRounding = false;
        Child = _word;
    }

    /// <param name="isUser">It is the player's hand: only their win is golden.</param>
    /// <param name="word">Stands in place of the usual one.</param>
    public void Show(CardHandCompareResult result, bool isUser = true, string? word = null)
    {
        _word.Text = word ?? result switch { CardHandCompareResult.Win => "Win", CardHandCompareResult.Lose => "Lose", _ => "Push" };
        (Background, BorderBrush, _word.Foreground) = result switch
        {
            CardHandCompareResult.Win when isUser => (Palette.Get("GoldFace"), Palette.Get("GoldEdge"), Palette.Get("OnGold")),
            CardHandCompareResult.Lose => (_ground, Ivory(.3), Ivory(.62)),
            _ => (_ground, Ivory(.7), Ivory(1)),
        };
        IsVisible = true;
    }

    public void Dissmiss() => IsVisible = false;

    static IBrush Ivory(double strength) => new SolidColorBrush(FeltPrint.Ivory, strength);
}
