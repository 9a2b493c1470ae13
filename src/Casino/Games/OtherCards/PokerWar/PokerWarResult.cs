namespace Casino.Games.OtherCards.PokerWar;

/// <summary>The settled bets of a hand.</summary>
/// <param name="HighestPoint">The rank of the highest card on the table.</param>
public sealed record PokerWarResult(
    CardHandCompareResult Result, int HighestPoint, BetResult Ante, BetResult Trade, BetResult Raise,
    BetResult PerfectMatch, PokerWarPerfectMatchType PerfectMatchType)
{
    /// <summary>What ante and raise have gained; 0 for a loss.</summary>
    public decimal WinMoney => Math.Max(0, Ante.Win + Raise.Win);
}
