namespace Casino.Games.BlackjackFamily;

/// <summary>What a player can do with a hand.</summary>
public enum BlackjackAction
{
    Split = 0,
    Hit = 1,
    Stand = 2,
    Double = 3,
    Surrender = 4,

    /// <summary>No decision: in a drill, the time ran out.</summary>
    None = 5,
}
