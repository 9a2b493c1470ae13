namespace Casino.Games.PokerTable.Seats;

/// <summary>The seven places round a table with a board, clockwise from the user's.</summary>
public sealed partial class HoldemSeats : FramePanel
{
    static readonly int[][] _placesInUse = [[0, 4], [0, 3, 4], [0, 2, 4, 6], [0, 2, 3, 4, 5], [0, 2, 3, 4, 5, 6], [0, 1, 2, 3, 4, 5, 6]];

    public HoldemSeats() => InitializeComponent();

    /// <summary>Where so many players sit, in the order of their seats.</summary>
    public IReadOnlyList<HoldemSeat> For(int playerCount) => [.. _placesInUse[playerCount - 2].Select(place => (HoldemSeat)Children[place])];
}
