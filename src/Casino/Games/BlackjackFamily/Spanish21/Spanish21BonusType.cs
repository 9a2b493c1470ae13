namespace Casino.Games.BlackjackFamily.Spanish21;

/// <summary>The 21s that pay more than even money.</summary>
public enum Spanish21BonusType
{
    None = 0,
    FiveCard21 = 1,
    SixCard21 = 2,
    SevenCard21 = 3,
    MixedSuit678 = 4,
    SameSuit678 = 5,
    Spades678 = 6,
    MixedSuit777 = 7,
    SameSuit777 = 8,
    Spades777 = 9,
    Suited777Dealer7 = 10,
}
