namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>A cell of a strategy table. Of two words the second is the play where the first is not allowed.</summary>
public enum BlackjackTrainerAction
{
    Split = 0,
    Hit = 1,
    Stand = 2,
    DoubleHit = 3,
    DoubleStand = 4,
    SurrenderHit = 5,
    SurrenderSplit = 6,
    SurrenderStand = 7,
    None = 8,
}
