/*
 * Checks how text with colour and bold marks is shown and cut. Colours are read from the runs of
 * the laid-out text, and clipping is measured by counting painted pixels in a rendered frame. The
 * cutting test works on the marked string alone.
 */
using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using HandPlayer;

namespace Casino.Tests.Look;

public class MarkedTextTests
{
    /// <summary>
    /// Bars part the plain words from the marked ones in the middle. The last row has no closing
    /// mark, so its colour runs to the end and no third piece exists.
    /// </summary>
    [Theory]
    [InlineData("Won <color=#00FF00>+20</color> chips", "Won |+20| chips", "GoldLight")]
    [InlineData("Lost <color=#FF0000>-20</color> chips", "Lost |-20| chips", "IvoryQuiet")]
    [InlineData("You: <color=red>Point: 19", "You: |Point: 19", "GoldLight")]
    public void MarkedWordsTakeTheColoursOfTheHouse(string text, string pieces, string colour) => Headless.Run(() =>
    {
        foreach (var block in new[] { new MarkedText(), new SerifText() })
        {
            block.Text = text;
            block.Measure(Size.Infinity);
            // Splits the runs into those with the expected brush and the rest, each joined again
            // in reading order.
            var byColour = block.TextLayout.TextLines[0].TextRuns.ToLookup(run => run.Properties?.ForegroundBrush == Palette.Get(colour), run => run.Text.ToString());
            string[] wanted = pieces.Split('|');
            Assert.Equal((wanted[1], wanted[0] + wanted.ElementAtOrDefault(2)), (string.Concat(byColour[true]), string.Concat(byColour[false])));
        }
    });

    [Fact]
    public void ALowLineCutsNothingOffItsLetters() => Headless.Run(() =>
    {
        // The lower line, 28, is less than the font size of 34. If it clipped the letters, fewer
        // pixels would be painted than at 60.
        Assert.Equal(Inked(lineHeight: 60), Inked(lineHeight: 28), tolerance: 5);

        static double Inked(double lineHeight)
        {
            var text = new SerifText { Text = "Higher", FontSize = 34, LineHeight = lineHeight };
            var window = Headless.Show(new Canvas { Children = { text }, Margin = new Thickness(20) }, 200, 100);
            using var frame = window.CaptureRenderedFrame()!;
            using var buffer = frame.Lock();
            int[] pixels = new int[buffer.Size.Width * buffer.Size.Height];
            Marshal.Copy(buffer.Address, pixels, 0, pixels.Length);
            window.Close();
            // The first pixel lies in the margin and so gives the background colour.
            return pixels.Count(pixel => pixel != pixels[0]);
        }
    });

    [Fact]
    public void ACutTextKeepsItsMarksWhole() => Assert.Equal("b<b>cd</b>", TextMarks.Cut("ab<b>cde</b>f", 1..^2));
}
