/*
 * Shows a finished drill's figures in a result view that the page keeps; the reporter comes with
 * the call to Show, so the page holds no figures itself.
 */
using Casino.Games.BlackjackFamily.Trainer.Records;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>How a finished drill went.</summary>
public sealed class BlackjackTrainerDrillResultPanel : TrainerPage
{
    readonly BlackjackTrainerStatResult _statResultPanel = new();

    public BlackjackTrainerDrillResultPanel()
    {
        (Title, Page) = ("Drill Result", _statResultPanel);
        SetFoot(back: null, ("Close", OnClickBack));
    }

    public void Show(BlackjackTrainerStatReporter stats)
    {
        Show();
        _statResultPanel.ShowResult(stats);
    }
}
