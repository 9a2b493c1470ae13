/*
 * Watches the running counters for money, winnings and bets while the clock is moved by hand.
 * Watch notes the text before the first step and after the following ones, so a test can compare
 * the path as well as the end. The controls are made and read inside Headless.Run, and the run is
 * disposed there too.
 */
using Avalonia.Controls;
using Avalonia.LogicalTree;
using HandPlayer;

namespace Casino.Tests.Wallet;

/// <summary>What the counters show on their way must lie between the old amount and the new, and end on the new.</summary>
public sealed class RefillCounterTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public void Dispose() => Headless.Run(_run.Dispose);

    /// <summary>
    /// From 0 to 12.5 the count gains a tenth, 1.25, per .05 seconds, and the first tenth shows
    /// before the clock moves. Rounded, that reads 1, 2, 4, 5, 6.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 5, "0 0 1 1 1")]
    [InlineData(0, 12.5, .5, "1 2 4 5 6")]
    [InlineData(20000, 250000, .5, "43000 66000 89000 112000 135000")]
    [InlineData(9371, 0, .5, "8434 7497 6560 5623 4686")]
    public void MoneyCountsToItsAmount(decimal from, decimal to, double seconds, string first) => Headless.Run(() =>
    {
        var panel = new UserMoneyPanel();
        panel.SetMoney(from);
        panel.UpdateMoneyValue(to);
        var shown = Watch(panel, seconds + .1);
        Assert.Equal(first.Split(' '), shown.Take(5));
        Assert.Equal(Utility.ConvertMoneyNormal(to), shown[^1]);
        Assert.All(shown.TakeWhile(x => x != shown[^1]), x => Assert.InRange(decimal.Parse(x), Math.Min(from, to), Math.Max(from, to)));
    });

    [Fact]
    public void AnInterruptedCountEndsOnTheLastAmount() => Headless.Run(() =>
    {
        TestScene.Open(_run, SceneName.Velmaro);
        var money = new UserMoneyPanel();
        var won = new MoneyRunAnimation();
        foreach (decimal amount in new[] { 1000m, 40, 300 })
        {
            // New amounts arrive after .2 seconds, while the count before is still running. An
            // older count that went on would overwrite the 300.
            money.UpdateMoneyValue(amount);
            won.UpdateMoneyValue(amount);
            _run.Clock.Advance(.2);
        }
        Assert.Equal(("300", "300"), (Watch(money, 1)[^1], Watch(won, 1)[^1]));

        won.UpdateMoneyValue(5000);
        // Setting an amount without animation must also stop the count to 5000, or its next step
        // would replace the 7.
        won.UpdateMoneyNoAnim(7);
        Assert.Equal("7", Watch(won, 1)[^1]);
    });

    [Fact]
    public void ANewBetCountsUpFromNothing() => Headless.Run(() =>
    {
        var bet = new UserBetPanel();
        bet.Show(400);
        bet.Show(0);
        Assert.False(bet.IsVisible);
        // The first tenth of 50 is 5. Had the panel kept the hidden 400, it would start at 365.
        bet.Show(50);
        Assert.Equal("5", Watch(bet, .01)[0]);
    });

    /// <summary>What is shown now and after each step of the clock.</summary>
    List<string> Watch(Control counter, double seconds)
    {
        // The amount is taken from the last text block, so a caption in front of it does no harm.
        var text = counter.GetLogicalDescendants().OfType<TextBlock>().Last();
        List<string> shown = [text.Text!];
        for (double passed = 0; passed < seconds; passed += .05)
        {
            _run.Clock.Advance(.05);
            shown.Add(text.Text!);
        }
        return shown;
    }
}
