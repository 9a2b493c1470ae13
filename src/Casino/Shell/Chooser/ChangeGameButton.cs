using static Platform.Time.Wait;

namespace Casino.Shell.Chooser;

/// <summary>"Games" in the top bar of the all-games edition: opens and closes the chooser.</summary>
public sealed class ChangeGameButton : SceneControl
{
    const int Pulses = 3;

    readonly BarButton _button = new() { Icon = IconKind.Grid, Caption = "Games" };

    public ChangeGameButton() : base(TimeBase.Real)
    {
        Content = _button;
        IsVisible = Utility.IsAllInOneApp();
        _button.Click += (_, _) => Toggle();
    }

    /// <summary>Draws the eye: the button sinks into the dark bar and comes back, a few times.</summary>
    public void Pulse() => Play(MoreGameEffect());

    protected override void OnStart()
    {
        if (IsVisible) Run.Current.Scenes.Current!.Timeline.Play(UltimateSwitch.Read());
    }

    void Toggle()
    {
        Timeline.Stop();
        _button.Opacity = 1;
        Run.Current.Scenes.Current!.Find<MoreGameGuidePanel>()?.Close();
        var chooser = ChangeGamePanelController.Instance;
        chooser.BarButton = _button;
        if (chooser.IsOpen) chooser.Close();
        else chooser.Show();
    }

    IEnumerable<Wait> MoreGameEffect()
    {
        for (int i = 0; i < Pulses; i++)
        {
            Timeline.Tween(2, p => _button.Opacity = Math.Abs(1 - 2 * p), Eases.Linear);
            yield return Seconds(3);
        }
    }
}
