using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.HorseRace;

/// <summary>The grass of one lane: a numbered stripe for each square.</summary>
public sealed class Turf : Control
{
    /// <summary>From the lane's left end.</summary>
    public const double FirstSquare = 208, Square = 124;

    public override void Render(DrawingContext context)
    {
        for (double x = FirstSquare - 3.5 * Square; x < Bounds.Width; x += 2 * Square)
            Pictures.Current.Draw(context, "race/lane", new Rect(x, 0, 2 * Square, Bounds.Height));
        var ink = new SolidColorBrush(FeltPrint.Ivory, .35);
        for (int square = 1; square < HorseRaceServer.CardsToWin; square++)
            FeltPrint.DrawCentred(context, $"{square}", new Point(FirstSquare + (square - 1) * Square, Bounds.Height / 2 + 12), 34, 0, ink);
    }
}
