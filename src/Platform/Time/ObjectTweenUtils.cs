using static Platform.Time.Wait;

namespace Platform.Time;

/// <summary>
/// Motions at an even pace that are more than one straight way; for that a <see cref="Pose"/> is enough. Each is a
/// sequence, and counts y upwards from the origin of the pose.
/// </summary>
public static class ObjectTweenUtils
{
    /// <summary>The curves were drawn with this value; the exact one would shift them.</summary>
    const double Pi = 3.14;

    const double FramesPerSecond = 60;

    public static IEnumerable<Wait> LinearMoveTo(Pose pose, double x, double y, double time, bool isLoopBack)
    {
        var (startX, startY) = (pose.X, pose.Y);
        return ThereAndBack(time, isLoopBack, p => pose.Place(double.Lerp(startX, x, p), double.Lerp(startY, -y, p)));
    }

    public static IEnumerable<Wait> RotateTo(Pose pose, double start, double des, double time, bool isLoopBack) =>
        ThereAndBack(time, isLoopBack, p => pose.SetTurn(double.Lerp(start, des, p)));

    /// <summary>Along y = a + bx + cx² + dx³, where x and y count in sixties.</summary>
    public static IEnumerable<Wait> CurveMoveTo(Pose pose, double desX, double a, double b, double c, double d, double time)
    {
        double startX = pose.X;
        return Steps(time, p =>
        {
            double x = double.Lerp(startX, desX, p), u = x / 60;
            pose.Place(x, -60 * (a + b * u + c * u * u + d * u * u * u));
        });
    }

    /// <summary>Rises while it swings <paramref name="k1"/> to each side, once in every <paramref name="k2"/> of height.</summary>
    public static IEnumerable<Wait> MoveBySin(Pose pose, double yIncrease, double time, int direction, double k1, double k2)
    {
        var (startX, startY) = (pose.X, -pose.Y);
        return Steps(time, p =>
        {
            double y = startY + yIncrease * p;
            pose.Place(startX + k1 * direction * Math.Sin(2 * Pi * y / k2), -y);
        });
    }

    /// <summary>Runs clockwise round a rectangle with round corners, whose middle is the origin, without end.</summary>
    /// <param name="pose">What runs.</param>
    /// <param name="width">From the middle to the sides.</param>
    /// <param name="height">From the middle to the top.</param>
    /// <param name="circleRadius">Of the corners.</param>
    /// <param name="step">The way of one frame along an edge.</param>
    /// <param name="angleFactor">In a corner, a frame turns by <paramref name="step"/> times this, in degrees.</param>
    /// <param name="startEdge">0 starts on the top edge, 2 on the bottom one.</param>
    public static IEnumerable<Wait> MoveCurveRect(Pose pose, double width, double height, double circleRadius, double step, double angleFactor, int startEdge)
    {
        double lead = step / 5;
        for (int edge = startEdge; ; edge = (edge + 1) % 4, lead = 0)
        {
            // Every edge is reckoned as if it were the top one, and then turned into its place.
            var (along, away) = edge % 2 == 0 ? (width - circleRadius, height - circleRadius) : (height - circleRadius, width - circleRadius);
            var (sin, cos) = double.SinCosPi(edge / 2.0);
            void Place(double x, double y) => pose.Place(x * cos + y * sin, x * sin - y * cos);
            for (double x = lead - along; x < along; x += step)
            {
                Place(x, away + circleRadius);
                yield return OneFrame;
            }
            for (double degrees = 90; degrees > 0; degrees -= step * angleFactor)
            {
                Place(along + circleRadius * Math.Cos(degrees / 180 * Pi), away + circleRadius * Math.Sin(degrees / 180 * Pi));
                yield return OneFrame;
            }
        }
    }

    static IEnumerable<Wait> ThereAndBack(double time, bool isLoopBack, Action<double> show) =>
        Steps(time, show).Concat(isLoopBack ? Steps(time, p => show(1 - p)) : []);

    static IEnumerable<Wait> Steps(double time, Action<double> show)
    {
        for (int frame = 0; frame < time * FramesPerSecond; frame++)
        {
            show(frame / (time * FramesPerSecond));
            yield return OneFrame;
        }
        show(1);
    }
}
