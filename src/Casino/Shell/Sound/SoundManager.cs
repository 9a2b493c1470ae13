/*
 * Keeps the sound switches and volumes of a run and turns them into what is heard. Effects go
 * through PlaySoundEffect, which checks the switches at each start; music has a single voice,
 * whose volume drops to zero when it is switched off while its track runs on. Changes of a switch
 * pass through Switch, which stores all three and applies them at once. The endless music and
 * repeated effects share one timeline, so StopBackgroundMusic ends both.
 */
using Platform.Sound;

namespace Casino.Shell.Sound;

/// <summary>
/// Every sound of the program: any number of effects at once, and one voice of music. What is heard
/// follows from three switches and two volumes, whenever one of them changes.
/// </summary>
public sealed class SoundManager
{
    const string Tracks = AudioName.PREFIX + "music_";
    const double PauseBetweenTracks = 5;
    const double FirstMusicVolume = .4;

    readonly Timeline _timeline = new(Run.Current.Clock);
    readonly Voice _music = Run.Current.Sound.CreateVoice();
    IReadOnlyList<int> _rotation = [.. Enumerable.Range(0, TrackCount)];
    bool _isSoundPlaying, _isBackgroundSoundPlaying, _isOverallSoundPlaying;
    double _sfxVolume = 1;
    /// <summary>
    /// Null until UpdateBgMusicVolume is called; till then ApplyMusicVolume falls back on a stored
    /// preference.
    /// </summary>
    double? _bgMusicVolume;
    double _lastTimePlayCash;

    public const int TrackCount = 10;

    public static SoundManager GetInstance() => Run.Current.Get<SoundManager>(x => x.Init());

    public bool IsSoundPlaying() => _isSoundPlaying;

    public bool IsBackgroundSoundPlaying() => _isBackgroundSoundPlaying;

    public bool IsOverallSoundPlaying() => _isOverallSoundPlaying;

    /// <summary>
    /// Also false while the clock hurries, so effects of skipped play do not pile up.
    /// </summary>
    bool AreEffectsHeard => _isOverallSoundPlaying && _isSoundPlaying && !Run.Current.Clock.IsHurrying;

    public static void PlayButtonTapSound() => PlaySoundTap();

    public static void PlayWinSoundEffect() => PlaySoundEffect(AudioName.WIN, 1);

    public static void PlayLostSound() => PlaySoundEffect(AudioName.LOSE, 1);

    public static void PlayDrawSound() => PlaySoundEffect(AudioName.DRAW, 1);

    public static void PlayDingSound() => PlaySoundEffect(AudioName.DING, 1);

    public static void PlayStartGameSound() => PlaySoundEffect(AudioName.START_GAME, .25);

    public static void PlayKachingSound() => PlaySoundEffect(AudioName.KA_CHING, .75);

    public static void PlayMyTurnSound() => PlaySoundEffect(AudioName.MY_TURN, 1);

    /// <summary>Chips that arrive ask for it many times a second.</summary>
    public static void PlayCashSound()
    {
        var manager = GetInstance();
        // After a sound at 1.00 a call at 1.01 is dropped and one at 1.03 plays. The time is noted
        // only for calls that pass, so a steady stream still sounds at intervals.
        if (manager._timeline.Now - manager._lastTimePlayCash <= .02) return;
        manager._lastTimePlayCash = manager._timeline.Now;
        PlaySoundEffect(AudioName.RECEIVE_GOLD, .1);
    }

    /// <summary>Silent while the program starts and sets its controls.</summary>
    public static void PlaySoundTap()
    {
        if (Run.Current.Clock.RealTime >= 5) PlaySoundEffect(AudioName.BUTTON_TAP, .35);
    }

    public static void PlayChipMove() => PlaySoundEffect(AudioName.CHIP_MOVE, 1);

    public static void PlaySoundEffect(string audioName, double amplifier = 1)
    {
        var manager = GetInstance();
        if (!manager.AreEffectsHeard) return;
        // WIN and COIN take .75 whatever the caller passes: at an effects volume of .5 they play
        // at .375.
        Run.Current.Sound.PlayEffect(audioName, manager._sfxVolume * (audioName is AudioName.WIN or AudioName.COIN ? .75 : amplifier));
    }

    /// <summary>Plays an effect several times, one start every <paramref name="interval"/> seconds.</summary>
    public static void PlaySoundEffectLoop(string audioName, double interval, int count, double amplifier = 1)
    {
        var manager = GetInstance();
        // Checked once here to begin at all, then again by PlaySoundEffect at each repeat, so
        // muting halfway silences the rest. A count of zero plays nothing.
        if (manager.AreEffectsHeard) manager._timeline.Play(Repeat());

        IEnumerable<Wait> Repeat()
        {
            for (int i = 0; i < count; i++)
            {
                PlaySoundEffect(audioName, amplifier);
                yield return Wait.Seconds(interval);
            }
        }
    }

    public void MuteSound() => Switch(() => _isSoundPlaying = false);

    /// <summary>
    /// With the overall switch off this is stored but stays unheard.
    /// </summary>
    public void UnMuteSound() => Switch(() => _isSoundPlaying = true);

    public void OnToggleAudioOnOff() => Switch(() => _isSoundPlaying = !_isSoundPlaying);

    public void MuteBackgroundSound() => Switch(() => _isBackgroundSoundPlaying = false);

    public void UnMuteBackgroundSound() => Switch(() => _isBackgroundSoundPlaying = true);

    /// <summary>Off, nothing is heard whatever the other switches say. It takes them with it, both ways.</summary>
    public void UpdateOverallSoundStatus(bool isOn) =>
        Switch(() => _isOverallSoundPlaying = _isSoundPlaying = _isBackgroundSoundPlaying = isOn);

    /// <summary>
    /// Read when an effect starts, so it counts from the next one on.
    /// </summary>
    public void UpdateSFXVolume(double value) => _sfxVolume = value;

    public void UpdateBgMusicVolume(double value)
    {
        // A value of 1 becomes .625, and .64 gives .4, the same as FirstMusicVolume.
        _bgMusicVolume = value / 1.6;
        ApplyMusicVolume();
    }

    /// <summary>The tracks that the music draws from.</summary>
    public void SetListBackgroundMusic(IEnumerable<int> tracks) => _rotation = [.. tracks];

    public void StopBackgroundMusic()
    {
        // The timeline goes first in line because it holds the loop that would start the next
        // track; the voice alone would fall silent only until then.
        _timeline.Stop();
        _music.Stop();
    }

    /// <summary>Starts the endless music anew.</summary>
    public void ChangeBackgroundTrack()
    {
        // Without this two loops would take turns on the one voice.
        StopBackgroundMusic();
        _timeline.Play(LoopBackgroundSound());
    }

    /// <summary>Plays one track once and tells its length in seconds.</summary>
    public double PlayBackgroundMusic(int index)
    {
        // Index 3 plays "Sounds\music_3". The index is not checked here, so it must lie from 0 to
        // below TrackCount.
        _music.Play(Tracks + index);
        return Run.Current.Sound.Length(Tracks + index);
    }

    void Init()
    {
        // A switch that was never stored counts as on; a stored value other than 1 counts as off.
        _isSoundPlaying = MyPlayerDataSaver.GetInt(PlayerPrefKey.IsSoundPlaying, 1) == 1;
        _isBackgroundSoundPlaying = MyPlayerDataSaver.GetInt(PlayerPrefKey.IsBackgroundSoundPlaying, 1) == 1;
        _isOverallSoundPlaying = MyPlayerDataSaver.GetInt(PlayerPrefKey.IsOverallSoundPlaying, 1) == 1;
        ApplyMusicVolume();
        Run.Current.Sound.Prepare(AudioName.KID_WIN);
        Run.Current.Sound.Prepare(AudioName.NO_NAME_WIN);
    }

    IEnumerable<Wait> LoopBackgroundSound()
    {
        // Matches no position, so the first draw is free.
        int previous = -1;
        // The list is read anew for each track, so a new choice takes effect when the current
        // track and its pause are over. An empty list ends the music.
        while (_rotation.Count > 0)
        {
            int next;
            // Draws a position in the list, not a track number. From five tracks on, the position
            // just played is drawn again; with fewer a repeat is allowed, and with a single track
            // refusing it would never end.
            do next = Run.Current.Decoration.Number(0, _rotation.Count);
            while (next == previous && _rotation.Count >= 5);
            previous = next;
            // Game time leaps when a hand is left, but the track does not: what is left of it is waited for again.
            double end = _timeline.Clock.RealTime + PlayBackgroundMusic(_rotation[next]) + PauseBetweenTracks;
            while (end - _timeline.Clock.RealTime is > .01 and var left) yield return Wait.Seconds(left);
        }
    }

    void Switch(Action change)
    {
        // Must come first, since the lines below store and apply the new state.
        change();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.IsSoundPlaying, _isSoundPlaying ? 1 : 0);
        MyPlayerDataSaver.SetInt(PlayerPrefKey.IsBackgroundSoundPlaying, _isBackgroundSoundPlaying ? 1 : 0);
        MyPlayerDataSaver.SetInt(PlayerPrefKey.IsOverallSoundPlaying, _isOverallSoundPlaying ? 1 : 0);
        ApplyMusicVolume();
        // Effects already sounding would otherwise play to their end after being switched off.
        if (!AreEffectsHeard) Run.Current.Sound.StopEffects();
    }

    void ApplyMusicVolume()
    {
        double first = MyPlayerDataSaver.GetInt(PlayerPrefKey.BackGroundSound, 1) == 1 ? FirstMusicVolume : 0;
        // The switches outrank both volumes; a volume set by the player outranks the first one,
        // even when it is zero.
        _music.Volume = _isOverallSoundPlaying && _isBackgroundSoundPlaying ? _bgMusicVolume ?? first : 0;
    }
}
