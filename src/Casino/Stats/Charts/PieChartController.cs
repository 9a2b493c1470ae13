/*
 * Draws a ring of thick arcs whose lengths are animated. UpdateChartUI stores the slices with a
 * growth factor for each, from 0 to 1, and starts staggered tweens that raise the factors and ask
 * for a redraw. Render reads both and works in turns, where 1 is the full circle.
 */
using Avalonia;
using Avalonia.Media;

namespace Casino.Stats.Charts;

/// <summary>A ring of slices, clockwise from the top, with its content in the middle. Without data the ring is faint.</summary>
public sealed class PieChartController : SceneControl
{
    const double Outer = 74, Inner = 50, Gap = 2, TimeAnim = .6, Stagger = .1;

    IReadOnlyList<PieCharDataModel> _slices = [];
    double[] _grown = [];

    public PieChartController() : base(TimeBase.Real) => Width = Height = 2 * Outer;

    /// <summary>The slices grow one after the other.</summary>
    public void UpdateChartUI(IReadOnlyList<PieCharDataModel> listModel)
    {
        // Running tweens write to _grown by index, so they must stop before a shorter array may
        // take its place.
        Timeline.Stop();
        (_slices, _grown) = (listModel, new double[listModel.Count]);
        InvalidateVisual();
        // Each pass of foreach has its own i for the lambda to capture; a for loop would share
        // one.
        foreach (int i in Enumerable.Range(0, listModel.Count))
        {
            Timeline.Tween(TimeAnim, p =>
            {
                _grown[i] = p;
                InvalidateVisual();
            }, delay: i * Stagger);
        }
    }

    public override void Render(DrawingContext context)
    {
        const double radius = (Outer + Inner) / 2;
        var centre = new Point(Outer, Outer);
        // Turn 0 is the top and .25 the right.
        Point At(double turn) => centre + radius * new Vector(Math.Sin(turn * Math.Tau), -Math.Cos(turn * Math.Tau));

        context.DrawEllipse(null, new Pen(Palette.Get(_slices.Count == 0 ? "Ivory7" : "Ivory3"), Outer - Inner), centre, radius, radius);
        // Gap is a length along the middle radius of 62, here about .005 of a turn. A lone slice
        // needs none.
        double start = 0, gap = _slices.Count > 1 ? Gap / (radius * Math.Tau) : 0;
        foreach (var (i, slice) in _slices.Index())
        {
            // A slice narrower than the gap keeps half its share: .004 is drawn as .002.
            double from = start + gap / 2, length = Math.Max(slice.Percent - gap, slice.Percent / 2) * _grown[i];
            // Advances by the full share, however far the slice has grown, so later slices keep
            // their places.
            start += slice.Percent;
            if (length <= 0) continue;
            var arc = new StreamGeometry();
            using (var path = arc.Open())
            {
                // In two halves: an arc whose ends meet is not drawn.
                path.BeginFigure(At(from), isFilled: false);
                path.ArcTo(At(from + length / 2), new Size(radius, radius), 0, false, SweepDirection.Clockwise);
                path.ArcTo(At(from + length), new Size(radius, radius), 0, false, SweepDirection.Clockwise);
                path.EndFigure(isClosed: length >= 1);
            }
            context.DrawGeometry(null, new Pen(slice.Colour, Outer - Inner), arc);
        }
    }
}
