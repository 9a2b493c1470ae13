using System.Runtime.InteropServices;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Threading;

namespace Casino;

/// <summary>
/// Ends the program when the system asks for it, and after an error that nobody dealt with. Either way the window
/// closes as if the player had closed it, so that the chips are saved.
/// </summary>
sealed class ProgramEnd
{
    readonly IClassicDesktopStyleApplicationLifetime _desktop;
    readonly PosixSignalRegistration[] _signals;
    bool _hasFailed;

    public ProgramEnd(IClassicDesktopStyleApplicationLifetime desktop)
    {
        _desktop = desktop;
        _signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, OnSignal))];
        Dispatcher.UIThread.UnhandledException += OnError;
        AppDomain.CurrentDomain.UnhandledException += OnErrorElsewhere;
        _desktop.Exit += (_, _) => Array.ForEach(_signals, signal => signal.Dispose());
    }

    void OnSignal(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Dispatcher.UIThread.Post(() => _desktop.Shutdown());
    }

    void OnError(object sender, DispatcherUnhandledExceptionEventArgs e)
    {
        e.Handled = true;
        Log.Write($"Unhandled error: {e.Exception}");
        if (_hasFailed) return;
        _hasFailed = true;
        var notice = new NoticeWindow { Heading = "Something went wrong", Explanation = "The game has to close. Your chips are saved." };
        notice.Closed += (_, _) => _desktop.Shutdown(1);
        _desktop.ShutdownMode = ShutdownMode.OnExplicitShutdown;
        notice.Show();
        _desktop.MainWindow!.Close();
    }

    /// <summary>An error on another thread ends the process as soon as this returns.</summary>
    static void OnErrorElsewhere(object sender, UnhandledExceptionEventArgs e)
    {
        Log.Write($"Unhandled error: {e.ExceptionObject}");
        Dispatcher.UIThread.Invoke(Run.Current.Dispose);
    }
}
