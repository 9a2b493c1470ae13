namespace Casino.Games.OtherCards.CasinoWar;

/// <summary>The settled main bets. A won war pays its own stake even money, and the ante only comes back.</summary>
public sealed record WarResult(WarEndGameType EndGameType, BetResult Ante, BetResult War)
{
    /// <summary>The gain without the stakes; 0 for a loss.</summary>
    public decimal WinMoney => Math.Max(0, Ante.Win + War.Win);
}
