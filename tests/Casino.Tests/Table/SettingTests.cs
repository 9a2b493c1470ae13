/*
 * Tests that table settings survive a restart and are stored under the right keys. Start disposes
 * the current Run and opens another on the same temporary folder, so whatever a test reads
 * afterwards must have come through the store. The SettingList entries are shared objects whose
 * values depend on the table that is open, so a scene has to be started before they are read or
 * set. Some tests use a bare TestScene; the window test uses the flagship's own controller and
 * taps its rows.
 */
using Avalonia.Automation.Peers;
using Avalonia.Automation.Provider;
using Avalonia.LogicalTree;
using Casino.Games.HoldemDealer.Velmaro;
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class SettingTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("casino").FullName;
    Run? _run;

    public void Dispose()
    {
        // The run goes first because it works on the folder that is deleted next. It is null if a
        // test failed before its first Start.
        if (_run is { } run) Headless.Run(run.Dispose);
        Directory.Delete(_home, recursive: true);
    }

    /// <summary>Starts the program anew on the same store, at a table.</summary>
    T Start<T>(string scene, GameType? singleGame = null) where T : SceneControl, new() => Headless.Run(() =>
    {
        // The old run is closed before a new one opens the same store.
        _run?.Dispose();
        _run = new Run(new RunSettings { Home = _home, HasSound = false, SingleGame = singleGame });
        ServerDataManager.Init(false);
        _run.Scenes.Load(scene, () => new T());
        _run.Clock.Advance(0);
        return (T)_run.Scenes.Current!.Content;
    });

    /// <summary>
    /// Keys are part of the stored data: changing one makes players lose their choice. The game's
    /// name comes last in some and first in others, and auto rebet has a shared key unless the
    /// program runs a single game, when the name is appended.
    /// </summary>
    public static TheoryData<SettingSwitch, string, GameType?, string, bool> Switches => new()
    {
        { SettingList.ShowHandRank, SceneName.BonusSix, null, "ShowHandOptionBonus Six", true },
        { SettingList.ShowHandRank, SceneName.UltimateTexasHoldem, null, "UltimateTexasHoldemShowHandOption", true },
        { SettingList.ShowCardAfterFold, SceneName.Velmaro, null, "ShowCardAfterFoldOptionTexas Hold'em Bonus", true },
        { SettingList.JackPot, SceneName.Velmaro, null, "EnableJackPotOptionTexas Hold'em Bonus", true },
        { SettingList.AutoRebet, SceneName.Velmaro, null, "AutoStartGameOption", false },
        { SettingList.AutoRebet, SceneName.Velmaro, GameType.VELMARO, "AutoStartGameOptionTexas Hold'em Bonus", false },
        { SettingList.Hints, SceneName.Velmaro, null, "ShowHintOptionTexas Hold'em Bonus", true },
        { SettingList.Hints, SceneName.UltimateTexasHoldem, null, "UltimateTexasHoldemTrainModeOption", true },
        { SettingList.SixCard, SceneName.LetItRide, null, "Let'em RideSixCardOption", true },
        { SettingList.ThreeCard, SceneName.LetItRide, null, "ThreeCardSideBetOptionLet'em Ride", true },
        { Casino.Games.Carnival.MisStud.MisStudPayTables.ThreeCard, SceneName.MisStud, null, "MisStudThreeCardOption", true },
    };

    [Theory]
    [MemberData(nameof(Switches))]
    public void ASwitchIsKeptUnderItsKey(SettingSwitch setting, string scene, GameType? singleGame, string key, bool isOnAtFirst)
    {
        Start<TestScene>(scene, singleGame);
        Assert.Equal(isOnAtFirst, setting.IsOn);
        setting.IsOn = !isOnAtFirst;
        Start<TestScene>(scene, singleGame);
        // The first value serves as the default for GetBool, so a switch that was not stored would
        // read as unflipped and fail.
        Assert.Equal((!isOnAtFirst, !isOnAtFirst), (setting.IsOn, MyPlayerDataSaver.GetBool(key, isOnAtFirst)));
    }

    [Fact]
    public void APayTableIsKeptPerGame()
    {
        Start<TestScene>(SceneName.LetItRide);
        Assert.Equal((2, 2), (SettingList.SixCard.Choice, SettingList.ThreeCard.Choice));
        (SettingList.SixCard.Choice, SettingList.ThreeCard.Choice) = (0, 4);
        Start<TestScene>(SceneName.LetItRide);
        Assert.Equal((0, 4), (MyPlayerDataSaver.GetInt("SixCardPayTableLet'em Ride", 2), MyPlayerDataSaver.GetInt("ThreeCardTableOptionLet'em Ride", 2)));
        // The payouts show that the stored choice also selects the table, not just the number.
        Assert.Equal((7, 100), (SettingList.SixCard.PayTable[^2].Payout, SettingList.ThreeCard.PayTable[0].Payout));
        Start<TestScene>(SceneName.CrazyFourPoker);
        // Another game still has the default 2, so the 0 chosen at Let It Ride has not leaked into
        // it.
        Assert.Equal(2, SettingList.SixCard.Choice);
    }

    [Fact]
    public void TheWindowStoresEveryTapAndIsGoneWithItsTable()
    {
        var settings = StartAtTheFlagship();
        Assert.True(settings is { EnableJackPot: true, AutoRebet: false });
        Headless.Run(() =>
        {
            settings.Show();
            // Each tap flips one value from its start: the first side bet and the jackpot go off,
            // auto rebet goes on, sound is muted, and the track list is left with 1 to 9.
            foreach (string caption in new[] { "Bonus", "Progressive jackpot", "Auto rebet", "Mute everything", "Green Velvet" }) Tap(caption);
            settings.Toggle();
        });
        settings = StartAtTheFlagship();
        Assert.Same(settings, BaseSettingPanel.Instance);
        Assert.True(settings is { SideBets: [{ IsOn: false }, { IsOn: true }], EnableJackPot: false, AutoRebet: true });
        Assert.False(SoundManager.GetInstance().IsOverallSoundPlaying());
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9], SoundSetting.Tracks);
        // Loading another scene must clear the static Instance, or later code would reach the
        // settings of a table that is gone.
        Headless.Run(() => TestScene.Open(_run!, SceneName.Velmaro));
        Assert.Null(BaseSettingPanel.Instance);
    }

    BaseSettingPanel StartAtTheFlagship() => Headless.Run(() => Start<VlSceneController>(SceneName.Velmaro).Settings);

    void Tap(string caption)
    {
        // Single makes the test fail if a caption is missing or appears twice. The row is toggled
        // through its automation peer, so it needs no layout or pointer position.
        var row = _run!.Scenes.Current!.Root.GetLogicalDescendants().OfType<SettingPanelToggleItem>().Single(item => caption.Equals(item.Content));
        ((IToggleProvider)ControlAutomationPeer.CreatePeerForElement(row)).Toggle();
    }
}
