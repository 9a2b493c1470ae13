namespace Casino.Games.Carnival.MisStud;

/// <summary>The two side bets that are settled at the end of a hand, also after a fold.</summary>
public sealed record MisStudBonuses(ThreeCardBetResult ThreeCard, SixCardBonusResult SixCard)
{
    public bool IsAnyMade => ThreeCard.Stake + SixCard.Stake > 0;

    /// <summary>What those of them that have won bring beside their stakes.</summary>
    public decimal Winnings => Math.Max(0, ThreeCard.Win) + Math.Max(0, SixCard.Win);
}
