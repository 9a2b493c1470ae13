using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

public sealed class SoundPage : TrainerPage
{
    readonly SoundSettingPanel _soundSettingPanel = new() { Width = 560, Margin = new Thickness(0, 0, 0, 20) };

    public SoundPage()
    {
        (Title, Page) = ("Sound Settings", new ScrollViewer { Content = _soundSettingPanel });
        SetFoot(back: null, ("OK", OnClickBack));
    }

    protected override void OnClosed() => _soundSettingPanel.OnClose();

    protected override void OnEnd()
    {
        if (IsOpen) OnClosed();
    }
}
