namespace Casino.Games.OtherCards.BanLuck;

/// <summary>How the first of two hands did against the second.</summary>
public enum BanLuckHandCompareResult
{
    WIN = 0,
    LOSE = 1,
    DRAW = 2,
}
