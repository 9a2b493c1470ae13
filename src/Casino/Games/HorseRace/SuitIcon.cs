using Avalonia;
using Avalonia.Media;

namespace Casino.Games.HorseRace;

/// <summary>The suit that lifts off a start card and flies to its horse's odds.</summary>
public sealed class SuitIcon : Piece
{
    CardSuit _suit;

    public SuitIcon() => (Width, Height, IsVisible) = (56, 56, false);

    public void ShowAt(CardSuit suit, Place place)
    {
        (_suit, IsVisible) = (suit, true);
        Pose.Place(place.X, place.Y);
        Pose.SetOpacity(1);
        OnFrame();
        InvalidateVisual();
    }

    /// <summary>On a dark disc, for the pale suits would be lost on their cards.</summary>
    public override void Render(DrawingContext context)
    {
        var area = new Rect(Bounds.Size);
        context.DrawEllipse(Palette.Get("Pill"), new Pen(Palette.Get("Gold50"), 1.2), area.Inflate(6));
        Pictures.Current.Draw(context, HorseRaceImageHolder.Icon(_suit), area.Deflate(4));
    }
}
