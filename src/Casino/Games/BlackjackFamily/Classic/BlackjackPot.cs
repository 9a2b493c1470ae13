namespace Casino.Games.BlackjackFamily.Classic;

/// <summary>The hand that is played: the dealt one, or one of the two that a split makes of it.</summary>
public enum BlackjackPot
{
    MAIN = 0,
    SPLIT0 = 1,
    SPLIT1 = 2,
}
