namespace Casino.Games.PaiGow.HouseWays;

/// <summary>The house ways. Their numbers are stored.</summary>
public enum PaiGowAiType
{
    Canterbury = 0,
    Foxwoods = 1,
    BritishColumbia = 2,
    GreatBritain = 3,
    SantaAna = 4,
    AtlanticCity = 5,
    FourQueens = 6,
    GoldenNugget = 7,
    MgmGrand = 8,
    FlamingoHilton = 9,
    SimpleStrategy = 10,
}
