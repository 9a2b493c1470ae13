namespace Casino.Games.Carnival.MisStud;

/// <summary>What the trainer advises.</summary>
public enum MisStudAction
{
    Raise3X,

    /// <summary>One ante, which is also the only raise of Flush Rush.</summary>
    Raise,
    Fold,
}
