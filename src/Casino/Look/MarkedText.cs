/*
 * Builds the block's text layout from the pieces that TextMarks finds, giving each its own span of
 * type, brush and size over the text without marks. Subclasses can part a piece further through
 * FacesOf.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Avalonia.Utilities;

namespace Casino.Look;

/// <summary>A text block that shows <see cref="TextMarks"/> as weight, colour and size.</summary>
public class MarkedText : TextBlock
{
    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>Parts a piece of text by the face of type, with the size of each against the rest.</summary>
    protected virtual IEnumerable<(int Length, FontFamily Family, double Scale)> FacesOf(string piece) => [(piece.Length, FontFamily, 1)];

    protected override TextLayout CreateTextLayout(string? text)
    {
        // Inlines carry their own formatting, so the base class lays them out.
        if (Inlines is { Count: > 0 }) return base.CreateTextLayout(text);
        List<ValueSpan<TextRunProperties>> spans = [];
        int start = 0;
        foreach (var piece in TextMarks.Split(text ?? ""))
        {
            var brush = piece.Colour is null ? Foreground : Palette.Get(piece.Colour);
            foreach (var (length, family, scale) in FacesOf(piece.Text))
            {
                var face = new Typeface(family, FontStyle, piece.IsBold ? FontWeight.SemiBold : FontWeight);
                // Both scales multiply: FontSize 20 with 1.5 and 0.8 gives 24.
                spans.Add(new(start, length, new GenericTextRunProperties(face, FontSize * piece.Scale * scale, TextDecorations, brush, fontFeatures: FontFeatures)));
                // Spans count in the stripped text, so the lengths from FacesOf must add up to the
                // piece's length, or later pieces get the wrong look.
                start += length;
            }
        }
        var room = GetMaxSizeFromConstraint();
        return new TextLayout(TextMarks.Strip(text ?? ""), new Typeface(FontFamily, FontStyle, FontWeight), FontSize, Foreground,
            IsMeasureValid ? TextAlignment : TextAlignment.Left, TextWrapping, TextTrimming, TextDecorations, FlowDirection,
            room.Width, room.Height, LineHeight, LetterSpacing, MaxLines, FontFeatures, spans);
    }
}
