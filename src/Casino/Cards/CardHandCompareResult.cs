namespace Casino.Cards;

/// <summary>How the first of two hands did against the second.</summary>
public enum CardHandCompareResult
{
    Win = 0,
    Lose = 1,
    Draw = 2,
}
