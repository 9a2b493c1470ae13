namespace Casino.Shell.Menu;

/// <summary>"Menu" in the top bar of a single-game edition. The trainer opens the menu from its own.</summary>
public sealed class MenuButton : SceneControl
{
    const double BeforeNews = 5;

    readonly BarButton _button = new() { Icon = IconKind.Grid, Caption = "Menu" };

    public MenuButton()
    {
        Content = _button;
        _button.IsVisible = Run.Current.Settings.SingleGame is not (null or GameType.BLACKJACK_TRAINER);
        _button.Click += (_, _) => Toggle();
    }

    protected override void OnStart()
    {
        if (!Utility.IsAllInOneApp() && Run.Current.Settings.HasPrompts) Timeline.After(BeforeNews, ChangeLogPanelIsolate.CheckAndShow);
    }

    void Toggle()
    {
        var menu = ChangeGamePanelIsolate.Instance;
        menu.BarButton = _button;
        if (menu.IsOpen) menu.Close();
        else menu.OnClickShow();
    }
}
