using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Dealing;

/// <summary>Printed on the felt where a card will lie.</summary>
public sealed class CardOutline : Border
{
    public CardOutline()
    {
        Width = 126;
        Height = 176;
        CornerRadius = new Avalonia.CornerRadius(8);
        BorderThickness = new Avalonia.Thickness(1.4);
        BorderBrush = new SolidColorBrush(FeltPrint.Ivory, .3);
        IsHitTestVisible = false;
    }
}
