namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>In the order of the pay table.</summary>
public enum FourCardPokerAceUPWinType
{
    FOUR_KIND = 0,
    STRAIGHT_FLUSH = 1,
    THREE_KIND = 2,
    FLUSH = 3,
    STRAIGHT = 4,
    TWO_PAIR = 5,
    PAIR_ACE = 6,
    NONE = 7,
}
