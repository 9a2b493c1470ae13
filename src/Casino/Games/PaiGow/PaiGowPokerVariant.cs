namespace Casino.Games.PaiGow;

/// <summary>The ways to play, in the order of the settings. Their numbers are stored.</summary>
public enum PaiGowPokerVariant
{
    Standard = 0,
    FaceUp = 1,
    HiLo = 2,
    NoPush = 3,
    ComissionFree = 4,
}
