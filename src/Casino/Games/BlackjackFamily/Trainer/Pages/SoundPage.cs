/*
 * Builds a new sound panel at each opening, and calls its OnClose when the page closes or when
 * OnEnd finds it still open.
 */
namespace Casino.Games.BlackjackFamily.Trainer.Pages;

public sealed class SoundPage : TrainerPage
{
    SoundSettingPanel? _soundSettingPanel;

    public SoundPage()
    {
        Title = "Sound Settings";
        SetFoot(back: null, ("OK", OnClickBack));
    }

    public override void Show()
    {
        if (!IsOpen) Page = _soundSettingPanel = new SoundSettingPanel { Width = 760, TrackColumns = 2 };
        base.Show();
    }

    protected override void OnClosed() => _soundSettingPanel!.OnClose();

    protected override void OnEnd()
    {
        if (IsOpen) OnClosed();
    }
}
