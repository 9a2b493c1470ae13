namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>The total of the player's first two cards and the dealer's up card.</summary>
public enum BlackjackHot3WinType
{
    ThreeSevens = 0,
    Suited21 = 1,
    Point21 = 2,
    Point20 = 3,
    Point19 = 4,
    Loss = 5,
}
