using System.Diagnostics;
using System.Text.Json;

namespace HandPlayer.Windowed;

/// <summary>
/// The real program in a real window, pressed with real pointer events. It needs an X display with a window manager
/// and xdotool.
/// </summary>
public sealed class RealWindow : IDisposable
{
    /// <summary>Seconds after which what has not come is given up; ample, for the machine may be busy.</summary>
    const double Patience = 60;

    /// <summary>Seconds between two looks.</summary>
    const double Glance = .15;

    readonly Process _program;
    readonly string _window;

    /// <summary>Starts the program on a folder of chips and waits for its window.</summary>
    public RealWindow(string home)
    {
        _program = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Casino"))
        {
            Environment = { ["CASINO_HOME"] = home, ["DOTNET_STARTUP_HOOKS"] = typeof(WindowProbe).Assembly.Location },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        _window = FindWindow();
    }

    /// <exception cref="HandFailure">The program has crashed or hangs.</exception>
    public WindowSight Look(string control = "")
    {
        try
        {
            _program.StandardInput.WriteLine(control);
            var answer = _program.StandardOutput.ReadLineAsync();
            if (!answer.Wait(TimeSpan.FromSeconds(Patience))) throw new HandFailure("The program hangs.");
            return JsonSerializer.Deserialize<WindowSight>(answer.Result ?? throw new IOException())!;
        }
        catch (IOException)
        {
            throw new HandFailure("The program has ended by itself.");
        }
    }

    /// <param name="what">For the message when it never is so.</param>
    public void WaitUntil(string what, Func<bool> isSo)
    {
        for (var waited = Stopwatch.StartNew(); !isSo(); Wait(Glance))
            if (waited.Elapsed.TotalSeconds > Patience) throw new HandFailure($"Waited in vain for {what}. On screen: {Look().Texts}");
    }

    /// <summary>Waits until a control can be pressed and has come to rest, and tells where it lies.</summary>
    public WindowPlace Find(string name)
    {
        WindowSight? sight = null;
        WaitUntil(name, () =>
        {
            (var before, sight) = (sight, Look(name));
            return sight.Place is not null && sight.Place == before?.Place;
        });
        return sight!.Place!;
    }

    public void Tap(string name, int times = 1) => Click(Find(name), times);

    /// <summary>Clicks the one button of a notice until the program ends, and tells what it ended with.</summary>
    public int Acknowledge()
    {
        for (var waited = Stopwatch.StartNew(); waited.Elapsed.TotalSeconds < Patience && !_program.WaitForExit(TimeSpan.FromSeconds(1));)
        {
            try
            {
                int[] size = [.. Tool($"getwindowgeometry {_window}").Split(' ')[^1].Split('x').Select(int.Parse)];
                Click(new WindowPlace(size[0] / 2, size[1] - 60));
            }
            catch (HandFailure) { } // the window has gone before its program
        }
        return WaitForEnd();
    }

    /// <summary>Lets real time pass. The program must still be there afterwards.</summary>
    public void Wait(double seconds)
    {
        if (_program.WaitForExit(TimeSpan.FromSeconds(seconds))) throw new HandFailure($"The program ended by itself with {_program.ExitCode}.");
    }

    /// <summary>The pointer comes from elsewhere, so that two taps at one place are no double click.</summary>
    public void Click(WindowPlace point, int times = 1) =>
        Tool($"mousemove --window {_window} {point.X} {point.Y + 20} sleep 0.05 mousemove --window {_window} {point.X} {point.Y} click --repeat {times} --delay 150 1");

    public void Press(string key) => Tool($"windowactivate --sync {_window} key {key}");

    /// <summary>Holds a key down for long enough that it repeats.</summary>
    public void Hold(string key) => Tool($"windowactivate --sync {_window} keydown {key} sleep 2 keyup {key}");

    /// <summary>Closes the window as players do, and tells what the program ended with.</summary>
    public int Close()
    {
        Press("alt+F4");
        return WaitForEnd();
    }

    /// <summary>Asks the program to end as the system does when it shuts down.</summary>
    public int Terminate()
    {
        Process.Start("sh", ["-c", $"kill -TERM {_program.Id}"]).WaitForExit();
        return WaitForEnd();
    }

    public void Dispose()
    {
        _program.Kill();
        _program.WaitForExit(); // until then it holds its chips
        _program.Dispose();
    }

    int WaitForEnd() => _program.WaitForExit(TimeSpan.FromSeconds(Patience)) ? _program.ExitCode : throw new HandFailure("The program should have ended, but goes on.");

    /// <summary>A search fails when another window goes while it looks at it.</summary>
    string FindWindow()
    {
        for (int tries = 1; ; tries++)
        {
            try { return Tool($"search --sync --onlyvisible --pid {_program.Id}").Split('\n')[0]; }
            catch (HandFailure) when (tries < 4) { }
            catch (HandFailure)
            {
                Dispose();
                throw;
            }
        }
    }

    static string Tool(string arguments)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", arguments) { RedirectStandardOutput = true })!;
        var answer = tool.StandardOutput.ReadToEndAsync();
        if (!tool.WaitForExit(TimeSpan.FromSeconds(30)))
        {
            tool.Kill();
            throw new HandFailure($"Nothing came of xdotool {arguments}.");
        }
        return tool.ExitCode == 0 ? answer.Result.Trim() : throw new HandFailure($"xdotool {arguments} failed.");
    }
}
