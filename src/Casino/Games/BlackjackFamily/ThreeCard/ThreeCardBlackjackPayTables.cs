/*
 * Holds the Ace Plus odds from best hand to none; a row's place must match its enum member, so
 * move the two only together.
 */
namespace Casino.Games.BlackjackFamily.ThreeCard;

public static class ThreeCardBlackjackPayTables
{
    /// <summary>In the order of <see cref="ThreeCardBlackjackAcePlusWinType"/>.</summary>
    public static IReadOnlyList<PayRow> AcePlus { get; } =
    [
        new("Ace, Ace, Ace", 100),
        new("Ace, Ace, Ten", 25),
        new("Ace, Ace, any", 15),
        new("Ace, Ten, Ten", 6),
        new("Ace, Ten, any", 3),
        new("Ace, any, any", 1),
        new("No Ace", Odds.Lost),
    ];
}
