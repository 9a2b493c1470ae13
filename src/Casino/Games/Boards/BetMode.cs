namespace Casino.Games.Boards;

/// <summary>What a tap on a staked slot does.</summary>
public enum BetMode
{
    Add,
    Double,
    Delete,
}
