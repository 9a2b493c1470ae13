namespace Casino.Look;

/// <summary>One felt for each family of games.</summary>
public enum FeltColour
{
    Green,
    Petrol,
    Burgundy,
    Plum,
    Midnight,
    Graphite,
}
