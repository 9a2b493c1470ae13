/*
 * Draws a horse from two numbers, its gallop steps and its darkness, and animates them. RunTo
 * moves the pose and counts the steps, Darken changes the shade, and both go through Show, which
 * stores the pair and asks for a redraw. Each tween passes on the other's current value, so a run
 * and a darkening can overlap. The horse starts out fully transparent.
 */
using Avalonia;
using Avalonia.Media;

namespace Casino.Games.HorseRace;

/// <summary>A horse with its rider. It gallops while it moves, and faces the way it runs.</summary>
public sealed class Horse : Piece
{
    const double Size = 160, TimeStep = .12, Leap = 7, Pitch = 3;

    /// <summary>
    /// Starts and ends at zero speed: a quarter of the time covers about .16 of the way, half the
    /// time covers half.
    /// </summary>
    static readonly Ease _sprint = p => p * p * (3 - 2 * p);

    static readonly IBrush _shadow = new RadialGradientBrush
    {
        GradientStops = [new(Color.Parse("#70000000"), 0), new(Color.Parse("#50000000"), .55), new(Color.Parse("#00000000"), 1)],
    };

    readonly CardSuit _suit;
    Tween? _gallop;

    /// <summary>How many steps of the gallop lie behind it in this run; 0 at rest.</summary>
    double _steps;
    double _darkness;

    public Horse(CardSuit suit)
    {
        _suit = suit;
        Width = Height = Size;
        Pose.SetOpacity(0);
    }

    public void RunTo(double x, double seconds)
    {
        // A run of .5 seconds gives 2 strides, so 4 steps; a very short one still gets 2.
        int steps = 2 * Math.Max(1, (int)Math.Round(seconds / TimeStep / 2)); // whole strides, so that it ends on the ground
        Pose.SetFlip(x < Pose.X ? -1 : 1);
        Pose.MoveTo(x, Pose.Y, seconds, _sprint, then: () => Pose.FlipTo(1, 2 * TimeStep));
        // An older gallop would go on writing _steps against the new one.
        _gallop?.Stop();
        _gallop = Timeline.Tween(seconds, p => Show(p < 1 ? p * steps : 0, _darkness), Eases.Linear);
    }

    /// <param name="darkness">From 0, as it is, to 1, black.</param>
    public void Darken(double darkness, double seconds)
    {
        double from = _darkness;
        Timeline.Tween(seconds, p => Show(_steps, from + (darkness - from) * p));
    }

    public override void Render(DrawingContext context)
    {
        var area = new Rect(0, 0, Size, Size);
        string picture = HorseRaceImageHolder.Horse(_suit, isGathered: (int)(_steps + .5) % 2 == 1);
        // The height is 0 at even steps and 1 at odd ones. The pitch is 0 at each whole step and
        // reaches 3 degrees either way halfway between them.
        double height = Math.Abs(Math.Sin(_steps * Math.PI / 2)), pitch = -Pitch * Math.Sin(_steps * Math.PI) * Math.PI / 180;
        // Drawn before the leap is applied, so the shadow stays on the ground and only narrows,
        // from 66 to 58.
        context.DrawEllipse(_shadow, null, new Point(Size / 2, 140), 66 - 8 * height, 12);
        using var leap = context.PushTransform(Matrix.CreateRotation(pitch, area.Center) * Matrix.CreateTranslation(0, -Leap * height));
        Pictures.Current.Draw(context, picture, area);
        if (_darkness == 0) return;
        // The picture masks its own darkening; without the mask the whole square would turn dark.
        using var outline = context.PushOpacityMask(new ImageBrush(Pictures.Current.Sized(picture, area.Size)), area);
        context.FillRectangle(new SolidColorBrush(Color.Parse("#030B07"), _darkness), area);
    }

    void Show(double steps, double darkness)
    {
        (_steps, _darkness) = (steps, darkness);
        InvalidateVisual();
    }
}
