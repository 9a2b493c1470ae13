namespace Casino.Games.HoldemDealer.Ultimate;

/// <summary>The ways to play, in the order of the settings.</summary>
public enum UltimateTexasHoldemVariant
{
    Standard = 0,
    Auckland = 1,
    Florida = 2,
    HeadUp = 3,
    JackPotHoldem = 4,
    Holdem88 = 5,
}
