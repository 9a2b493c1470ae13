/*
 * Prepares one sign of a printed line, a digit as a geometry from PrintedDigits and any other sign
 * as formatted text, and tells FeltPrint by X and Advance where the next one goes.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>One printed sign, drawn with its baseline at the origin.</summary>
sealed class FeltLetter
{
    const double CapitalHeight = .714;

    readonly FormattedText? _text;
    readonly Geometry? _digit;
    readonly IBrush _brush;

    public FeltLetter(char sign, double x, double size, IBrush brush)
    {
        X = x;
        _brush = brush;
        if (char.IsAsciiDigit(sign))
        {
            _digit = PrintedDigits.Number(sign.ToString(), size * CapitalHeight);
            // Measured from the origin, so a gap left of the digit counts too.
            Advance = _digit.Bounds.Right;
            return;
        }
        _text = new FormattedText(sign.ToString(), CultureInfo.InvariantCulture, FlowDirection.LeftToRight, FeltPrint.Typeface, size, brush);
        Advance = _text.WidthIncludingTrailingWhitespace;
    }

    public double X { get; }
    public double Advance { get; }

    public void Draw(DrawingContext canvas)
    {
        // Text is placed by its top, so it is raised by its baseline.
        if (_text is not null) canvas.DrawText(_text, new Point(0, -_text.Baseline));
        else canvas.DrawGeometry(_brush, null, _digit!);
    }
}
