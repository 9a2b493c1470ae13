using System.Diagnostics;
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Input;
using Avalonia.Threading;
using Casino;

namespace HandPlayer.Measure;

/// <summary>Opens tables and presses their buttons from a thread of its own, inside the process that is measured.</summary>
sealed class Visitor
{
    const double Patience = 60, Glance = .1;

    /// <summary>Taps this many milliseconds apart are no double click.</summary>
    const ulong BetweenTaps = 1000;

    readonly Pointer _pointer = new(Pointer.GetNextFreeId(), PointerType.Mouse, isPrimary: true);
    ulong _tapTime;

    public Window Window { get; } = Do(() => ((IClassicDesktopStyleApplicationLifetime)Application.Current!.ApplicationLifetime!).MainWindow!);

    /// <summary>A line of input tells it that the first table is there.</summary>
    public static bool StartIfWanted()
    {
        if (Environment.GetEnvironmentVariable(Measurement.Variable) is not { } part) return false;
        new Thread(() =>
        {
            Console.ReadLine();
            CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
            if (part == ProgramMeasure.House) new HouseMeasure(new Visitor()).Run();
            else new FrameMeasure(new Visitor()).Run();
            Environment.Exit(0);
        }) { IsBackground = true }.Start();
        return true;
    }

    public static T Do<T>(Func<T> work) => Dispatcher.UIThread.Invoke(work, DispatcherPriority.Input);

    public static void Do(Action work) => Dispatcher.UIThread.Invoke(work, DispatcherPriority.Input);

    public static void Wait(double seconds) => Thread.CurrentThread.Join(TimeSpan.FromSeconds(seconds));

    /// <summary>The program's clock leaps ahead.</summary>
    public static void Skip(double seconds) => Do(() => Run.Current.Clock.Advance(seconds));

    /// <returns>The seconds until the table was on screen.</returns>
    public double Open(string scene)
    {
        var drawn = new TaskCompletionSource<double>();
        var watch = Stopwatch.StartNew();
        void OnChanged()
        {
            Run.Current.Scenes.Changed -= OnChanged;
            Measurement.WhenDrawn(Window, () => drawn.SetResult(watch.Elapsed.TotalSeconds));
        }
        Do(() =>
        {
            Run.Current.Scenes.Changed += OnChanged;
            MySceneManager.Load(scene, false);
        });
        return drawn.Task.Result;
    }

    /// <summary>Waits for each control until it can be pressed, then presses it.</summary>
    public void Tap(params IEnumerable<string> names)
    {
        foreach (string name in names) WaitUntil(name, () => TryTap(name));
    }

    /// <summary>Presses the first of these controls that can be pressed now.</summary>
    public bool TryTap(params string[] names) => Do(() =>
    {
        var screen = new Screen(Window);
        if (names.SelectMany(screen.Find).FirstOrDefault(screen.IsReachable) is not { } control) return false;
        var point = screen.PointOn(control);
        var hit = (Control)Window.InputHitTest(point)!;
        _tapTime += BetweenTaps;
        _pointer.Capture(hit);
        hit.RaiseEvent(new PointerPressedEventArgs(hit, _pointer, Window, point, _tapTime, new(RawInputModifiers.LeftMouseButton, PointerUpdateKind.LeftButtonPressed), KeyModifiers.None));
        hit.RaiseEvent(new PointerReleasedEventArgs(hit, _pointer, Window, point, _tapTime, new(RawInputModifiers.None, PointerUpdateKind.LeftButtonReleased), KeyModifiers.None, MouseButton.Left));
        _pointer.Capture(null);
        return true;
    });

    /// <param name="what">For the message when it never is so.</param>
    public void WaitUntil(string what, Func<bool> isSo)
    {
        for (var waited = Stopwatch.StartNew(); !Do(isSo); Wait(Glance))
            if (waited.Elapsed.TotalSeconds > Patience)
                throw new HandFailure($"Waited in vain for {what}. On screen: {Do(() => string.Join(" | ", new Screen(Window).Texts))}");
    }
}
