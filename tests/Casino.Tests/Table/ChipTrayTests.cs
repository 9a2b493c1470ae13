/*
 * Tests the row of chips a player bets with: when a tap is reported, which chips the row starts
 * with for a given sum, and that scrolling by hand is respected. The tray sits in a headless
 * window and receives real mouse input. Reported values arrive through Messenger and are gathered
 * in _tapped. Time moves through Pass, which also renders, so that positions are current before
 * the next tap.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.VisualTree;
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class ChipTrayTests : IDisposable
{
    readonly Run _run = new(new RunSettings { Seed = 1, HasSound = false });
    readonly List<long> _tapped = [];
    readonly ChipBetPanelController _tray;
    readonly Window _window;

    public ChipTrayTests()
    {
        // With 2,345 in the bank, the 50,000 chip is more than the player can afford, yet its tap
        // is still expected to be reported.
        UserController.GetInstance().BankRoll = 2_345;
        Messenger.AddListener<long>(MessengerDefine.ChipBetClick, _tapped.Add);
        (_tray, _window) = Headless.Run(() =>
        {
            var tray = new ChipBetPanelController();
            return (tray, Headless.Show(tray));
        });
    }

    public void Dispose()
    {
        Headless.Run(_window.Close);
        _run.Dispose();
    }

    [Fact]
    public void OnlyWhileBettingIsOpenAChipAnswersAlsoOneThatIsTooDear() => Headless.Run(() =>
    {
        _tray.Show();
        _tray.InitListChipBet();
        Pass(1);
        Tap(10);
        // One second after InitListChipBet a tap is still ignored; the next comes at 2.5 s, since
        // Tap itself lets .5 s pass.
        Assert.Empty(_tapped);
        Pass(1);
        Tap(10);
        Tap(50_000);
        _tray.Dissmiss();
        Pass(1);
        Tap(10);
        Assert.Equal([10, 50_000], _tapped);
    });

    /// <summary>
    /// The limits belong to the lower step: 50,000 still starts at 1, and one more moves the row on
    /// to 5.
    /// </summary>
    [Theory]
    [InlineData(50_000, 1)]
    [InlineData(50_001, 5)]
    [InlineData(50_000_001, 10)]
    [InlineData(1_000_000_000_000, 10)]
    [InlineData(1_000_000_000_001, 100)]
    public void TheRowRestsOnTheChipsThatSuitTheMoney(long money, long first) => Headless.Run(() =>
    {
        _tray.Show();
        _tray.UpdateChipBetAvailStatus(money);
        Pass(1);
        Assert.Equal(first, InSight()[0].ItemBetAmount);
        Assert.Equal(9, InSight().Count);
    });

    [Fact]
    public void TheRowStaysWhereThePlayerHasScrolledIt() => Headless.Run(() =>
    {
        _tray.Show();
        _tray.UpdateChipBetAvailStatus(60_000_000);
        Pass(1);
        _window.MouseWheel(new Point(960, 540), new Vector(0, 1));
        Pass(1);
        // Both sums suit a row starting at 10. The wheel has moved it back to 5, and a small
        // change in money must not undo that.
        _tray.UpdateChipBetAvailStatus(59_999_000);
        Pass(1);
        Assert.Equal(5, InSight()[0].ItemBetAmount);
    });

    void Pass(double seconds)
    {
        _run.Clock.Advance(seconds);
        Headless.Render(_window);
    }

    void Tap(long value)
    {
        var chip = InSight().Find(item => item.ItemBetAmount == value)!;
        Assert.Equal($"chip-{value}", AutomationProperties.GetAutomationId(chip));
        // Bounds are relative to the parent, so X and Y are zeroed to get the middle in the chip's
        // own coordinates before translating it to the window.
        var middle = chip.TranslatePoint(chip.Bounds.WithX(0).WithY(0).Center, _window)!.Value;
        _window.MouseDown(middle, MouseButton.Left);
        _window.MouseUp(middle, MouseButton.Left);
        Pass(.5);
    }

    List<ChipBetItem> InSight() => [.. _tray.GetVisualDescendants().OfType<ChipBetItem>().Where(chip => chip.IsVisible)];
}
