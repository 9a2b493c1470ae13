namespace Casino.Games.PaiGow.HouseWays;

/// <summary>How a rule for two pair sees a pair. The house ways draw the lines at different ranks.</summary>
public enum PaiGowPairType
{
    Low = 0,
    Medium = 1,
    High = 2,
    Ace = 3,
}
