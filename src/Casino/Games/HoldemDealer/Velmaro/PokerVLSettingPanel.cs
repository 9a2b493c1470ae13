namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The settings of the flagship table.</summary>
public sealed class PokerVLSettingPanel : BaseSettingPanel
{
    static readonly SettingSideBet _bonusBet = new("Bonus", PlayerPrefKey.VlBonusBetOption, VelmaroPayTables.Bonus);
    static readonly SettingSideBet _c5Bet = new("C5", PlayerPrefKey.VlC5BetOption, VelmaroPayTables.C5);

    /// <summary>Among all games there are no hints, and a fold only turns up what a side bet needs.</summary>
    public override IReadOnlyList<SettingSwitch> Options => Utility.IsAllInOneApp()
        ? [SettingList.AutoRebet, SettingList.JackPot]
        : [.. base.Options, SettingList.Hints];

    public override IReadOnlyList<SettingSideBet> SideBets => [_bonusBet, _c5Bet];

    public bool EnableBonusBet => _bonusBet.IsOn;

    public bool EnableC5Bet => _c5Bet.IsOn;
}
