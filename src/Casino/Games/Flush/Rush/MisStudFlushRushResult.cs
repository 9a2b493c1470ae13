namespace Casino.Games.Flush.Rush;

/// <summary>What some cards are worth at Flush Rush.</summary>
/// <param name="ListHighestCardId">The cards that decide it; of a losing hand, those of its longest suit.</param>
public sealed record MisStudFlushRushResult(MisStudFlushRushWinType WinType, IReadOnlyList<int> ListHighestCardId, bool IsStraight = false)
{
    public PayRow Row => FlushRushPayTables.Main[(int)WinType];

    public bool IsWin => WinType != MisStudFlushRushWinType.Lose;

    public string Name => ListHighestCardId.Count switch
    {
        1 => "1 card flush",
        var count => IsStraight ? $"{count} cards straight flush" : $"{count} cards flush",
    };
}
