namespace Casino.Games.PokerTable.Stud5;

/// <summary>Which of a player's five cards the others see.</summary>
public enum Stud5Variants
{
    /// <summary>Hong Kong Poker: the last card is hidden too.</summary>
    ONE_DOWN_THREE_UP_ONE_DOWN,

    /// <summary>Mexican Stud.</summary>
    ONE_DOWN_FOUR_UP,
}
