using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>Shows one of the trainer's texts.</summary>
public sealed class ReadingPage : TrainerPage
{
    TrainerPage? _from;

    public ReadingPage() => SetFoot(OnClickBack);

    protected override TrainerPage? Behind => _from;

    /// <param name="file">In the trainer's folder, with a dot after a folder's name.</param>
    public void Show(string title, string file, TrainerPage from)
    {
        (Title, _from) = (title, from);
        Page = new ScrollViewer { Content = new RuleText { Text = TableList.ReadText(SceneName.BlackjackTrainer, file)!, Width = 760, Margin = new Thickness(0, 30) } };
        Show();
    }
}
