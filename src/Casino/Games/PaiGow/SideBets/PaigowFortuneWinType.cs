namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowFortuneWinType
{
    NaturalSF = 0,
    RoyalRM = 1,
    WildSF = 2,
    FiveAce = 3,
    RoyalFlush = 4,
    StraightFlush = 5,
    FourKind = 6,
    FullHouse = 7,
    Flush = 8,
    ThreeKind = 9,
    Straight = 10,
    None = 11,
}
