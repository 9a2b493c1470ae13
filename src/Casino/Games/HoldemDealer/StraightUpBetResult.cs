/*
 * Copies a settled bet's amounts and adds the win type that chose its pay row.
 */
namespace Casino.Games.HoldemDealer;

/// <summary>The settled Straight/Up bet.</summary>
public sealed record StraightUpBetResult : BetResult
{
    public StraightUpBetResult(BetResult bet, StraightUpWinType winType) : base(bet) => WinType = winType;

    public StraightUpWinType WinType { get; }
}
