using Avalonia.Controls;

namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The payout panel of the flagship table.</summary>
public sealed class PokerVLPayoutTable : PayoutPanelController
{
    readonly PayoutSection _bonus, _c5;

    public PokerVLPayoutTable() : this(new("Bonus", VelmaroPayTables.Bonus), new("C5", VelmaroPayTables.C5))
    {
    }

    PokerVLPayoutTable(PayoutSection bonus, PayoutSection c5) : base(bonus, c5) => (_bonus, _c5) = (bonus, c5);

    [ResolveByName]
    public BetSpot Bonus
    {
        set => _bonus.Follow(value);
    }

    [ResolveByName]
    public BetSpot C5
    {
        set => _c5.Follow(value);
    }

    /// <summary>A lost Bonus bet has no row of its own: the last one shows what was missed.</summary>
    public void ShowHightLightBonusBet(PokerLVBonusBetWinType type)
    {
        bool isWin = type != PokerLVBonusBetWinType.Loss;
        HightlightItem(_bonus[isWin ? _bonus.Table[(int)type] : _bonus.Table[^1]], isWin, willReset: true);
    }

    public void ShowHightLightC5Bet(CardHand hand)
    {
        var row = VelmaroPayTables.C5RowOf(hand);
        HightlightItem(_c5[row], isWin: row.Payout > 0, willReset: false);
    }
}
