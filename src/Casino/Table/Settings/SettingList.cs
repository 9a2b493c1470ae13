/*
 * Holds one object for each shared setting and builds its key anew at each use, so the same object
 * reads and writes the choice of whichever game is on screen. BaseSettingPanel looks for these
 * very objects in a table's options, so a copy made with Called does not count as offered there.
 */
using static Casino.Shell.Utility;
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Table.Settings;

/// <summary>The settings that tables share. Their keys are stored and never change, whatever the order of their parts.</summary>
public static class SettingList
{
    public static SettingSwitch ShowHandRank { get; } = new("Show names of hands",
        () => IsUltimate ? UltimateTexasHoldemShowHandOption : ShowHandOption + GetGameName());

    /// <summary>
    /// On until the player switches it off, though a table that does not list it counts as off.
    /// </summary>
    public static SettingSwitch ShowCardAfterFold { get; } = new("Show cards after a fold", () => ShowCardAfterFoldOption + GetGameName());

    public static SettingSwitch JackPot { get; } = new("Progressive jackpot", () => EnableJackPotOption + GetGameName());

    /// <summary>One switch for all tables, or one for the only game.</summary>
    public static SettingSwitch AutoRebet { get; } = new("Auto rebet",
        () => AutoStartGameOption + (IsAllInOneApp() ? "" : GetGameName()), isOnAtFirst: false);

    public static SettingSwitch Hints { get; } = new("Hints",
        () => IsUltimate ? UltimateTexasHoldemTrainModeOption : ShowHintOption + GetGameName());

    /// <summary>
    /// The first pay table is a place counted from 0: 2 is the third list, with a top prize of
    /// 20000.
    /// </summary>
    public static SettingSideBet SixCard { get; } = new("Six Card Bonus",
        () => GetGameName() + SixCardOption, PayoutTables.SixCard, () => SixCardPayTable + GetGameName(), firstPayTable: 2);

    /// <summary>
    /// Place 2 is the list that pays 50, 40, 25, 5, 4, 1.
    /// </summary>
    public static SettingSideBet ThreeCard { get; } = new("Three Card Bonus",
        () => ThreeCardSideBetOption + GetGameName(), PayoutTables.ThreeCard, () => ThreeCardTableOption + GetGameName(), firstPayTable: 2);

    static bool IsUltimate => GetCurrentGameType() == GameType.ULTIMATE_TEXAS_HOLDEM;
}
