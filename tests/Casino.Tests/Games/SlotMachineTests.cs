/*
 * Tests the slot machine at two levels: prizes and symbol frequencies directly on the server, and
 * payment through a player without a window. Each test that spins makes its own Run or Player from
 * the shared settings. Queued numbers choose the places on the strip, so they must be set before
 * the spin that uses them.
 */
using Casino.Games.SlotMachine;
using HandPlayer;
using static Casino.Games.SlotMachine.SlotMachineSlotItemType;

namespace Casino.Tests.Games;

public sealed class SlotMachineTests
{
    static readonly RunSettings _settings = new() { Seed = 1, HasSound = false, HasPrompts = false };

    /// <summary>
    /// Two apples beside a SEVEN pay 200, but beside a THREE_STAR the line pays 1000, as only the
    /// better prize counts. A line without a prize gives null, which is taken as factor 0.
    /// </summary>
    [Theory]
    [InlineData(DIAMOND, DIAMOND, DIAMOND, 100_000)]
    [InlineData(BELL, BELL, BELL, 50_000)]
    [InlineData(CLOVER, CLOVER, CLOVER, 40_000)]
    [InlineData(MONEY, MONEY, MONEY, 20_000)]
    [InlineData(SEVEN, SEVEN, SEVEN, 15_000)]
    [InlineData(THREE_STAR, THREE_STAR, THREE_STAR, 10_000)]
    [InlineData(TWO_STAR, TWO_STAR, TWO_STAR, 8000)]
    [InlineData(ONE_STAR, ONE_STAR, ONE_STAR, 5000)]
    [InlineData(APPLE, APPLE, APPLE, 2000)]
    [InlineData(THREE_STAR, APPLE, APPLE, 1000)]
    [InlineData(THREE_STAR, BELL, THREE_STAR, 1000)]
    [InlineData(APPLE, SEVEN, APPLE, 200)]
    [InlineData(TWO_STAR, TWO_STAR, ONE_STAR, 0)]
    public void A_line_pays_its_best_prize(SlotMachineSlotItemType left, SlotMachineSlotItemType middle, SlotMachineSlotItemType right, int chips) =>
        Assert.Equal(chips, (SlotMachineServer.GetWinOfLine(left, middle, right)?.Factor ?? 0) * SlotMachineServer.BetMoney);

    [Fact]
    public void Symbols_come_as_often_as_the_strip_holds_them_and_the_logo_never()
    {
        using var run = new Run(_settings);
        var seen = Enumerable.Range(0, 288).Select(place =>
        {
            // Only the first number is fixed; it decides the corner symbol read below. The query
            // is lazy, so these spins run while the assertion reads it.
            run.Chance.NextNumbers([place]);
            return SlotMachineServer.RequestStartGame(100).Window[0][0];
        });
        // The counts add up to 288, one for each place. The sequence also fixes the order in which
        // the symbols first appear.
        Assert.Equal(
            [(APPLE, 50), (ONE_STAR, 60), (TWO_STAR, 50), (THREE_STAR, 4), (SEVEN, 100), (MONEY, 8), (CLOVER, 6), (BELL, 6), (DIAMOND, 4)],
            seen.CountBy(symbol => symbol).Select(x => (x.Key, x.Value)));
        // Places run from 0 to 287, so 288 is the first one out of range.
        run.Chance.NextNumbers([288]);
        Assert.Throws<InvalidOperationException>(() => SlotMachineServer.RequestStartGame(100));
    }

    [Fact]
    public void A_spin_that_was_cut_off_is_paid_once_at_the_next_start() => Headless.Run(() =>
    {
        using var player = new Player(_settings);
        decimal before = UserController.GetInstance().BankRoll;
        // Nine equal numbers fill the window with one symbol; the 75,000 below equals five lines
        // at the 15,000 of three SEVENs.
        player.Run.Chance.NextNumbers(Enumerable.Repeat(170, 9));
        SlotMachineServer.RequestStartGame(100);
        player.Open(SceneName.Velmaro);
        // The first opening pays the win left over from the spin; the second must add nothing.
        player.Open(SceneName.Velmaro);
        Assert.Equal(before + 75_000, UserController.GetInstance().BankRoll);
    });

    [Fact]
    public void It_turns_while_the_table_stands_still_and_its_win_is_none_of_the_hand() => Headless.Run(() =>
    {
        using var player = new Player(_settings);
        player.Open(SceneName.Velmaro);
        player.Wait(3);
        var wallet = UserController.GetInstance();
        wallet.BeginHand();
        // With the game clock stopped, the reels can reach their win only if they do not depend on
        // it.
        player.Run.Clock.TimeScale = 0;
        player.Run.Chance.NextNumbers(Enumerable.Repeat(170, 9));
        player.Tap("Slot machine");
        player.Tap("Pull");
        Assert.True(player.WaitUntil(() => player.Screen.Shows("75000")));
        // The win raised the bankroll after BeginHand, so the two are equal only if the hand's
        // starting money was raised with it.
        Assert.Equal(wallet.BankRoll, wallet.StartGameMoney);
    });
}
