/*
 * Holds the shapes of each icon as path text and turns them into geometries when Of is first asked
 * for that kind. The results are kept and shared by all icons of the kind.
 */
using Avalonia.Media;

namespace Casino.Look;

/// <summary>The outlines of the icons, 24 × 24 round 0,0, in SVG path syntax: "s" is a stroke, "f" a filled shape.</summary>
static class IconOutlines
{
    /// <summary>
    /// A kind without an entry makes Of throw. Strokes of length 0.1, as in Ticket, come out as
    /// dots under the round pen of Icon. Circles end 0.1 beside their start, because an arc that
    /// ends where it starts draws nothing.
    /// </summary>
    static readonly Dictionary<IconKind, Lazy<Outline[]>> _known = new()
    {
        [IconKind.Grid] = Parse("f M-9 -9H-3V-3H-9ZM3 -9H9V-3H3ZM-9 3H-3V9H-9ZM3 3H9V9H3Z"),
        [IconKind.Left] = Parse("s M3 -6L-3 0L3 6"),
        [IconKind.Right] = Parse("s M-3 -6L3 0L-3 6"),
        [IconKind.Up] = Parse("s M-5 2.5L0 -2.5L5 2.5"),
        [IconKind.Down] = Parse("s M-5 -2.5L0 2.5L5 -2.5"),
        [IconKind.Close] = Parse("s M-5.5 -5.5L5.5 5.5M5.5 -5.5L-5.5 5.5"),
        [IconKind.Plus] = Parse("s M-5.5 0H5.5M0 -5.5V5.5"),
        [IconKind.Minus] = Parse("s M-5.5 0H5.5"),
        [IconKind.Check] = Parse("s M-5.5 0.3L-1.7 4.2L5.7 -4.2"),
        [IconKind.Play] = Parse("f M-3.6 -6.2C-3.6 -6.9 -2.9 -7.3 -2.3 -6.9L7 -0.8C7.6 -0.4 7.6 0.4 7 0.8L-2.3 6.9C-2.9 7.3 -3.6 6.9 -3.6 6.2Z"),
        [IconKind.Pause] = Parse("f M-5 -6H-1.8V6H-5ZM1.8 -6H5V6H1.8Z"),
        [IconKind.Sound] = Parse("s M-9.5 -3H-6L-1.5 -7V7L-6 3H-9.5ZM2 -3.4A4.6 4.6 0 0 1 2 3.4M5 -6.6A9 9 0 0 1 5 6.6"),
        [IconKind.Mute] = Parse("s M-9.5 -3H-6L-1.5 -7V7L-6 3H-9.5ZM3 -3L9 3M9 -3L3 3"),
        [IconKind.Ticket] = Parse("s M-10 -6H10V-2.4A2.4 2.4 0 0 0 10 2.4V6H-10V2.4A2.4 2.4 0 0 0 -10 -2.4ZM3.5 -3V-2.9M3.5 0V0.1M3.5 3V3.1"),
        [IconKind.Slot] = Parse(
            "s M-9 -5.5H5A1.5 1.5 0 0 1 6.5 -4V7.5A1.5 1.5 0 0 1 5 9H-9A1.5 1.5 0 0 1 -10.5 7.5V-4A1.5 1.5 0 0 1 -9 -5.5ZM-6.5 -5.8A4.5 4 0 0 1 2.5 -5.8M-10.5 5H6.5M6.5 2H10V-3",
            "f M-6.6 -2.8L-4.6 -0.2L-6.6 2.4L-8.6 -0.2ZM-2 -2.8L0 -0.2L-2 2.4L-4 -0.2ZM2.6 -2.8L4.6 -0.2L2.6 2.4L0.6 -0.2ZM10 -7.4A2.1 2.1 0 1 0 10.1 -7.4Z"),
        [IconKind.Book] = Parse("s M-9 8V2M-3 8V-3M3 8V-1M9 8V-8M-10.5 9.5H10.5"),
        [IconKind.Gear] = Parse(
            "s M-1.8 -9.6H1.8L2.4 -6.9L4.6 -6L7 -7.5L9 -5L7.2 -2.9L7.6 -0.6L10 0.6L9.2 3.9L6.5 4L5 5.9L5.6 8.6L2.6 9.8L1 7.6H-1L-2.6 9.8L-5.6 8.6L-5 5.9L-6.5 4L-9.2 3.9L-10 0.6L-7.6 -0.6L-7.2 -2.9L-9 -5L-7 -7.5L-4.6 -6L-2.4 -6.9ZM0 -2.9A2.9 2.9 0 1 0 0.1 -2.9Z"),
    };

    public static Outline[] Of(IconKind kind) => _known[kind].Value;

    /// <summary>
    /// The first letter tells the type and the path begins at the third: "s M-5.5 0H5.5" gives the
    /// stroke "M-5.5 0H5.5". Several strings make several shapes, which Icon draws in this order,
    /// later ones on top.
    /// </summary>
    static Lazy<Outline[]> Parse(params string[] outlines) =>
        new(() => [.. outlines.Select(x => new Outline(Geometry.Parse(x[2..]), IsFilled: x[0] == 'f'))]);

    public readonly record struct Outline(Geometry Shape, bool IsFilled);
}
