using Avalonia;
using Avalonia.Media;

namespace Casino.Games.Flush.NineCard;

/// <summary>
/// A bet that is printed twice: in red left of the table's middle, in black as far right of it. The spot itself lies
/// on the side of the chosen colour, and draws its twin on the other.
/// </summary>
public sealed class ColourSpot : BetSpot
{
    const double TableMiddle = 960, SuitSize = 30;

    static readonly IBrush _red = new SolidColorBrush(Color.Parse("#8E1B26"), .85), _black = new SolidColorBrush(Color.Parse("#141213"), .85);

    /// <summary>The twin is printed faintly.</summary>
    public bool IsColourChosen
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    public bool IsRed
    {
        get => Centre.X < TableMiddle;
        set
        {
            if (value != IsRed) Centre = Centre.WithX(2 * TableMiddle - Centre.X);
            InvalidateVisual();
        }
    }

    /// <summary>The pictures of a colour's two suits.</summary>
    public static IReadOnlyList<string> SuitsOf(bool isRed) =>
        isRed ? ["suit/on-dark/hearts", "suit/on-dark/diamonds"] : ["suit/on-dark/spades", "suit/on-dark/clubs"];

    public override void Render(DrawingContext context)
    {
        Draw(context, IsRed);
        using (context.PushTransform(Matrix.CreateTranslation(2 * (TableMiddle - Centre.X), 0)))
        using (context.PushOpacity(IsColourChosen ? .3 : 1))
            Draw(context, !IsRed);
    }

    void Draw(DrawingContext context, bool isRed)
    {
        var area = new Rect(Bounds.Size);
        context.DrawEllipse(isRed ? _red : _black, null, area.Deflate(1));
        base.Render(context);
        foreach (var (index, suit) in SuitsOf(isRed).Index())
        {
            var place = new Rect(area.Center + new Vector((index - 1) * SuitSize, -SuitSize / 2), new Size(SuitSize, SuitSize));
            using (context.PushOpacityMask(new ImageBrush(Pictures.Current.Sized(suit, place.Size)), place))
                context.FillRectangle(new SolidColorBrush(FeltPrint.Ivory, .6), place);
        }
    }
}
