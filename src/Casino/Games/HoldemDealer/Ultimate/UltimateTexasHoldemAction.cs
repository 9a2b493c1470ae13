namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>What a hint advises. Raise is a Play bet before the river, Call the one after it.</summary>
public enum UltimateTexasHoldemAction
{
    Raise = 0,
    Call = 1,
    Check = 2,
    Fold = 3,
}
