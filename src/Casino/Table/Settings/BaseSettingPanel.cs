namespace Casino.Table.Settings;

/// <summary>
/// The settings of a table: what the player has chosen, and the window where it is chosen. A table lists what it
/// offers; the window makes its rows from that. A choice holds and is stored at once.
/// </summary>
public abstract class BaseSettingPanel : SceneControl
{
    protected BaseSettingPanel() : base(TimeBase.Real) => IsVisible = false;

    /// <summary>The settings of the table on screen; absent where there is none.</summary>
    public static BaseSettingPanel? Instance => Run.Current.Scenes.Current?.Find<BaseSettingPanel>();

    /// <summary>A switch or a pay table was changed.</summary>
    public event Action? Changed;

    public virtual IReadOnlyList<SettingSwitch> Options => [SettingList.AutoRebet, SettingList.ShowCardAfterFold, SettingList.JackPot];

    public virtual IReadOnlyList<SettingSideBet> SideBets => [];

    /// <summary>The game's variants by name; a game with only one way to play it has none.</summary>
    public virtual IReadOnlyList<string> VariantNames => [];

    /// <summary>The variant that is played, by its place in the list.</summary>
    public int GameVariant { get; private set; }

    /// <summary>The variant that was chosen; during a hand it waits for the next one.</summary>
    public int NextGameVariant
    {
        get
        {
            int variant = MyPlayerDataSaver.GetInt(GetGameVariantKey(), 0);
            return variant >= 0 && variant < VariantNames.Count ? variant : 0; // tables can share the key
        }
    }

    /// <summary>Whether a hand is in progress; the table tells.</summary>
    public Func<bool> IsGamePlaying { get; set; } = () => false;

    public bool EnableShowHandRank => SettingList.ShowHandRank.IsOn;

    public bool EnableShowCardAfterFold => SettingList.ShowCardAfterFold.IsOn;

    public bool EnableJackPot => SettingList.JackPot.IsOn;

    public bool AutoRebet => SettingList.AutoRebet.IsOn;

    public bool EnableTrainMode => SettingList.Hints.IsOn;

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
        if (GameVariant != NextGameVariant) ExecuteChangeVariant();
    }

    internal void OnClickOKChangeGameVariant(int variant)
    {
        MyPlayerDataSaver.SetInt(GetGameVariantKey(), variant);
        MyPlayerDataSaver.Save();
        if (variant == GameVariant) return;
        if (IsGamePlaying()) DialogManager.Show("Your change will take effect on next hand", 5);
        else ExecuteChangeVariant();
    }

    internal void OnChanged() => Changed?.Invoke();

    protected override void OnStart()
    {
        SoundSetting.Init();
        if (VariantNames.Count > 0) ExecuteChangeVariant();
    }

    protected virtual string GetGameVariantKey() => PlayerPrefKey.GameVariantOption + Utility.GetGameName();

    /// <summary>Begins the chosen variant; a table adds what it changes.</summary>
    protected virtual void ExecuteChangeVariant() => GameVariant = NextGameVariant;
}
