namespace Casino.Games.HoldemDealer;

/// <summary>What Three Card Hold'em's bet on the two hole cards pays for.</summary>
public enum PairSuitedWinType
{
    AkSuited = 0,
    AA = 1,
    KK = 2,
    QQ22 = 3,
    Suited2Card = 4,
    None = 5,
}
