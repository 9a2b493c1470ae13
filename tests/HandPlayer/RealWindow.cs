using System.Diagnostics;
using System.Globalization;
using Avalonia;

namespace HandPlayer;

/// <summary>
/// The real program in a real window, pressed with real pointer events. It needs an X display with a window manager
/// and xdotool.
/// </summary>
public sealed class RealWindow : IDisposable
{
    readonly Process _program;
    readonly string _window;

    /// <summary>Starts the program on a folder of chips and waits for its window.</summary>
    public RealWindow(string home)
    {
        _program = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Casino")) { Environment = { ["CASINO_HOME"] = home } })!;
        _window = FindWindow();
        Wait(.5); // the window manager may still move it
        string[] size = Tool($"getwindowgeometry --shell {_window}").Split('\n');
        Size Read(string width, string height) => new(ValueOf(width), ValueOf(height));
        double ValueOf(string name) => double.Parse(size.Single(line => line.StartsWith(name + "=", StringComparison.Ordinal))[(name.Length + 1)..], CultureInfo.InvariantCulture);
        Size = Read("WIDTH", "HEIGHT");
    }

    public Size Size { get; }

    /// <summary>Lets real time pass. The program must still be there afterwards.</summary>
    public void Wait(double seconds)
    {
        if (_program.WaitForExit(TimeSpan.FromSeconds(seconds))) throw new HandFailure($"The program ended by itself with {_program.ExitCode}.");
    }

    public void Click(Point point, int times = 1) =>
        Tool(string.Create(CultureInfo.InvariantCulture, $"mousemove --sync --window {_window} {point.X:0} {point.Y:0} click --repeat {times} --delay 150 1"));

    /// <summary>Holds a key down for long enough that it repeats.</summary>
    public void Hold(string key) => Tool($"windowactivate --sync {_window} keydown {key} sleep 2 keyup {key}");

    /// <summary>Closes the window as players do, and tells what the program ended with.</summary>
    public int Close()
    {
        Tool($"windowactivate --sync {_window} key alt+F4");
        return WaitForEnd();
    }

    /// <summary>Asks the program to end as the system does when it shuts down.</summary>
    public int Terminate()
    {
        Process.Start("sh", ["-c", $"kill -TERM {_program.Id}"]).WaitForExit();
        return WaitForEnd();
    }

    public int WaitForEnd() => _program.WaitForExit(TimeSpan.FromSeconds(10)) ? _program.ExitCode : throw new HandFailure("The program should have ended, but goes on.");

    public void Dispose()
    {
        if (!_program.HasExited) _program.Kill();
        _program.Dispose();
    }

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
