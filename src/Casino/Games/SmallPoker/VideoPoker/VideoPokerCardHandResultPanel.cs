/*
 * Builds a plate with round ends that stays hidden until Show writes the name and credits of a
 * paid hand and fades it in; Dismiss hides it at once.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>The plate on a paid hand: its name and the credits it has won.</summary>
public sealed class VideoPokerCardHandResultPanel : BaseUiController
{
    readonly SerifText _name = new() { VerticalAlignment = VerticalAlignment.Center };
    readonly TextBlock _credits = new() { FontWeight = FontWeight.SemiBold, Foreground = Palette.Get("GoldSelected"), VerticalAlignment = VerticalAlignment.Center };

    public VideoPokerCardHandResultPanel(bool isLarge)
    {
        (Height, FontSize) = isLarge ? (52, 28) : (36, 20);
        // Hit testing is not turned on again in Show, so taps pass through the visible plate.
        IsVisible = IsHitTestVisible = false;
        Content = new Border
        {
            Background = Palette.Get("Band"),
            BorderBrush = Palette.Get("GoldLight"),
            BorderThickness = new Thickness(1.6),
            CornerRadius = new CornerRadius(Height / 2),
            Padding = new Thickness(Height * .44, 0),
            UseLayoutRounding = false,
            Child = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 16, Children = { _name, _credits } },
        };
    }

    public void Show(VideoPokerHandResult result)
    {
        // Three types get wording of their own; the rest take the name of the pay row, so a flush
        // reads "Flush".
        _name.Text = result.HandType switch
        {
            PokerHandType.FourOfKind => "Four Of Kind",
            PokerHandType.ThreeOfKind => "Three Of Kind",
            PokerHandType.OnePair => "Jacks or better",
            _ => result.Row.Name,
        };
        _credits.Text = Utility.ConvertToKM(result.WinCredit, false);
        (IsVisible, Opacity) = (true, 0);
        // Opacity was set to 0 together with IsVisible, so the plate does not flash up before the
        // fade begins.
        Timeline.Tween(.45 * Speed, p => Opacity = p);
    }

    public void Dismiss() => IsVisible = false;
}
