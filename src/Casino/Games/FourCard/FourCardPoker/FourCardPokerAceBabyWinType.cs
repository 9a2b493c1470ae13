namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>In the order of the pay table.</summary>
public enum FourCardPokerAceBabyWinType
{
    FOUR_ACE = 0,
    FOUR_2K = 1,
    ROYAL_FLUSH = 2,
    STRAIGHT_FLUSH = 3,
    THREE_ACES = 4,
    THREE_2K = 5,
    FLUSH = 6,
    STRAIGHT = 7,
    TWO_PAIR = 8,
    PAIR_ACE = 9,
    NONE = 10,
}
