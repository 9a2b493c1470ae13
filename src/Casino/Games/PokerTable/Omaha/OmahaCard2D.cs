/*
 * Draws a playing card with a small "HIGH" badge at its lower left, which starts hidden and is
 * switched by ShowHigh.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.PokerTable.Omaha;

/// <summary>A card that can be marked as one of the user's best high hand.</summary>
public sealed class OmahaCard2D : Card
{
    /// <summary>
    /// The negative bottom margin is half the badge's height, so 11 of its 22 units hang below the
    /// card's edge.
    /// </summary>
    readonly Border _highHandImage = new()
    {
        Width = 48,
        Height = 22,
        Margin = new Thickness(3, 0, 0, -11),
        CornerRadius = new CornerRadius(11),
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Bottom,
        Background = Brush.Parse("#DDBB78"),
        BorderBrush = Palette.Get("OnGoldQuiet"),
        BorderThickness = new Thickness(1),
        IsVisible = false,
        Child = new TextBlock
        {
            Text = "HIGH",
            FontSize = 12.5,
            FontWeight = FontWeight.Bold,
            Foreground = Palette.Get("OnGold"),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        },
    };

    public OmahaCard2D()
    {
        TimeFlipCard = Stud5Constant.TimeCardShowUp;
        // The badge needs both collections: the logical one for inherited styles and resources,
        // the visual one to be laid out and drawn.
        LogicalChildren.Add(_highHandImage);
        VisualChildren.Add(_highHandImage);
    }

    public void ShowHigh(bool isHigh) => _highHandImage.IsVisible = isHigh;
}
