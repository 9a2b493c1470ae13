/*
 * Describes the fill, edge and glow drawn over a bet slot, with one shared, immutable look for
 * each state of its bet.
 */
using Avalonia.Media;

namespace Casino.Games.Boards;

/// <summary>What lies over a slot to tell how its bet stands.</summary>
public sealed record SlotLook(IBrush Inside, IBrush? Edge = null, double EdgeWidth = 0, BoxShadows Glow = default)
{
    public static SlotLook Staked { get; } = new(Brush.Parse("#1AF1E8D6"), Brush.Parse("#C7F1E8D6"), 1.8);

    /// <summary>
    /// Takes its fill from Staked, which must stay declared above it: static initializers run in
    /// textual order, and Staked would still be null.
    /// </summary>
    public static SlotLook Doubling { get; } = Staked with { Edge = Brush.Parse("#E9CF96"), EdgeWidth = 2.5 };

    public static SlotLook Won { get; } = new(Brush.Parse("#3DF2CE80"), Brush.Parse("#F5DA9E"), 3.2, BoxShadows.Parse("0 0 24 1 #B3F2CE80"));

    public static SlotLook WouldHaveWon { get; } = new(Brush.Parse("#24F1E8D6"), Brush.Parse("#EBF1E8D6"), 3);

    public static SlotLook Lost { get; } = new(Brush.Parse("#94050A12"));
}
