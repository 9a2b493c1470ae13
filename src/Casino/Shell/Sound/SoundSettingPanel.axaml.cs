/*
 * Lets the player set the two volumes and pick the background tracks, with a preview of each. A
 * moved slider writes its volume to SoundSetting at once, whereas ticked tracks gather in a
 * private list that reaches SoundSetting only through OnClose. Nothing in here calls OnClose, so
 * whoever takes the panel away has to do it, or the choice is lost.
 */
namespace Casino.Shell.Sound;

/// <summary>Volumes and tracks. A track can be heard before it is chosen; the music then waits until the panel closes.</summary>
public sealed partial class SoundSettingPanel : SceneControl
{
    /// <summary>By their numbers.</summary>
    static readonly string[] _names =
    [
        "Green Velvet", "Harbour Evening", "Easy Company", "Past Midnight", "Slow Dice Blues",
        "Terrace Samba", "Amber Light", "Low Lamp", "Courtyard Son", "Candle Waltz",
    ];

    readonly BackgroundSoundChooserItem[] _items;
    readonly List<int> _chosen = [.. SoundSetting.Tracks];
    /// <summary>
    /// Set by the first preview and never cleared; it makes OnClose restart the music even when the
    /// choice is unchanged.
    /// </summary>
    bool _didPlayPauseBgmItem;

    public SoundSettingPanel() : base(TimeBase.Real)
    {
        InitializeComponent();
        // The values go in before the handlers are attached, so filling the sliders neither writes
        // the settings back nor plays a tap.
        SfxSlider.Value = SoundSetting.SfxVolume;
        BgMusicSlider.Value = SoundSetting.BgMusicVolume;
        ShowVolumes();
        SfxSlider.ValueChanged += (_, _) => OnSFXSliderValueChange();
        BgMusicSlider.ValueChanged += (_, _) => OnBgMusicSliderValueChange();
        _items = [.. _names.Select((name, index) => new BackgroundSoundChooserItem(Timeline, index, name, _chosen.Contains(index)))];
        foreach (var item in _items)
        {
            item.Toggle.Chosen += isChosen => OnClickBackgroundSoundItemToggle(item, isChosen);
            item.PlayPause.Click += (_, _) => OnClickPlayPauseBGM(item);
        }
        Tracks.Children.AddRange(_items);
    }

    /// <summary>More than one for a page that is wide and low.</summary>
    public int TrackColumns { init => Tracks.Columns = value; }

    /// <summary>Takes up a changed choice, and brings the music back after a preview.</summary>
    public void OnClose()
    {
        // Compared as sets: a track unticked and ticked again moves to the end of the list, yet
        // counts as no change.
        bool didChange = !_chosen.ToHashSet().SetEquals(SoundSetting.Tracks);
        if (didChange) SoundSetting.Tracks = _chosen;
        if (!didChange && !_didPlayPauseBgmItem) return;
        foreach (var item in _items) item.StopPlaying();
        SoundManager.GetInstance().ChangeBackgroundTrack();
    }

    void OnSFXSliderValueChange()
    {
        int volume = (int)SfxSlider.Value;
        // One tap per step of five: 52 to 54 is silent (10 and 10), 54 to 55 sounds (10 and 11).
        // It must be worked out before the old volume is overwritten.
        bool isHeard = volume / 5 != SoundSetting.SfxVolume / 5;
        SoundSetting.SfxVolume = volume;
        if (isHeard) SoundManager.PlaySoundTap();
        ShowVolumes();
    }

    void OnBgMusicSliderValueChange()
    {
        SoundSetting.BgMusicVolume = (int)BgMusicSlider.Value;
        ShowVolumes();
    }

    void ShowVolumes() => (TextSFX.Text, TextBgMusic.Text) = ($"{SoundSetting.SfxVolume}%", $"{SoundSetting.BgMusicVolume}%");

    void OnClickBackgroundSoundItemToggle(BackgroundSoundChooserItem item, bool isChosen)
    {
        if (isChosen) _chosen.Add(item.Index);
        else _chosen.Remove(item.Index);
        // The choice may not end up empty: unticking the last track puts track 0 in its place,
        // even when that was the one just unticked.
        if (_chosen.Count > 0) return;
        _chosen.Add(0);
        _items[0].Toggle.DoChoosen(true);
    }

    void OnClickPlayPauseBGM(BackgroundSoundChooserItem bgmItem)
    {
        _didPlayPauseBgmItem = true;
        // Silences the other items first, so that two previews don't overlap.
        foreach (var other in _items.Where(other => other != bgmItem)) other.StopPlaying();
        bgmItem.OnClickPlayPause();
    }
}
