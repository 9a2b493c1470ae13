/*
 * Bonus outcomes; the values before Lose index pay rows and texts.
 */
namespace Casino.Games.SmallPoker.ThreeCardRummy;

public enum ThreeCardRummyBonusBetWinType
{
    SuitedA23 = 0,
    Point0 = 1,
    Point16 = 2,
    Point7_10 = 3,
    Point11_12 = 4,
    Point13_30 = 5,
    Lose = 6,
}
