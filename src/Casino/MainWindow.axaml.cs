using Avalonia.Controls;

namespace Casino;

/// <summary>Shows the scene of a run. Closing it ends the run.</summary>
public sealed partial class MainWindow : Window
{
    readonly Run _run;

    public MainWindow(Run run)
    {
        _run = run;
        InitializeComponent();
        Title = Utility.IsAllInOneApp() ? "Casino" : Utility.GetGameNameFromGameType(run.Settings.SingleGame!.Value);
        run.Scenes.Changed += ShowScene;
        Closed += (_, _) => run.Dispose();
    }

    void ShowScene() => Frame.Child = _run.Scenes.Current?.Root;
}
