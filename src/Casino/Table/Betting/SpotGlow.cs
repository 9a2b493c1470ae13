using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>The light round an open spot. On a wide one only the middle is stretched, so that its ends stay round.</summary>
sealed class SpotGlow : Control
{
    /// <summary>The pictures are painted this high for a spot of 108.</summary>
    const double HeightPerSpot = 164.0 / 108;

    public SpotGlow(BetSpot spot)
    {
        (Width, Height) = SizeAround(spot);
        RenderOptions.SetEdgeMode(this, EdgeMode.Aliased); // smoothed edges would leave seams between the pieces
    }

    public static Size SizeAround(BetSpot spot) => new(spot.Ring.Width + spot.Ring.Height * (HeightPerSpot - 1), spot.Ring.Height * HeightPerSpot);

    public override void Render(DrawingContext context)
    {
        double end = Height / 2, middle = Width - Height;
        if (middle < 1)
        {
            context.DrawImage(Pictures.Current.Get("glow-spot"), new Rect(Bounds.Size));
            return;
        }
        var picture = Pictures.Current.Get("glow-spot-wide");
        var (width, height) = picture.Size;
        context.DrawImage(picture, new Rect(0, 0, height / 2, height), new Rect(0, 0, end, Height));
        context.DrawImage(picture, new Rect(height / 2, 0, width - height, height), new Rect(end, 0, middle, Height));
        context.DrawImage(picture, new Rect(width - height / 2, 0, height / 2, height), new Rect(end + middle, 0, end, Height));
    }
}
