/*
 * Plays motions on a pose and reads its rounded position after chosen steps of time. After
 * advances the clock each time it is called, so the order and number of calls decide what is seen.
 */
namespace Casino.Tests.Foundation;

public sealed class MotionTests : IFrameListener
{
    readonly Timeline _timeline = new(new Clock());
    readonly Pose _pose;

    public MotionTests() => _pose = new Pose(_timeline, this);

    void IFrameListener.OnFrame()
    {
    }

    [Fact]
    public void MotionsPassThroughTheirPoints()
    {
        _timeline.Play(ObjectTweenUtils.LinearMoveTo(_pose, 10, 4, 1, isLoopBack: true));
        Assert.Equal([(10, -4), (0, 0)], [After(1.001), After(1.1)]);
        // The loop has brought the pose back to (0, 0), from where this motion sets out.
        _timeline.Play(ObjectTweenUtils.MoveBySin(_pose, 25, 1, -1, 8, 100));
        Assert.Equal((-8, -25), After(1.1));
        _timeline.Play(ObjectTweenUtils.CurveMoveTo(_pose, 120, 1, 1, 1, 1, 1));
        Assert.Equal((120, -900), After(1.1));
    }

    [Fact]
    public void TheRoundTripRunsClockwiseAndStaysOnItsRectangle()
    {
        _timeline.Play(ObjectTweenUtils.MoveCurveRect(_pose, 110, 80, 45, 25, 1, 0));
        Assert.Equal([(-60, -80), (-35, -80)], [After(.001), After(1 / 60.0)]);
        // ToList is needed: each later pass over a lazy query would move the pose on again.
        var points = Enumerable.Range(0, 100).Select(_ => After(1 / 60.0)).ToList();
        Assert.Equal((110, -110, 80, -80), (points.Max(p => p.X), points.Min(p => p.X), points.Max(p => p.Y), points.Min(p => p.Y)));
        // The cross product of neighbouring points must be positive: from (-60, -80) to (-35, -80)
        // it is 4800 - 2800 = 2000. A step back, or none at all, would fail.
        Assert.All(points.Zip(points.Skip(1)), step => Assert.True(step.First.X * step.Second.Y > step.First.Y * step.Second.X));
    }

    (int X, int Y) After(double seconds)
    {
        _timeline.Clock.Advance(seconds);
        return ((int)Math.Round(_pose.X), (int)Math.Round(_pose.Y));
    }
}
