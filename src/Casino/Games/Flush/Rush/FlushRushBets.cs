namespace Casino.Games.Flush.Rush;

/// <summary>The settled main bets: the ante by the pay table, the raises that were made at even money.</summary>
public sealed record FlushRushBets(BetResult Ante, BetResult Raises)
{
    public decimal Back => Ante.Back + Raises.Back;

    public decimal Win => Ante.Win + Raises.Win;
}
