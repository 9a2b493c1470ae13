/*
 * Draws three fixed stacks, each with its shadow first and then its chips from the bottom up, so
 * that upper chips cover lower ones. Offsets and sizes scale with the stack's width.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Shell.Dialogs;

/// <summary>Three stacks of chips: the player has received some.</summary>
public sealed class DialogChips : Control
{
    /// <summary>Middle of the lowest chip's face, width of the chips, and the chips from the bottom up.</summary>
    static readonly (Point At, double Width, string[] Chips)[] _stacks =
    [
        (new Point(37, 68), 65, ["100", "100", "100"]),
        (new Point(163, 71), 62, ["25", "10"]),
        (new Point(100, 75), 72, ["1000", "1000", "1000", "1000"]),
    ];

    /// <summary>
    /// Indexed from the bottom of a stack, _turns from its top. Both have four entries, so a taller
    /// stack would run past them.
    /// </summary>
    static readonly double[] _sideways = [0, .012, -.01, .006];
    static readonly string[] _turns = ["", "turned-1/", "turned-2/", "turned-3/"];

    protected override Size MeasureOverride(Size availableSize) => new(200, 126);

    public override void Render(DrawingContext context)
    {
        foreach (var (at, width, chips) in _stacks)
        {
            double shadow = width / 82;
            Pictures.Current.Draw(context, "chip-shadow", new Rect(at.X - (65 * shadow), at.Y - (45 * shadow), 130 * shadow, 130 * shadow));
            for (int i = 0; i < chips.Length; i++)
            {
                var corner = new Point(at.X + (_sideways[i] * width) - (width / 2), at.Y - (i * .18 * width) - (width / 2));
                // The top chip takes the plain picture, entry 0; in a stack of three the lowest
                // takes "turned-2/".
                Pictures.Current.Draw(context, $"chips/{_turns[chips.Length - 1 - i]}{chips[i]}", new Rect(corner, new Size(width, width * 1.18)));
            }
        }
    }
}
