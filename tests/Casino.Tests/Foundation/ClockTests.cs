/*
 * Drives a Clock by hand and logs what its timelines run and at which game time. Nothing waits for
 * real seconds: Advance moves the clock, and the waits, calls and tweens that fall due run inside
 * it. The test class is created anew for each case, so clock and log start empty.
 */
using static Platform.Time.Wait;

namespace Casino.Tests.Foundation;

public class ClockTests
{
    readonly Clock _clock = new();
    readonly List<string> _log = [];

    void Log(string what) => _log.Add($"{what} {_clock.GameTime:0.###}");

    /// <summary>The result must not depend on how long frames take.</summary>
    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(1 / 13.0)]
    [InlineData(10)]
    public void WaitsEndAtTheirDueTimeInDueOrder(double frame)
    {
        var timeline = new Timeline(_clock);
        Sequence? first = null;
        IEnumerable<Wait> First()
        {
            Log("a");
            yield return Seconds(.3);
            Log("b");
            yield return Seconds(.5);
            Log("c");
        }
        IEnumerable<Wait> Second()
        {
            // Play runs a sequence up to its first wait at once, so first must be assigned before
            // Second is played.
            yield return Until(first!);
            Log("after c");
            yield return Seconds(.1);
            Log("end");
        }
        first = timeline.Play(First());
        timeline.Play(Second());
        timeline.Tween(.4, _ => { }, then: () => Log("tween"));
        Log("started");
        while (_clock.RealTime < 2) _clock.Advance(frame);
        // A wait counts from the moment the one before it was due, not from the end of the frame:
        // c comes at .3 + .5 = .8 even when a single frame lasts 10 seconds.
        Assert.Equal(["a 0", "started 0", "b 0.3", "tween 0.4", "c 0.8", "after c 0.8", "end 0.9"], _log);
    }

    [Fact]
    public void PanelsGoOnWhileTheTableStandsStill()
    {
        var table = new Timeline(_clock);
        var panel = new Timeline(_clock, TimeBase.Real);
        table.After(1, () => Log("table"));
        table.AfterReal(2, () => Log("real call"));
        panel.After(3, () => Log("panel"));
        _clock.TimeScale = 0;
        _clock.Advance(5);
        _clock.TimeScale = 2;
        _clock.Advance(1);
        // At scale 0 five real seconds pass while game time stays 0, so only the real-time calls
        // run. At scale 2 the next second covers two game seconds, and the table's call runs at 1.
        Assert.Equal(["real call 0", "panel 0", "table 1"], _log);
    }

    [Fact]
    public void NothingOfAnEndedOwnerRuns()
    {
        var timeline = new Timeline(_clock);
        IEnumerable<Wait> Steps()
        {
            yield return Seconds(1);
            Log("never");
        }
        timeline.Play(Steps());
        timeline.After(1, () => Log("never"));
        // Progress 0 may be reported before the owner ends; only later progress would be wrong.
        timeline.Tween(1, p => { if (p > 0) Log("never"); });
        timeline.End();
        timeline.Play(Steps());
        _clock.Advance(3);
        Assert.Empty(_log);
        Assert.Null(_clock.UntilNextDue);
        Assert.False(_clock.IsMoving);
    }

    [Fact]
    public void ADecorationIsDrawnSeldomUnlessSomethingElseMoves()
    {
        var timeline = new Timeline(_clock);
        int drawn = 0;
        int DrawnInASecond()
        {
            drawn = 0;
            for (int frame = 0; frame < 50; frame++) _clock.Advance(.02);
            return drawn;
        }
        _clock.DecorationPause = .09;
        timeline.Decorate(30, _ => drawn++);
        // Frames come every .02 seconds and the pause is .09, so a drawing falls on each fifth
        // frame: 10 in a second. The tween then keeps the clock moving, and all 50 frames draw.
        Assert.Equal((false, 10), (_clock.IsMoving, DrawnInASecond()));
        timeline.Tween(2, _ => { });
        Assert.Equal(50, DrawnInASecond());
    }
}
