/*
 * Tests that a band keeps two messages from being readable together and that a counted win ends on
 * the full amount. Each test shows lines on a Band and moves the run's clock by hand, so it can
 * look at chosen moments.
 */
using Avalonia.Controls;
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class BandTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TwoTextsAreNeverReadAtOnce(bool isFirstFading) => Headless.Run(() =>
    {
        var band = new Band();
        var first = band.Show("No Bonus Win", .5, isWin: false);
        _run.Clock.Advance(1);
        if (isFirstFading) band.Hide(first, .5);
        var second = band.Show("You win", 1, isWin: true);
        // Seventy frames of 1/60 s cover about 1.17 s, checked singly because an overlap could be
        // brief.
        for (int frame = 0; frame < 70; frame++)
        {
            _run.Clock.Advance(1 / 60.0);
            // The product is zero as long as either text is fully invisible.
            Assert.Equal(0, StrengthOf(first) * StrengthOf(second));
        }
        Assert.Equal(1, StrengthOf(second));

        static double StrengthOf(BandLine line) => line.Opacity * line.GetControl<Control>("Words").Opacity;
    });

    [Fact]
    public void ACountedWinEndsAsMoneyIsWritten() => Headless.Run(() =>
    {
        var line = new Band().Show("You win", .5, isWin: true);
        line.CountTo(5_000_000_000_000, .7);
        _run.Clock.Advance(1);
        Assert.Equal(Utility.ConvertMoneyNormal(5_000_000_000_000), line.GetControl<TextBlock>("Amount").Text);
    });
}
