namespace Casino.Games.PaiGow.Options;

/// <summary>What the player can choose at this table, beside the variant and the side bets.</summary>
public sealed class PaigowSettingPanel
{
    readonly SettingButton _trainStats;

    /// <param name="houseWayStepped">The player has gone to the next or the previous house way.</param>
    public PaigowSettingPanel(Action houseWayStepped, Action showTrainStats)
    {
        HouseWay = new("House way", PlayerPrefKey.PaigowHouseWay, Names) { Stepped = houseWayStepped };
        TrainModeRule = new("Train mode house way", PlayerPrefKey.PaigowTrainModeRule, Names);
        _trainStats = new("Train mode statistics", showTrainStats);
    }

    public static GameVariants Variants { get; } = new("Standard", "Face Up Pai Gow", "Hi-Lo Pai Gow", "No Push Pai Gow", "Comission Free");

    public HouseWayNames Names { get; } = new();

    /// <summary>The dealer's, which also gives the tips.</summary>
    public HouseWayChoice HouseWay { get; }

    /// <summary>The house way that train mode grades by.</summary>
    public HouseWayChoice TrainModeRule { get; }

    public CommissionSlider Commission { get; } = new();

    public SettingSwitch HouseWayTips { get; } = new("House way tips", PlayerPrefKey.PaiGowHouseWayTipsOption);

    public SettingSwitch TrainMode { get; } = new("Train mode", PlayerPrefKey.PaiGowTrainModeOption, isOnAtFirst: false);

    public IReadOnlyList<Setting> OptionsOf(PaiGowPokerVariant variant) =>
    [
        SettingList.AutoRebet, HouseWay, .. PaiGowPokerServer.TakesCommission(variant) ? [Commission] : Array.Empty<Setting>(),
        HouseWayTips, TrainMode, TrainModeRule, _trainStats,
    ];
}
