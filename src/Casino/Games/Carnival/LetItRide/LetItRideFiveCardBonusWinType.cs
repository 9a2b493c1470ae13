/*
 * Names the Five Card Bonus rows by position: the server casts a row's index to this type, so
 * values and table order must match.
 */
namespace Casino.Games.Carnival.LetItRide;

public enum LetItRideFiveCardBonusWinType
{
    RoyalFlush = 0,
    StraightFlush = 1,
    FourOfKind = 2,
    FullHouse = 3,
    Flush = 4,
    Straight = 5,
    ThreeOfKind = 6,
    TwoPair = 7,
    Lost = 8,
}
