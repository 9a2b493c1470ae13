namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>An answer to a hand.</summary>
public enum BlackjackAction
{
    Split = 0,
    Hit = 1,
    Stand = 2,
    Double = 3,
    Surrender = 4,

    /// <summary>The time ran out.</summary>
    None = 5,
}
