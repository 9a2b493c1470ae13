namespace Casino.Games.FourCard.FourCardPoker;

/// <summary>In the order of the pay table.</summary>
public enum FourCardPokerPrimeWinType
{
    FIVE_CARD = 0,
    FOUR_CARD = 1,
    NONE = 2,
}
