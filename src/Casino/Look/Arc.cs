/*
 * Draws an open arc whose length follows Part, using the width of the control for its radius;
 * setting Part or resizing leads to a new Render.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>A line along a part of a circle, clockwise from the top: how much of something has passed.</summary>
public sealed class Arc : Control
{
    double _part;

    public double Thickness { get; init; } = 2;

    public IBrush Brush { get; set; } = Palette.Get("GoldLight");

    /// <summary>From 0 to just below 1.</summary>
    public double Part
    {
        get => _part;
        set
        {
            _part = value;
            // Part is a plain property, so Avalonia would not redraw by itself.
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        if (Part <= 0) return;
        // Half the thickness is kept free on either side: a width of 40 and a line of 2 give a
        // radius of 19.
        double radius = (Bounds.Width - Thickness) / 2, angle = 2 * Math.PI * Part;
        var middle = new Point(Bounds.Width / 2, Bounds.Height / 2);
        var shape = new StreamGeometry();
        using (var pen = shape.Open())
        {
            pen.BeginFigure(middle - new Point(0, radius), isFilled: false);
            // The y axis points down, hence the minus. A Part of .25 ends at the far right, level
            // with the middle.
            var end = middle + new Point(radius * Math.Sin(angle), -radius * Math.Cos(angle));
            // Two arcs join the same ends, and past one half the longer is wanted. At exactly 1
            // the ends would meet and leave no arc.
            pen.ArcTo(end, new Size(radius, radius), 0, isLargeArc: Part > .5, SweepDirection.Clockwise);
            pen.EndFigure(isClosed: false);
        }
        context.DrawGeometry(null, new Pen(Brush, Thickness, lineCap: PenLineCap.Round), shape);
    }
}
