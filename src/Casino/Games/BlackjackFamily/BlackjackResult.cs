namespace Casino.Games.BlackjackFamily;

/// <summary>How a hand ends, from the side of the first of two.</summary>
public enum BlackjackResult
{
    DRAW = 0,
    WIN = 1,
    LOSE = 2,
}
