namespace Casino.Games.BlackjackFamily.LuckyLady;

/// <summary>What the player's first two cards are to the Lucky Lady bet.</summary>
public enum LuckyLadyWinType
{
    Q_HEART_DEALER_BJ = 0,
    Q_HEART = 1,
    MATCH_20 = 2,
    SUITED_20 = 3,
    UNSUITED_20 = 4,
    NONE = 5,
}
