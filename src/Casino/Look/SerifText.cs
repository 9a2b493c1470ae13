/*
 * Lays out a text block in its own font while its numbers get a smaller sans face. The layout
 * override finds them with the regular expression and hands their spans to the text layout as
 * style overrides, so the text itself is unchanged.
 */
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Avalonia.Utilities;

namespace Casino.Look;

/// <summary>A text in the serif. Its digits stand in the sans, a little smaller, for Georgia's hang below the line.</summary>
public sealed partial class SerifText : TextBlock
{
    const double DigitSize = .94;

    static readonly FontFamily _sans = new("fonts:Inter#Inter");

    protected override Type StyleKeyOverride => typeof(SerifText);

    protected override TextLayout CreateTextLayout(string? text)
    {
        var digits = new GenericTextRunProperties(new Typeface(_sans, weight: FontWeight), FontSize * DigitSize, TextDecorations, Foreground);
        var room = GetMaxSizeFromConstraint();
        // A null text is searched as empty, which gives no overrides.
        return new TextLayout(text, new Typeface(FontFamily, FontStyle, FontWeight), FontSize, Foreground,
            IsMeasureValid ? TextAlignment : TextAlignment.Left, TextWrapping, TextTrimming, TextDecorations, FlowDirection,
            room.Width, room.Height, LineHeight, LetterSpacing, MaxLines, FontFeatures,
            [.. Numbers().Matches(text ?? "").Select(x => new ValueSpan<TextRunProperties>(x.Index, x.Length, digits))]);
    }

    /// <summary>
    /// A separator counts only between digits: "1,250." matches "1,250" and leaves the full stop in
    /// the serif.
    /// </summary>
    [GeneratedRegex(@"[0-9]+([.,:][0-9]+)*")]
    private static partial Regex Numbers();
}
