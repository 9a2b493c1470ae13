namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>What the 88 Bonus pays for.</summary>
public enum UltimateTexasHoldemBonus88WinType
{
    Four8Poket8 = 0,
    Four8 = 1,
    Poket8 = 2,
    Three8 = 3,
    Two8 = 4,
    One8InHole = 5,
    Lose = 6,
}
