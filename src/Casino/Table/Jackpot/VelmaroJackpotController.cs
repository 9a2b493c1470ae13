namespace Casino.Table.Jackpot;

/// <summary>The jackpot of the poker tables.</summary>
public sealed class VelmaroJackpotController : BaseJackpotPanelController
{
    protected override IEnumerable<JackpotPrize> Prizes => JackpotPrize.Poker.Values;
}
