using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.PokerTable.Seats;

/// <summary>A portrait, a face or a button of the tables with seats, scaled once to its size.</summary>
public sealed class SeatPicture : Control
{
    /// <summary>Nothing is drawn without one.</summary>
    public string? Picture
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        if (Picture is not null) Pictures.Current.Draw(context, Picture, new Rect(Bounds.Size));
    }
}
