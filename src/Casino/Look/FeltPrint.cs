using Avalonia;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>Lettering and lines printed on felt.</summary>
public static class FeltPrint
{
    const double LineLength = 620, AroundBead = 60;

    /// <summary>The ink of side bets and lines.</summary>
    public static Color Gold { get; } = Color.Parse("#D9B56E");

    /// <summary>The ink of everything else.</summary>
    public static Color Ivory { get; } = Color.Parse("#F1E8D6");

    /// <summary>Printed on felt: the serif that the system has, in bold capitals.</summary>
    public static Typeface Typeface { get; } =
        new(new FontFamily("Georgia, Noto Serif, Liberation Serif, DejaVu Serif"), weight: FontWeight.Bold);

    /// <summary>The rule line hangs down in the middle; a diamond and two fading lines on either side.</summary>
    public static void DrawRuleLine(DrawingContext canvas, FeltArc arc)
    {
        double width = DrawOnArc(canvas, arc, Letters(arc.Text, 17, 4.2, new SolidColorBrush(Ivory, .66)));
        foreach (int side in (int[])[-1, 1])
        {
            double start = width / 2 + 16;
            using (OnArc(canvas, arc, side * start))
            {
                var diamond = Geometry.Parse("M0 -10.5L4.5 -6L0 -1.5L-4.5 -6Z");
                canvas.DrawGeometry(new SolidColorBrush(Gold), null, diamond);
            }
            DrawFadingLine(canvas, arc, side, start + 12, 6, 2, .85);
            DrawFadingLine(canvas, arc, side, start + 12, 0, 1, .6);
        }
    }

    public static void DrawGoldArc(DrawingContext canvas, FeltArc arc) => DrawOnArc(canvas, arc, Letters(arc.Text, arc.GoldSize, arc.GoldSize * 6.5 / 38, new SolidColorBrush(Gold, .9)));

    /// <summary>Draws one printed line of text round a point: capitals, widely set.</summary>
    public static void DrawCentred(DrawingContext canvas, string text, Point baseline, double size, double spacing, IBrush brush)
    {
        if (text.Length == 0) return;
        var letters = Letters(text, size, spacing, brush);
        double width = letters[^1].X + letters[^1].Advance;
        foreach (var letter in letters)
            using (canvas.PushTransform(Matrix.CreateTranslation(baseline.X - width / 2 + letter.X, baseline.Y)))
                letter.Draw(canvas);
    }

    /// <returns>How long the words are.</returns>
    static double DrawOnArc(DrawingContext canvas, FeltArc arc, List<FeltLetter> letters)
    {
        double width = letters[^1].X + letters[^1].Advance;
        foreach (var letter in letters)
            using (OnArc(canvas, arc, letter.X + letter.Advance / 2 - width / 2))
            using (canvas.PushTransform(Matrix.CreateTranslation(-letter.Advance / 2, 0)))
                letter.Draw(canvas);
        return width;
    }

    static List<FeltLetter> Letters(string text, double size, double spacing, IBrush brush)
    {
        var letters = new List<FeltLetter>();
        double x = 0;
        foreach (char sign in text.ToUpperInvariant())
        {
            var letter = new FeltLetter(sign, x, size, brush);
            letters.Add(letter);
            x += letter.Advance + spacing;
        }
        return letters;
    }

    /// <summary>Moves the origin to a place on the arc, counted from its middle, and turns with it.</summary>
    static DrawingContext.PushedState OnArc(DrawingContext canvas, FeltArc arc, double along)
    {
        return canvas.PushTransform(Matrix.CreateRotation(-along / arc.Radius) * Matrix.CreateTranslation(arc.At(along)));
    }

    static void DrawFadingLine(DrawingContext canvas, FeltArc arc, int side, double start, double height, double thickness, double strength)
    {
        const int pieces = 120;
        double length = LineLength - start;
        for (int i = 0; i < pieces; i++)
        {
            double from = start + length * i / pieces;
            var middle = arc.At(side * (from + length / pieces / 2));
            if (arc.Beads.Any(bead => Point.Distance(bead, middle) < AroundBead)) continue;
            var brush = new SolidColorBrush(Gold, strength * (1 - (i + .5) / pieces));
            using (OnArc(canvas, arc, side * from))
                canvas.FillRectangle(brush, new Rect(side < 0 ? -length / pieces : 0, -height - thickness / 2, length / pieces + .2, thickness));
        }
    }
}
