using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.PokerTable.Seats;

/// <summary>The double gold line round the middle of a table with seats, with the name of the game that is played.</summary>
public sealed class TableOval : Control
{
    const double Inner = 9, CaptionAboveFoot = 32;

    public TableOval()
    {
        (Height, IsHitTestVisible) = (452, false);
        FramePanel.SetCentre(this, new Point(960, 474));
    }

    public string Caption
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    } = "";

    public override void Render(DrawingContext context)
    {
        var oval = new Rect(Bounds.Size);
        context.DrawRectangle(null, new Pen(new SolidColorBrush(FeltPrint.Gold, .75), 2.2), new RoundedRect(oval, Height / 2));
        context.DrawRectangle(null, new Pen(new SolidColorBrush(FeltPrint.Gold, .4)), new RoundedRect(oval.Deflate(Inner), Height / 2 - Inner));
        FeltPrint.DrawCentred(context, Caption, new Point(oval.Center.X, Height - CaptionAboveFoot), 17, 4.2, new SolidColorBrush(FeltPrint.Ivory, .65));
    }
}
