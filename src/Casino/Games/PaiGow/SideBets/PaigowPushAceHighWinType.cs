namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowPushAceHighWinType
{
    BothAceHigh = 0,
    DealerAceHighJoker = 1,
    DealerAceHighNoJoker = 2,
    Loss = 3,
}
