/*
 * Builds the main window once the framework is ready, and couples the current run's clock and
 * answers to it through a driver that ends when the window closes.
 */
using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Markup.Xaml;

namespace Casino;

public sealed partial class App : Application
{
    /// <summary>Painted once, kept for every window of the process.</summary>
    public Pictures Pictures { get; } = new();

    public override void Initialize() => AvaloniaXamlLoader.Load(this);

    public override void OnFrameworkInitializationCompleted()
    {
        // Under any other lifetime no window is made and the run stays unopened.
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            var window = new MainWindow();
            var driver = new ClockDriver(Run.Current.Clock, Run.Current.Answers, window);
            window.Closed += (_, _) => driver.End();
            _ = new ProgramEnd(desktop);
            Measurement.StartIfWanted(window);
            desktop.MainWindow = window;
            // Comes last, so the driver and main window already exist when the run opens.
            Run.Current.Open();
        }
        base.OnFrameworkInitializationCompleted();
    }
}
