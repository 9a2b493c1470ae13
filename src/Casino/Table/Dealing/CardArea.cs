using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Dealing;

/// <summary>One outline on the felt for a whole hand, with its name above it.</summary>
public sealed class CardArea : Control
{
    public CardArea() => IsHitTestVisible = false;

    public string Caption { get; set; } = "";

    public override void Render(DrawingContext context)
    {
        context.DrawRectangle(null, new Pen(new SolidColorBrush(FeltPrint.Ivory, .3), 1.4), new Rect(Bounds.Size).Deflate(.7), 16, 16);
        if (Caption.Length > 0) FeltPrint.DrawCentred(context, Caption, new Point(Bounds.Width / 2, -14), 26, 4.2, new SolidColorBrush(FeltPrint.Ivory, .72));
    }
}
