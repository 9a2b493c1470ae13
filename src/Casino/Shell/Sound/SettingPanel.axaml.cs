/*
 * Ties the mute switch to SoundManager: the item is chosen when sound is off, hence the negations,
 * and ShowStatus reads the state back from the manager after each change.
 */
using Avalonia.Controls;

namespace Casino.Shell.Sound;

/// <summary>The switch that silences the whole program.</summary>
public sealed partial class SettingPanel : UserControl
{
    public SettingPanel()
    {
        InitializeComponent();
        OverallSoundItem.Chosen += isMuted =>
        {
            SoundManager.GetInstance().UpdateOverallSoundStatus(!isMuted);
            ShowStatus();
        };
        ShowStatus();
    }

    void ShowStatus()
    {
        bool isOn = SoundManager.GetInstance().IsOverallSoundPlaying();
        OverallSoundItem.DoChoosen(!isOn);
        Sign.Kind = isOn ? IconKind.Sound : IconKind.Mute;
    }
}
