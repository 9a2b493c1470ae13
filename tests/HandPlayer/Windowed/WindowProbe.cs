using System.Text.Json;
using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Threading;

namespace HandPlayer.Windowed;

/// <summary>
/// The eyes of a <see cref="RealWindow"/>, inside the program's process; it only looks. To each line of input, the name
/// of a control or nothing, it answers with a <see cref="WindowSight"/> as a line of JSON.
/// </summary>
static class WindowProbe
{
    public static void Start() => new Thread(Answer) { IsBackground = true }.Start();

    static void Answer()
    {
        while (Console.ReadLine() is { } name) Console.WriteLine(JsonSerializer.Serialize(Dispatcher.UIThread.Invoke(() => Look(name), DispatcherPriority.Input)));
        Environment.Exit(1); // whoever started the program is gone
    }

    static WindowSight Look(string name)
    {
        var window = ((IClassicDesktopStyleApplicationLifetime)Application.Current!.ApplicationLifetime!).MainWindow!;
        if (!window.IsVisible) Environment.Exit(1); // after an error only its notice is left
        var screen = new Screen(window);
        Point? point = screen.Find(name).FirstOrDefault(screen.IsReachable) is { } control ? screen.PointOn(control) * window.RenderScaling : null;
        var table = BaseGameScene.Instance;
        return new WindowSight(
            MySceneManager.GetCurrentSceneName(),
            point is { } at ? new WindowPlace((int)at.X, (int)at.Y) : null,
            table is null ? 0 : table.SessionRoundCount - (table.IsGamePlaying ? 1 : 0),
            table is null ? 0 : UserController.GetInstance().BankRoll,
            table?.Money.Fault,
            string.Join(" | ", screen.Texts.Distinct()));
    }
}
