namespace Casino.Games.PokerTable.Computers;

/// <summary>What the bubble at a seat can show: an action, a mood, a computer player's reaction.</summary>
public enum EmoticonType
{
    FOLD, CALL, CHECK, BET, RAISE, ALL_IN,
    JOY, TRUST, FEAR, SURPRISE, SADNESS, DISGUST, ANGER, INTEREST,
    COM_ON_USER_FOLD, COM_ON_USER_ALL_IN, COM_PRE_ACTION, NONE,
}
