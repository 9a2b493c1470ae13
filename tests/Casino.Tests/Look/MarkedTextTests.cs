using Avalonia;
using HandPlayer;

namespace Casino.Tests.Look;

public class MarkedTextTests
{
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
            var byColour = block.TextLayout.TextLines[0].TextRuns.ToLookup(run => run.Properties?.ForegroundBrush == Palette.Get(colour), run => run.Text.ToString());
            string[] wanted = pieces.Split('|');
            Assert.Equal((wanted[1], wanted[0] + wanted.ElementAtOrDefault(2)), (string.Concat(byColour[true]), string.Concat(byColour[false])));
        }
    });

    [Fact]
    public void ACutTextKeepsItsMarksWhole() => Assert.Equal("b<b>cd</b>", TextMarks.Cut("ab<b>cde</b>f", 1..^2));
}
