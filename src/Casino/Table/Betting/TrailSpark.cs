/*
 * Draws a bright dot on an ellipse round the control's centre, with a tail that thins and fades
 * towards larger angles. Show stores the angle and requests a redraw; setting Radii alone does
 * not.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>The spark and its tail, drawn anew for each angle.</summary>
sealed class TrailSpark : Control
{
    const double TailDegrees = 170;
    const int TailPieces = 34;

    static readonly Color _light = Color.Parse("#FFFCF2"), _glowColour = Color.Parse("#F5DA9E");
    /// <summary>
    /// Piece 0, at the spark, is opaque and 7 thick; the last is about 3.1 thick and almost
    /// transparent.
    /// </summary>
    static readonly IPen[] _tail =
    [
        .. Enumerable.Range(0, TailPieces).Select(i => (double)i / TailPieces)
            .Select(p => new Pen(new SolidColorBrush(_glowColour, Math.Pow(1 - p, 1.6)), 7 - 4 * p, lineCap: PenLineCap.Flat)),
    ];

    double _degrees;

    public Size Radii { get; set; }

    public void Show(double degrees)
    {
        _degrees = degrees;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // Pieces start 5 degrees apart but span 5.75, so they overlap; going backwards puts the
        // brighter ones on top.
        for (int i = TailPieces - 1; i >= 0; i--)
            context.DrawLine(_tail[i], At(_degrees + i * TailDegrees / TailPieces), At(_degrees + (i + 1.15) * TailDegrees / TailPieces));
        context.DrawEllipse(new SolidColorBrush(_glowColour, .35), null, At(_degrees), 9, 9);
        context.DrawEllipse(new SolidColorBrush(_light), null, At(_degrees), 5, 5);
    }

    Point At(double degrees)
    {
        double angle = degrees * Math.PI / 180;
        return Bounds.Center + new Vector(Radii.Width * Math.Cos(angle), Radii.Height * Math.Sin(angle));
    }
}
