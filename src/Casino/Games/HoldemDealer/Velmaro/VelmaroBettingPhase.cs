namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The bet that the player's chips go to.</summary>
public enum VelmaroBettingPhase
{
    Ante = 0,
    Bonus = 1,
    C5 = 2,
}
