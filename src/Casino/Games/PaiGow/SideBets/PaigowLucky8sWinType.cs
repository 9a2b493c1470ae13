namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowLucky8sWinType
{
    Natural7StraightFlush = 0,
    Wild7SF = 1,
    Four8Joker = 2,
    FiveAce = 3,
    Four8 = 4,
    RoyalFlush = 5,
    StraightFlush = 6,
    FourKind = 7,
    FullHouse = 8,
    Flush = 9,
    ThreeKind = 10,
    None = 11,
}
