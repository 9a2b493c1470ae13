namespace Casino.Games.Flush.Rush;

/// <summary>What some cards are worth at Flush Rush.</summary>
/// <param name="ListHighestCardId">The cards that decide it; of a losing hand, those of its longest suit.</param>
public sealed record MisStudFlushRushResult(MisStudFlushRushWinType WinType, IReadOnlyList<int> ListHighestCardId)
{
    public PayRow Row => FlushRushPayTables.Main[(int)WinType];

    public bool IsWin => WinType != MisStudFlushRushWinType.Lose;
}
