namespace Casino.Table.Settings;

/// <summary>
/// The settings of a table: what the player has chosen, and the window where it is chosen. A table lists what it
/// offers; the window makes its rows from that. A switch that a table does not offer does not act on it.
/// </summary>
public sealed class BaseSettingPanel : SceneControl
{
    public BaseSettingPanel() : base(TimeBase.Real) => IsVisible = false;

    /// <summary>The settings of the table on screen; absent where there is none.</summary>
    public static BaseSettingPanel? Instance => Run.Current.Scenes.Current?.Find<BaseSettingPanel>();

    /// <summary>An option or a pay table was changed.</summary>
    public event Action? Changed;

    /// <summary>Another variant begins.</summary>
    public event Action? VariantChanged;

    public IReadOnlyList<Setting> Options { get; set; } = [];

    /// <summary>Those of the spots that the variant has.</summary>
    public IReadOnlyList<SettingSideBet> SideBets { get; set; } = [];

    /// <summary>False at a table without cards, which offers no card backs.</summary>
    public bool HasCards { get; set; } = true;

    /// <summary>A game with only one way to play it has none.</summary>
    public GameVariants? Variants { get; set; }

    /// <summary>The variant that is played, by its place in the list.</summary>
    public int GameVariant { get; private set; }

    /// <summary>The variant that was chosen; during a hand it waits for the next one.</summary>
    public int NextGameVariant { get; private set; }

    /// <summary>Whether a hand is in progress; the table tells.</summary>
    public Func<bool> IsGamePlaying { get; set; } = () => false;

    public bool EnableShowHandRank => IsOn(SettingList.ShowHandRank, ifNotOffered: true);

    public bool EnableShowCardAfterFold => IsOn(SettingList.ShowCardAfterFold, ifNotOffered: false);

    public bool EnableJackPot => IsOn(SettingList.JackPot, ifNotOffered: true);

    public bool AutoRebet => IsOn(SettingList.AutoRebet, ifNotOffered: false);

    public bool EnableTrainMode => IsOn(SettingList.Hints, ifNotOffered: false);

    static SettingWindow Window => Run.Current.Scenes.Current!.GetPopup<SettingWindow>();

    /// <summary>Opens the window, or closes it when it is open.</summary>
    public void Toggle()
    {
        if (Window.IsOpen) OnClickClose();
        else Show();
    }

    public void Show() => Window.Show(this);

    public void OnClickClose() => Window.Close();

    /// <summary>Called when a hand has ended: what was chosen meanwhile begins.</summary>
    public void CheckChangeGameVariant()
    {
        if (GameVariant == NextGameVariant) return;
        if (Variants?.SceneOf(NextGameVariant) is { } scene && scene != MySceneManager.GetCurrentSceneName())
        {
            if (!Run.Current.Clock.IsHurrying) MySceneManager.Load(scene, false); // a player who is leaving has chosen another table
            return;
        }
        GameVariant = NextGameVariant;
        VariantChanged?.Invoke();
    }

    /// <summary>Takes up the stored variant; coming to a table stores none.</summary>
    internal void Init()
    {
        SoundSetting.Init();
        GameVariant = NextGameVariant = Variants?.PlayedAt(MySceneManager.GetCurrentSceneName()) ?? 0;
    }

    internal void OnClickOKChangeGameVariant(int variant)
    {
        Variants!.Choose(variant);
        NextGameVariant = variant;
        if (variant == GameVariant) return;
        if (IsGamePlaying()) DialogManager.Show("Your change will take effect on next hand", 5);
        else CheckChangeGameVariant();
    }

    internal void OnChanged() => Changed?.Invoke();

    bool IsOn(SettingSwitch setting, bool ifNotOffered) => Options.Contains(setting) ? setting.IsOn : ifNotOffered;
}
