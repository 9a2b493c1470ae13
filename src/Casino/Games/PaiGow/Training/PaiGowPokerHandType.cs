namespace Casino.Games.PaiGow.Training;

/// <summary>The kinds of seven cards that train mode tells apart.</summary>
public enum PaiGowPokerHandType
{
    FiveAce = 0,
    RoyalFlush = 1,
    StraightFlush = 2,
    FourOfKind = 3,
    FulHouse = 4,
    Flush = 5,
    Straight = 6,
    DoubleThreeOfKind = 7,
    ThreeOfKind = 8,
    ThreePair = 9,
    TwoPair = 10,
    Pair = 11,
    NoPair = 12,
}
