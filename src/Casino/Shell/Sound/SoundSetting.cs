/*
 * Stores the player's volumes and choice of tracks as preferences and passes them on to
 * SoundManager, and the volumes also to AdsManager. The setters store first and then apply what
 * they read back, so preferences stay the one source. Init is called at each table, but the
 * SoundSetting held by the run remembers that the music has been started.
 */
namespace Casino.Shell.Sound;

/// <summary>How loud the player wants it, and which tracks.</summary>
public sealed class SoundSetting
{
    const double BeforeMusic = 5;

    /// <summary>
    /// Real time, so the wait before the music is not cut short when game time leaps.
    /// </summary>
    readonly Timeline _timeline = new(Run.Current.Clock, TimeBase.Real);
    bool _hasMusic;

    /// <summary>Percent.</summary>
    public static int SfxVolume
    {
        get => MyPlayerDataSaver.GetInt(PlayerPrefKey.SFXVolume, 100);
        set => SetVolume(PlayerPrefKey.SFXVolume, value);
    }

    /// <summary>Percent.</summary>
    public static int BgMusicVolume
    {
        get => MyPlayerDataSaver.GetInt(PlayerPrefKey.BGMusicVolume, 100);
        set => SetVolume(PlayerPrefKey.BGMusicVolume, value);
    }

    /// <summary>The tracks that are played in turn; never none.</summary>
    public static IReadOnlyList<int> Tracks
    {
        get
        {
            string[] stored = MyPlayerDataSaver.GetString(PlayerPrefKey.BgmList, string.Join(',', Enumerable.Range(0, SoundManager.TrackCount))).Split(',');
            // Drops what is not a number or not a track: "3,x,12" leaves only 3. If nothing is
            // left, track 0 stands in, because an empty list would end the music loop.
            int[] tracks = [.. stored.Select(text => int.TryParse(text, out int track) ? track : -1).Where(track => track is >= 0 and < SoundManager.TrackCount)];
            return tracks.Length > 0 ? tracks : [0];
        }
        set
        {
            MyPlayerDataSaver.SetString(PlayerPrefKey.BgmList, string.Join(',', value));
            // Passes the property and not the value, so the manager gets the checked list, and
            // track 0 for an empty choice.
            SoundManager.GetInstance().SetListBackgroundMusic(Tracks);
        }
    }

    /// <summary>Called when a table opens. The music begins at the first one and goes on from table to table.</summary>
    public static void Init()
    {
        Apply();
        SoundManager.GetInstance().SetListBackgroundMusic(Tracks);
        var setting = Run.Current.Get<SoundSetting>();
        // Later tables refresh volumes and tracks but leave the running music alone.
        if (setting._hasMusic) return;
        setting._hasMusic = true;
        setting._timeline.After(BeforeMusic, SoundManager.GetInstance().ChangeBackgroundTrack);
    }

    static void SetVolume(string key, int percent)
    {
        MyPlayerDataSaver.SetInt(key, percent);
        Apply();
    }

    static void Apply()
    {
        // Dividing by 100.0 keeps the fraction: 50 percent gives .5, where whole numbers would
        // give 0.
        double effects = SfxVolume / 100.0, music = BgMusicVolume / 100.0;
        SoundManager.GetInstance().UpdateSFXVolume(effects);
        SoundManager.GetInstance().UpdateBgMusicVolume(music);
        AdsManager.GetInstancce().SetAdsVolume(effects, music);
    }
}
