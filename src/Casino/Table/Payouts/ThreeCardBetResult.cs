/*
 * Takes over a settled bet through the base record's copy constructor and adds its hand, None
 * unless set.
 */
namespace Casino.Table.Payouts;

/// <summary>The settled Three Card Bonus.</summary>
public sealed record ThreeCardBetResult : BetResult
{
    public ThreeCardBetResult(BetResult bet) : base(bet)
    {
    }

    public ThreeCardBonusWinType WinType { get; init; } = ThreeCardBonusWinType.None;
}
