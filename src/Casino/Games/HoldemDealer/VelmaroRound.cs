namespace Casino.Games.HoldemDealer;

/// <summary>The decision that the table waits for.</summary>
public enum VelmaroRound
{
    Entry = 0,
    Flop = 1,
    Turn = 2,
    River = 3,
    ShowDown = 4,
}
