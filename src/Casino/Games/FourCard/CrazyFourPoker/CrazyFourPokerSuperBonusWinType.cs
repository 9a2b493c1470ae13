namespace Casino.Games.FourCard.CrazyFourPoker;

/// <summary>The winning ones are in the order of the pay table.</summary>
public enum CrazyFourPokerSuperBonusWinType
{
    FOUR_ACE = 0,
    FOUR_2K = 1,
    STRAIGHT_FLUSH = 2,
    THREE_KIND = 3,
    FLUSH = 4,
    STRAIGHT = 5,
    PUSH = 6,
    NONE = 7,
}
