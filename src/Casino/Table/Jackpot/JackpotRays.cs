/*
 * Draws a fan of wedges around a point in the middle of the control's width. The shape is built
 * once, around the origin, and shared by all instances. A change of Turn only redraws it under
 * another matrix, which JackpotWin's tween uses to spin it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Table.Jackpot;

/// <summary>Golden rays behind the number of a won jackpot.</summary>
public sealed class JackpotRays : Control
{
    const int Count = 36;
    const double Length = 700, MiddleY = 126;

    static readonly IBrush _gold = new RadialGradientBrush
    {
        GradientStops = { new(Color.Parse("#24C9A35A"), 0), new(Color.Parse("#14C9A35A"), .5), new(Color.Parse("#08C9A35A"), 1) },
    };

    static readonly Geometry _shape = Draw();

    double _turn;

    /// <summary>Degrees, clockwise.</summary>
    public double Turn
    {
        get => _turn;
        set
        {
            _turn = value;
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        // The rotation comes first, so the rays spin around their own centre and not around the
        // control's corner.
        var place = Matrix.CreateRotation(Turn * Math.PI / 180) * Matrix.CreateTranslation(Bounds.Width / 2, MiddleY);
        using (context.PushTransform(place)) context.DrawGeometry(_gold, null, _shape);
    }

    static StreamGeometry Draw()
    {
        var shape = new StreamGeometry();
        using var pen = shape.Open();
        for (int i = 0; i < Count; i++)
        {
            pen.BeginFigure(default, isFilled: true);
            pen.LineTo(At(i));
            // Half a step on: with 36 rays a step is 10 degrees, so each wedge covers 5 and leaves
            // 5 empty.
            pen.LineTo(At(i + .5));
            pen.EndFigure(isClosed: true);
        }
        return shape;

        static Point At(double ray) => new(Length * Math.Cos(ray * 2 * Math.PI / Count), Length * Math.Sin(ray * 2 * Math.PI / Count));
    }
}
