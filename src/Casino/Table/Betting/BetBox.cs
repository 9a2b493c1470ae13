/*
 * Moves the ring of a bet spot to the left of a wide box and prints name and odds in the space to
 * its right. The base class places chips and amount by Middle, so they follow the ring and not the
 * centre of the box.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>A spot in a box: chips, amount and marker sit on the ring at its left, name and odds are printed beside it.</summary>
public sealed class BetBox : BetSpot
{
    const double RingWidth = 108, RingFromLeft = 74, RightMargin = 12, OddsLine = 28;

    public BetBox() => (Width, Height) = (290, 148);

    /// <summary>What the bet pays, in words under its name.</summary>
    public string OddsText
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    } = "";

    /// <summary>The size of the name's letters.</summary>
    public double CaptionSize { get; set; } = 22;

    /// <summary>
    /// With a width of 290 this lies 74 - 145 = -71 from the centre, the same point that Render
    /// circles at 74 from the left edge.
    /// </summary>
    public override Point Middle => Centre + new Point(RingFromLeft - Width / 2, 0);

    public override Size Ring => new(RingWidth, RingWidth);

    public override void Render(DrawingContext context)
    {
        DrawOutline(context, new Rect(Bounds.Size), 14);
        context.DrawEllipse(null, new Pen(new SolidColorBrush(Ink, .35), 1.4), new Point(RingFromLeft, Height / 2), RingWidth / 2, RingWidth / 2);

        string[] lines = Caption.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        double step = CaptionSize * 1.2, x = (RingFromLeft + RingWidth / 2 + Width - RightMargin) / 2;
        // Centres name and odds together in the height. One line of size 22 with odds gives (148 +
        // 15.84 - 28) / 2 = 67.92, and the odds stand 28 lower at 95.92; without odds the name
        // moves down to 81.92.
        double lastBaseline = (Height + CaptionSize * .72 + (lines.Length - 1) * step - (OddsText.Length > 0 ? OddsLine : 0)) / 2;
        foreach (var (line, text) in lines.Index())
        {
            // Counts upwards from the last line, so the odds keep their distance however many
            // lines the name has.
            var baseline = new Point(x, lastBaseline - (lines.Length - 1 - line) * step);
            FeltPrint.DrawCentred(context, text, baseline, CaptionSize, 2.6, new SolidColorBrush(Ink, .78));
        }
        var face = new Typeface(TextElement.GetFontFamily(this), weight: FontWeight.Medium);
        var odds = new FormattedText(OddsText, CultureInfo.InvariantCulture, FlowDirection.LeftToRight, face, 18, new SolidColorBrush(Ink, IsSideBet ? .85 : .62));
        // DrawText takes the top left corner, hence half the width and the baseline are
        // subtracted.
        context.DrawText(odds, new Point(x - odds.Width / 2, lastBaseline + OddsLine - odds.Baseline));
    }
}
