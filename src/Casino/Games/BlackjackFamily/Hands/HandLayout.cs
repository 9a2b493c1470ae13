namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>Where the player's hands lie, and how large: the more there are, the smaller.</summary>
/// <param name="Apart">Between the stacks of a doubled bet.</param>
/// <param name="PadX">Where the buttons begin.</param>
public sealed record HandLayout(IReadOnlyList<double> X, double Card, double Step, double Widest, double Ring, double Chip, double Apart, double PadX)
{
    public const double RingY = 582, CardsTop = 678;

    /// <summary>For one to four hands.</summary>
    public static IReadOnlyList<HandLayout> All { get; } =
    [
        new([960], Card: 150, Step: 84, Widest: 486, Ring: 108, Chip: 82, Apart: 84, PadX: 1250),
        new([780, 1140], Card: 140, Step: 62, Widest: 330, Ring: 108, Chip: 82, Apart: 82, PadX: 1350),
        new([630, 960, 1290], Card: 126, Step: 52, Widest: 300, Ring: 84, Chip: 62, Apart: 62, PadX: 1506),
        new([564, 828, 1092, 1356], Card: 112, Step: 46, Widest: 244, Ring: 84, Chip: 62, Apart: 56, PadX: 1506),
    ];

    public double CardHeight => Card * CardsSpriteHolder.Height;
}
