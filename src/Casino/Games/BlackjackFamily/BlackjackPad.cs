using Avalonia;

namespace Casino.Games.BlackjackFamily;

/// <summary>The buttons of a decision stand in two columns, and each keeps its cell: the hand finds it without looking.</summary>
public static class BlackjackPad
{
    const double Top = 678, Width = 184, Height = 62, Gap = 14;

    /// <param name="cells">Row by row; null leaves a cell empty.</param>
    public static IReadOnlyList<TableAction> Lay(double left, params IReadOnlyList<TableAction?> cells) =>
        [.. cells.Select((action, cell) => action is null ? null : action with { Cell = action.Cell ?? Cell(left, cell) }).OfType<TableAction>()];

    public static Rect Cell(double left, int cell, int columns = 1) =>
        new(left + cell % 2 * (Width + Gap), Top + cell / 2 * (Height + Gap), columns * (Width + Gap) - Gap, Height);
}
