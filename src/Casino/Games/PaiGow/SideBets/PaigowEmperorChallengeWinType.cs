namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowEmperorChallengeWinType
{
    Natural7StraightFlush = 0,
    Wild7SF = 1,
    FiveAce = 2,
    RoyalFlush = 3,
    StraightFlush = 4,
    FourKind = 5,
    FullHouse = 6,
    Flush = 7,
    ThreeKind = 8,
    Straight = 9,
    NineHigh = 10,
    TenHigh = 11,
    JackHigh = 12,
    None = 13,
}
