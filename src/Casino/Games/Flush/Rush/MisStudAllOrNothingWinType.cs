namespace Casino.Games.Flush.Rush;

public enum MisStudAllOrNothingWinType
{
    /// <summary>Four cards of one suit.</summary>
    All = 0,

    /// <summary>Four different suits.</summary>
    Nothing = 1,
    Lose = 2,
}
