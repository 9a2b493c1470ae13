namespace Casino.Games.Flush.Rush;

/// <summary>The hands of Flush Rush, the best first.</summary>
public enum MisStudFlushRushWinType
{
    StraightFlush7 = 0,
    StraightFlush6 = 1,
    Flush7 = 2,
    StraightFlush5 = 3,
    Flush6 = 4,
    StraightFlush4 = 5,
    Flush5 = 6,
    Flush4 = 7,
    Lose = 8,
}
