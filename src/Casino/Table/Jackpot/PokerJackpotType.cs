/*
 * JackpotPrize.Of looks prizes up by these values; SuperRoyal wins RoyalFlush's prize, None
 * nothing.
 */
namespace Casino.Table.Jackpot;

public enum PokerJackpotType
{
    Flush = 0,
    FullHouse = 1,
    FourOfKind = 2,
    StraightFlush = 3,
    RoyalFlush = 4,
    None = 5,
    SuperRoyal = 6,
}
