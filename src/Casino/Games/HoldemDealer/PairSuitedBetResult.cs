/*
 * Copies a settled bet's amounts and adds the win type that chose its pay row.
 */
namespace Casino.Games.HoldemDealer;

/// <summary>The settled Pair/Suited bet.</summary>
public sealed record PairSuitedBetResult : BetResult
{
    public PairSuitedBetResult(BetResult bet, PairSuitedWinType winType) : base(bet) => WinType = winType;

    public PairSuitedWinType WinType { get; }
}
