/*
 * Outcomes of the six-card bet; full house (3) comes before four of a kind (4), unlike in the pay
 * table.
 */
namespace Casino.Table.Payouts;

public enum SixCardBonusWinType
{
    SuperRoyalFlush = 0,
    RoyalFlush = 1,
    StraightFlush = 2,
    FullHouse = 3,
    FourOfKind = 4,
    Flush = 5,
    Straight = 6,
    ThreeOfKind = 7,
    None = 8,
}
