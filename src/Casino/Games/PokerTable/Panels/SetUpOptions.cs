namespace Casino.Games.PokerTable.Panels;

/// <summary>What a table's set-up offers, where it is stored, and what it is at first.</summary>
/// <param name="MaxPlayers">Also the number at first.</param>
/// <param name="RaiseKey">Null at a table whose raise limit cannot be chosen.</param>
public sealed record SetUpOptions(int MaxPlayers, string StakeKey, int FirstStake, string TimeKey, int FirstTime, string? RaiseKey = null)
{
    /// <summary>The stake is stored as an ordinary number, not as a long one.</summary>
    public bool IsStakeInt { get; init; }

    /// <summary>The stake's slider ends where the wallet holds two hundred stakes.</summary>
    public bool IsStakeCapped { get; init; }

    /// <summary>The end of the turn time's slider means no limit.</summary>
    public bool CanDisableTime { get; init; }
}
