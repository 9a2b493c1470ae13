namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>The answers to a street: three antes, two, one, or none.</summary>
public enum CrissCrossPokerAction
{
    Raise3X = 0,
    Raise2X = 1,
    Raise = 2,
    Fold = 3,
}
