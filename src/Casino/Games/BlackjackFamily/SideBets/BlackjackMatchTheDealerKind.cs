namespace Casino.Games.BlackjackFamily.SideBets;

/// <summary>How many of the player's first two cards have the rank of a dealer's card, and its suit too.</summary>
public enum BlackjackMatchTheDealerKind
{
    NON_SUITED = 0,
    DOUBLE_NON_SUITED = 1,
    SUITED = 2,
    SUITED_NON_SUITED = 3,
    DOUBLE_SUITED = 4,
    NONE = 5,
}
