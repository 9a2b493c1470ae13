using System.Text.RegularExpressions;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>A text in the serif. Its digits stand in the sans, a little smaller, for Georgia's hang below the line.</summary>
public sealed partial class SerifText : MarkedText
{
    const double DigitSize = .94;

    static readonly FontFamily _sans = new("fonts:Inter#Inter");

    protected override Type StyleKeyOverride => typeof(SerifText);

    protected override IEnumerable<(int Length, FontFamily Family, double Scale)> FacesOf(string piece) =>
        Numbers().Split(piece).Where(part => part != "")
            .Select(part => char.IsAsciiDigit(part[0]) ? (part.Length, _sans, DigitSize) : (part.Length, FontFamily, 1));

    [GeneratedRegex("([0-9]+(?:[.,:][0-9]+)*)")]
    private static partial Regex Numbers();
}
