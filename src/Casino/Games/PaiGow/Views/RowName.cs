using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.PaiGow.Views;

/// <summary>The name of a row of cards, printed on the felt with its baseline through the control's centre.</summary>
public sealed class RowName : Control
{
    public RowName() => (Width, Height, IsHitTestVisible) = (240, 40, false);

    public string Text { get; set; } = "";

    public override void Render(DrawingContext context) =>
        FeltPrint.DrawCentred(context, Text, new Rect(Bounds.Size).Center, 17, 2.6, new SolidColorBrush(FeltPrint.Ivory, .78));
}
