/*
 * Checks how money becomes chips on the table: how an amount is split, how long flights and sweeps
 * take, and which stacks remain after bets, wins and clearing. The tests share one
 * SpotChipController drawing into one PieceLayer, with four spots set apart by their x. They place
 * chips through the controller, advance the run's clock, then read the visible chips back from the
 * layer. Since At finds a stack by its x alone, spots must stay well over three units apart.
 */
using Avalonia;
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class ChipTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the run already exists when the
    /// layer, controller and spots are built.
    /// </summary>
    readonly Run _run = new(new RunSettings { Seed = 1, HasSound = false });
    readonly PieceLayer _layer;
    readonly SpotChipController _chips;
    readonly BetSpot _ante, _flop, _turn, _bonus;

    public ChipTests()
    {
        _layer = Headless.Run(() => new PieceLayer());
        _chips = Headless.Run(() => new SpotChipController(_layer));
        (_ante, _flop, _turn, _bonus) = Headless.Run(() => (Spot(700), Spot(900, new Point(-47, 0), new Point(47, 0)), Spot(1100), Spot(500)));
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Halves go to the even number: .5 gives no chip, while 1.5 and 2.5 both give two. The limit
    /// of six drops the rest, so 44 becomes 25 10 5 1 1 1, which is 43, and 49,999 shows just
    /// 6,000.
    /// </summary>
    [Theory]
    [InlineData(-5, "")]
    [InlineData(.5, "")]
    [InlineData(1.5, "1 1")]
    [InlineData(2.5, "1 1")]
    [InlineData(150, "100 25 25")]
    [InlineData(44, "25 10 5 1 1 1")]
    [InlineData(49_999, "1000 1000 1000 1000 1000 1000")]
    [InlineData(2e15, "1000000000000000 1000000000000000")]
    public void AnAmountIsAtMostSixChipsTheLargestFirst(double money, string chips) =>
        Assert.Equal(chips, string.Join(' ', _chips.Pool.Split((decimal)money)));

    /// <summary>
    /// A larger speed value makes the flight longer, though not in proportion: 1.6 times .56 would
    /// be .896, not .866. Looking .01 s before and after the expected landing pins the time from
    /// both sides.
    /// </summary>
    [Theory]
    [InlineData(1, .56)]
    [InlineData(1.6, .866)]
    public void AFlightTakesAsLongAsItsChipsAndTheSpeedSay(double speed, double seconds) => Headless.Run(() =>
    {
        bool hasLanded = false;
        _chips.SetSpeed(speed);
        _chips.AddChip(_chips.StartPos, _turn.Stacks[0], 40, () => hasLanded = true);
        _run.Clock.Advance(seconds - .01);
        Assert.False(hasLanded);
        _run.Clock.Advance(.02);
        Assert.True(hasLanded);
        Assert.Equal("25 10 5", At(1100));
    });

    [Fact]
    public void SixChipsStandNoHigherThanFour() => Headless.Run(() =>
    {
        // Y grows downwards, so a smaller Y is higher. The last chip returned is taken as the top
        // one; 44 splits into six chips, yet its top must match that of four.
        double Top(decimal money) => _chips.AddChipAtPosNoAnimMove(_ante.Stacks[0], money)[^1].Pose.Y;
        Assert.True(Top(4) < Top(3));
        Assert.Equal(Top(4), Top(44), .001);
    });

    [Fact]
    public void ABetIsOneStackHoweverItWasTapped() => Headless.Run(() =>
    {
        // The taps add up to 40, which must end as 25 10 5 and not as seven separate chips. The
        // bonus taps follow each other without any time between them.
        foreach (int chip in (int[])[1, 1, 1, 1, 1, 25, 10])
        {
            Bet(_ante, chip);
            _run.Clock.Advance(.1);
        }
        Bet(_bonus, 10);
        Bet(_bonus, 5);
        _run.Clock.Advance(2);
        Assert.Equal("25 10 5", At(700));
        Assert.Equal("10 5", At(500));
    });

    /// <summary>
    /// The delays clear the bet at different moments after 44 was added to a standing 5, so that
    /// chips still on their way are covered as well as settled ones.
    /// </summary>
    [Theory]
    [InlineData(.02)]
    [InlineData(.2)]
    [InlineData(.42)]
    [InlineData(2)]
    public void AClearedBetLeavesNothingAndTheNextOneStands(double seconds) => Headless.Run(() =>
    {
        BetSpot[] spots = [_ante, _bonus];
        foreach (var spot in spots) Bet(spot, 5);
        _run.Clock.Advance(1);
        foreach (var spot in spots) Bet(spot, 44);
        _run.Clock.Advance(seconds);
        foreach (var spot in spots)
        {
            spot.Amount = 0;
            _chips.ClearBet(spot);
        }
        _run.Clock.Advance(.01);
        // The new bet comes .01 s after clearing, so leftovers of the old bet would show up as
        // extra chips beside the single 10.
        Bet(_ante, 10);
        _run.Clock.Advance(3);
        Assert.Equal("10", At(700));
        Assert.Single(Shown());
    });

    [Fact]
    public void TheSideBetsStayWhenTheMainBetsAreCollected() => Headless.Run(() =>
    {
        Bet(_ante, 40);
        _chips.AddChipToBet(_flop, 40, stack: 0);
        _chips.AddChipToBet(_flop, 40, stack: 1);
        Bet(_bonus, 10);
        _run.Clock.Advance(1);
        _chips.Timeline.Play(_chips.AddChipWin(_flop, 80, .2));
        _run.Clock.Advance(2);
        // Three stacks of 40 hold three chips each and the bonus one, which makes 10. The win adds
        // six, as two stacks of 40 do; a single stack of 80 would add four (25 25 25 5).
        Assert.Equal(16, Shown().Count);
        _chips.MoveToUser([_ante, _flop], true);
        _run.Clock.Advance(2);
        Assert.Equal("10", At(500));
        Assert.Single(Shown());
    });

    /// <summary>
    /// The number of stacks is win / bet without the fraction, at most 50, and the win is shared
    /// evenly in whole chips. So 25 on 10 gives two stacks of 12 and leaves 1 unshown, while 10,000
    /// on 10 would need 1,000 stacks and becomes 50 of 200.
    /// </summary>
    [Theory]
    [InlineData(30, 10, 3, 10)]
    [InlineData(0, 10, 0, 0)]
    [InlineData(25, 10, 2, 12)]
    [InlineData(500, 10, 50, 10)]
    [InlineData(10_000, 10, 50, 200)]
    public void AWonSideBetIsLaidOutInStacks(int win, int bet, int stacks, int each) => Headless.Run(() =>
    {
        _chips.Timeline.Play(_chips.AddChipWinSidebet(_bonus, win, bet));
        _run.Clock.Advance(10);
        Assert.Equal(stacks, Stacks());
        Assert.Equal(stacks * each, Shown().Sum(chip => chip.GetMoney()));
    });

    /// <summary>
    /// Flush and straight flush pay the same money here but fill 3 and 6 places, so the type counts
    /// and not just the amount.
    /// </summary>
    [Theory]
    [InlineData(PokerJackpotType.Flush, 10_000, 3)]
    [InlineData(PokerJackpotType.StraightFlush, 10_000, 6)]
    [InlineData(PokerJackpotType.RoyalFlush, 500_000, 30)]
    [InlineData(PokerJackpotType.SuperRoyal, 2_000_000, 50)]
    public void AJackpotFillsMorePlacesTheBetterItIs(PokerJackpotType type, int money, int stacks) =>
        Assert.Equal(stacks, JackpotPrize.Of(type)!.StacksOf(money, _chips.WinPlaces.Count));

    /// <summary>
    /// From 24 chips on, the sweep lasts the given time plus the returned extra, as in 1 + .5 for
    /// 30 chips. With 23 it returns no extra, yet takes 1.92 s instead of 1.
    /// </summary>
    [Theory]
    [InlineData(23, 1, 0, 1.92)]
    [InlineData(24, 1, 0, 1)]
    [InlineData(30, 1, .5, 1.5)]
    [InlineData(60, 4, 0, 4)]
    public void ManyChipsAreSweptUpInATimeOfTheirOwn(int count, double time, double extra, double seconds) => Headless.Run(() =>
    {
        var chips = Lay(count);
        Assert.Equal(extra, _chips.MoveListChipToUser(chips, true, time));
        // The call empties the list it is given, so a caller must not rely on its contents
        // afterwards.
        Assert.Empty(chips);
        _run.Clock.Advance(seconds - .01);
        Assert.NotEmpty(Shown());
        _run.Clock.Advance(.02);
        Assert.Empty(Shown());

        // Laying the same number again must leave exactly that many children, so swept chips may
        // not pile up hidden in the layer.
        Lay(count);
        Assert.Equal(count, _layer.Children.Count);
    });

    static BetSpot Spot(double x, params Point[] stacks)
    {
        var spot = new BetSpot();
        if (stacks.Length > 0) spot.StackOffsets = [.. stacks];
        FramePanel.SetCentre(spot, new Point(x, 582));
        return spot;
    }

    void Bet(BetSpot spot, decimal money)
    {
        // The amount is raised before the chips are added, just as the clearing test zeroes it
        // before ClearBet.
        spot.Amount += money;
        _chips.AddChipToBet(spot, money);
    }

    List<ChipItem> Lay(int count) =>
        [.. Enumerable.Range(0, count).SelectMany(_ => _chips.AddChipAtPosNoAnimMove(_turn.Stacks[0], 1))];

    /// <summary>
    /// Hidden chips can still be children of the layer, so visibility decides what counts as lying
    /// on the table.
    /// </summary>
    List<ChipItem> Shown() => [.. _layer.Children.OfType<ChipItem>().Where(chip => chip.IsVisible)];

    /// <summary>Places with a stack: a jackpot's lies on its place, a side bet's beside it.</summary>
    int Stacks()
    {
        // A set of exact positions lets a place count once, however many chips lie there.
        var chips = Shown().Select(chip => new Point(chip.Pose.X, chip.Pose.Y)).ToHashSet();
        return _chips.WinPlaces.Count(place => chips.Contains(new Point(place.X, place.Y)) || chips.Contains(new Point(place.X - 20, place.Y - 40)));
    }

    /// <summary>The stack round a place, from the bottom up.</summary>
    string At(double x) => string.Join(' ', Shown().Where(chip => Math.Abs(chip.Pose.X - x) < 3).OrderByDescending(chip => chip.Pose.Y).Select(chip => chip.GetMoney()));
}
