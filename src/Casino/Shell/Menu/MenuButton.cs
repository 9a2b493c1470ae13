namespace Casino.Shell.Menu;

/// <summary>"Menu" in the top bar of a single-game edition. The trainer opens the menu from its own.</summary>
public sealed class MenuButton : SceneControl
{
    const double BeforeNews = 5, BetweenLooks = .5;

    readonly BarButton _button = new() { Icon = IconKind.Grid, Caption = "Menu" };

    public MenuButton()
    {
        Content = _button;
        _button.IsVisible = Run.Current.Settings.SingleGame is not (null or GameType.BLACKJACK_TRAINER);
        _button.Click += (_, _) => Toggle();
    }

    protected override void OnStart()
    {
        if (!Utility.IsAllInOneApp() && Run.Current.Settings.HasPrompts) Play(ShowNews());
    }

    /// <summary>The news wait for the answer to the bankroll question, which would cover the settings that they lead to.</summary>
    static IEnumerable<Wait> ShowNews()
    {
        yield return Wait.Seconds(BeforeNews);
        while (Run.Current.Scenes.Current!.Find<BankrollSettingPanel>() is { IsOpen: true }) yield return Wait.Seconds(BetweenLooks);
        ChangeLogPanelIsolate.CheckAndShow();
    }

    void Toggle()
    {
        var menu = ChangeGamePanelIsolate.Instance;
        menu.BarButton = _button;
        if (menu.IsOpen) menu.Close();
        else menu.OnClickShow();
    }
}
