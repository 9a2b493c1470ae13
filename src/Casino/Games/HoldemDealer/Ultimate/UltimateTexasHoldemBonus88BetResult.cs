/*
 * Copies a settled bet's amounts and adds the win type from which the showdown takes its words.
 */
namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The settled 88 Bonus.</summary>
public sealed record UltimateTexasHoldemBonus88BetResult : BetResult
{
    public UltimateTexasHoldemBonus88BetResult(BetResult bet, UltimateTexasHoldemBonus88WinType winType) : base(bet) => WinType = winType;

    public UltimateTexasHoldemBonus88WinType WinType { get; }
}
