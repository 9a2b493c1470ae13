using Avalonia;
using Avalonia.Media;

namespace Casino.Games.HorseRace;

/// <summary>The box in which the bet on a horse lies, in loose stacks.</summary>
public sealed class HorseRaceBetBox : BetSpot
{
    const double BetweenColumns = 58, BackRow = -7, FrontRow = 33;

    public HorseRaceBetBox()
    {
        (Width, Height, ChipWidth) = (196, 148, 52);
        AmountChanged += InvalidateVisual;
    }

    protected override Point AmountAt => Centre + new Point(0, 68);

    /// <summary>Makes places for so many stacks side by side, each in the back row or the front row by chance.</summary>
    public void Scatter(int stacks) => StackOffsets =
    [
        .. from stack in Enumerable.Range(0, stacks)
           select new Point((stack - (stacks - 1) / 2.0) * BetweenColumns, Run.Current.Decoration.Fraction() < .5 ? BackRow : FrontRow),
    ];

    public override void Render(DrawingContext context)
    {
        DrawOutline(context, new Rect(Bounds.Size), 14);
        if (Amount == 0) FeltPrint.DrawCentred(context, "Bet", new Point(Width / 2, Height / 2 + 7), 20, 2.6, new SolidColorBrush(Ink, .35));
    }
}
