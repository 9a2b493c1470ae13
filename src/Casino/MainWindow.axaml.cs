/*
 * Ties a window to the current run: each scene change swaps the framed content, and closing
 * disposes the run, which must therefore exist before the window is built.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Casino;

/// <summary>Shows the scene of a run. Closing it ends the run.</summary>
public sealed partial class MainWindow : Window
{
    readonly Run _run = Run.Current;

    public MainWindow()
    {
        InitializeComponent();
        _ = new InputGuard(this); // first of all handlers
        PageTurning.Listen(this);
        Title = Utility.IsAllInOneApp() ? "Casino" : Utility.GetGameNameFromGameType(_run.Settings.SingleGame!.Value);
        // Clicks that another handler has already marked as handled still get their sound.
        AddHandler(Button.ClickEvent, ButtonHelper.OnClickPlaySound, handledEventsToo: true);
        _run.Scenes.Changed += ShowScene;
        Closed += (_, _) => _run.Dispose();
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        // Without a scene, Escape stays unhandled.
        if (!e.Handled && e.Key == Key.Escape) e.Handled = _run.Scenes.Current?.GoBack() ?? false;
    }

    void ShowScene() => Frame.Child = _run.Scenes.Current?.Root;
}
