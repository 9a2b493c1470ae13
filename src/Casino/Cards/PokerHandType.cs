/*
 * Names poker hands by number: from 0 to 9 the strength falls, but 10 to 16 break that order.
 */
namespace Casino.Cards;

public enum PokerHandType
{
    RoyalFlush = 0,
    StraightFlush = 1,
    FourOfKind = 2,
    FullHouse = 3,
    Flush = 4,
    Straight = 5,
    ThreeOfKind = 6,
    TwoPair = 7,
    OnePair = 8,
    Highcard = 9,
    None = 10,
    FlushDiamond = 11,
    FlushSpade = 12,
    FlushClub = 13,
    FlushHeart = 14,
    FiveAce = 15,
    SuperRoyal = 16,
}
