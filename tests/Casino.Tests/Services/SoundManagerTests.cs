/*
 * Checks which sounds are played, and how loudly, without a sound device: the run still raises
 * Played, and a handler notes each sound in a list. HeardWhile empties that list, runs an action
 * on the simulated clock and returns what was noted. Tests of kept settings save, dispose the run
 * and call Start again over the same home folder.
 */
using HandPlayer;

namespace Casino.Tests.Services;

public sealed class SoundManagerTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> _heard = [];
    Run _run = null!;

    public SoundManagerTests()
    {
        Headless.Run(() => { }); // the sounds are assets of the toolkit
        Start();
    }

    static SoundManager Sound => SoundManager.GetInstance();

    public void Dispose()
    {
        _run.Dispose();
        Directory.Delete(_home, true);
    }

    void Start()
    {
        _run = new Run(new RunSettings { Home = _home, Seed = 1, HasSound = false });
        // A sound played at volume 0 is left out, so an empty list means silence, not that nothing
        // was played. Entries look like "win 0.375", without the prefix of the name.
        _run.Sound.Played += (name, volume) => { if (volume > 0) _heard.Add($"{name[AudioName.PREFIX.Length..]} {volume:0.###}"); };
        _run.Clock.Advance(6);
    }

    List<string> HeardWhile(Action action)
    {
        _heard.Clear();
        action();
        // A copy, because the next call clears the shared list.
        return [.. _heard];
    }

    void PlayAll()
    {
        Sound.ChangeBackgroundTrack();
        SoundManager.PlayButtonTapSound();
        SoundManager.PlaySoundEffectLoop(AudioName.SICBO_SHAKE, 1, 3);
        // Long enough for the three shakes of the loop and for further music tracks to come up.
        _run.Clock.Advance(300);
    }

    [Fact]
    public void WhileOverallSoundIsOffNothingIsHeard()
    {
        Sound.UpdateOverallSoundStatus(false);
        Assert.Empty(HeardWhile(() =>
        {
            PlayAll();
            // Moving a volume while the main switch is off must not bring any sound back.
            Sound.UpdateBgMusicVolume(.8);
            Sound.UpdateSFXVolume(.5);
            PlayAll();
        }));
        // The new run reads its settings from the same home, so they have to be saved before this
        // one ends.
        MyPlayerDataSaver.Save();
        _run.Dispose();
        Start();
        Assert.Empty(HeardWhile(PlayAll));
        Sound.UpdateBgMusicVolume(.8);
        Sound.UpdateSFXVolume(.5);
        Sound.UpdateOverallSoundStatus(true);
        // The volumes set while all was off apply once it is on. Each sound has a level of its own
        // below them: .5 gives 0.375 for the win, .8 gives 0.5 for the track.
        Assert.Equal(["win 0.375", "music_3 0.5"], HeardWhile(() =>
        {
            SoundManager.PlayWinSoundEffect();
            Sound.PlayBackgroundMusic(3);
        }));
    }

    [Fact]
    public void EffectsAndMusicHaveSwitchesOfTheirOwnThatAreKept()
    {
        Sound.MuteSound();
        // A new volume does not lift the mute: only music may be heard below.
        Sound.UpdateSFXVolume(1);
        Assert.All(HeardWhile(PlayAll), sound => Assert.StartsWith("music", sound));
        Sound.UnMuteSound();
        Sound.MuteBackgroundSound();
        Sound.UpdateBgMusicVolume(1);
        Assert.Equal(["button_tap 0.35", .. Enumerable.Repeat(@"Sicbo\shaking 1", 3)], HeardWhile(PlayAll));
        MyPlayerDataSaver.Save();
        _run.Dispose();
        Start();
        Assert.Equal((true, false), (Sound.IsSoundPlaying(), Sound.IsBackgroundSoundPlaying()));
    }

    [Fact]
    public void MusicGoesOnWithPausesAndNoTrackFollowsItself()
    {
        var tracks = HeardWhile(() =>
        {
            Sound.SetListBackgroundMusic([1, 2, 3, 4, 5]);
            Sound.ChangeBackgroundTrack();
            _run.Clock.Advance(3600);
        });
        // Between 3600 / 115 = 31 and 3600 / 100 + 1 = 37 tracks, so a track and its pause
        // together take about 100 to 115 seconds.
        Assert.InRange(tracks.Count, 3600 / 115, 3600 / 100 + 1);
        Assert.All(tracks.Zip(tracks.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(5, tracks.Distinct().Count());
    }

    [Fact]
    public void AHandThatIsHurriedToItsEndCutsNoTrackShort()
    {
        Sound.ChangeBackgroundTrack();
        Assert.Empty(HeardWhile(() =>
        {
            // The condition never holds, so the full 150 seconds are hurried through. They must
            // not count towards the track: 95 more seconds bring no new one, and 25 after that,
            // 120 in all, bring exactly one.
            _run.Clock.Hurry(until: () => false, mostSeconds: 150);
            _run.Clock.Advance(95);
        }));
        Assert.Single(HeardWhile(() => _run.Clock.Advance(25)));
    }

    [Fact]
    public void CashSoundsKeepADistance() => Assert.Single(HeardWhile(() =>
    {
        SoundManager.PlayCashSound();
        _run.Clock.Advance(.01);
        // Only a hundredth of a second after the first, so it is dropped.
        SoundManager.PlayCashSound();
    }));
}
