/*
 * Copies a settled bet through the base record's copy constructor and adds the outcome that
 * decided it.
 */
namespace Casino.Games.Flush.Rush;

/// <summary>The settled All or Nothing bet.</summary>
public sealed record MisStudFlushRushAllOrNothingResult : BetResult
{
    public MisStudFlushRushAllOrNothingResult(BetResult bet, MisStudAllOrNothingWinType winType) : base(bet) => WinType = winType;

    public MisStudAllOrNothingWinType WinType { get; }
}
