namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The decision that the table waits for, called after the cards that a check would bring; River is the last.</summary>
public enum UltimateTexasHoldemPhase
{
    Bet = 0,
    Flop = 1,
    Turn = 2,
    River = 3,
}
