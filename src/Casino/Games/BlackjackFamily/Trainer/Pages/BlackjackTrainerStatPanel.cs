/*
 * Shows the trainer's counts for this visit or for all time, reading them afresh at each opening
 * and each change of tab.
 */
using Casino.Games.BlackjackFamily.Trainer.Records;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>The answers of this visit or of all time, the drill in progress included.</summary>
public sealed class BlackjackTrainerStatPanel : TrainerPage
{
    readonly BlackjackTrainerStatResult _statResult = new();
    TrainerPage? _from;

    public BlackjackTrainerStatPanel()
    {
        (Title, Page) = ("Statistics", _statResult);
        Tabs = new TabRow { Items = { new Tab { Content = "Current Session" }, new Tab { Content = "All Time" } }, SelectedIndex = 0 };
        Tabs.SelectionChanged += (_, _) => UpdateData();
        SetFoot(OnClickBack);
    }

    protected override TrainerPage? Behind => _from;

    protected override BarButton BarButton => Trainer.Furniture.TopBar.Statistics;

    public void Toggle() => Toggle(Show);

    public override void Show()
    {
        // Read before the base closes the open page. Were this page already open, Current would be
        // this page, and Back would lead to itself.
        if (!IsOpen) _from = Current;
        base.Show();
        UpdateData();
    }

    void UpdateData() => _statResult.ShowResult(Tabs!.SelectedIndex == 0 ? Trainer.Stats.GetCurrentSession() : Trainer.Stats.GetAllTimeStat());
}
