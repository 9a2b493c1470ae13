/*
 * Outcomes of the three-card bet, numbered in the order of its pay table's rows.
 */
namespace Casino.Table.Payouts;

public enum ThreeCardBonusWinType
{
    MiniRoyal = 0,
    StraightFlush = 1,
    ThreeOfKind = 2,
    Straight = 3,
    Flush = 4,
    Pair = 5,
    None = 6,
}
