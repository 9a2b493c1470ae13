/*
 * Shows one music track as a row and lets the player hear it at once. A click on the button is to
 * reach OnClickPlayPause, which starts or stops a sequence on the timeline handed in by the owner;
 * the sound itself goes through the one music voice of SoundManager. Show keeps icon, progress
 * line, spoken name and highlight in step, and runs at each start and end of playing.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Shell.Sound;

/// <summary>A track of the music: whether it is played in turn, and a button to hear it now.</summary>
public sealed class BackgroundSoundChooserItem : Panel
{
    const double BetweenSteps = .25;

    readonly Timeline _timeline;

    /// <summary>How much of the track has been played, as a line round the button.</summary>
    readonly Arc _progress = new()
    {
        Width = 36,
        Height = 36,
        Margin = new Thickness(0, 0, -3, 0),
        HorizontalAlignment = HorizontalAlignment.Right,
    };

    Sequence? _playing;

    public BackgroundSoundChooserItem(Timeline timeline, int index, string name, bool isChosen)
    {
        (_timeline, Index) = (timeline, index);
        Toggle = new SettingPanelToggleItem { Content = name, Classes = { "quiet" } };
        Toggle.DoChoosen(isChosen);
        PlayPause = new IconButton { Icon = IconKind.Play, HorizontalAlignment = HorizontalAlignment.Right };
        // Reads the icon and the toggle's content, so it must follow the creation of both.
        NamePlayPause();
        Children.AddRange([Toggle, _progress, PlayPause]);
    }

    public int Index { get; }

    public SettingPanelToggleItem Toggle { get; }

    public IconButton PlayPause { get; }

    public void OnClickPlayPause()
    {
        if (_playing is { IsRunning: true }) StopPlaying();
        else _playing = _timeline.Play(Play());
    }

    public void StopPlaying()
    {
        // An idle row must return here, or it would silence music that it did not start.
        if (_playing is not { IsRunning: true }) return;
        _playing.Stop();
        SoundManager.GetInstance().StopBackgroundMusic();
        // The stopped sequence does not reach its own last step, so the row is reset here.
        Show(isPlaying: false);
    }

    IEnumerable<Wait> Play()
    {
        // Ends the endless music too, which would otherwise start its next track over this one.
        SoundManager.GetInstance().StopBackgroundMusic();
        double length = SoundManager.GetInstance().PlayBackgroundMusic(Index), start = _timeline.Now;
        Show(isPlaying: true);
        // A length of zero skips the loop, so nothing is divided by it and the row goes straight
        // back to Play. At 10 seconds of 40 the line shows a quarter.
        while (_timeline.Now - start < length)
        {
            _progress.Part = (_timeline.Now - start) / length;
            yield return Wait.Seconds(BetweenSteps);
        }
        Show(isPlaying: false);
    }

    void Show(bool isPlaying)
    {
        _progress.Part = 0;
        PlayPause.Icon = isPlaying ? IconKind.Pause : IconKind.Play;
        PlayPause.Classes.Set("selected", isPlaying);
        NamePlayPause();
        Toggle.Classes.Set("lit", isPlaying);
    }

    /// <summary>Ten buttons of the same name would leave a listener guessing.</summary>
    void NamePlayPause() => AutomationProperties.SetName(PlayPause, $"{PlayPause.Icon} {Toggle.Content}");
}
