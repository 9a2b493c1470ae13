namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowInsurranceWinType
{
    NineHigh = 0,
    TenHigh = 1,
    JackHigh = 2,
    QueenHigh = 3,
    KingHigh = 4,
    AceHigh = 5,
    None = 6,
}
