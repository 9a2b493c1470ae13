using System.Diagnostics;
using System.Globalization;

namespace HandPlayer.Measure;

/// <summary>The real program in a real window: how soon, how smooth, how quiet, how large. Without a display it runs under Xvfb.</summary>
public static class ProgramMeasure
{
    const int Starts = 5;
    const double RestSeconds = 5;

    public static void Run()
    {
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null && OperatingSystem.IsLinux() ? StartScreen() : null;
        try
        {
            double[] starts = [.. Enumerable.Range(0, Starts).Select(_ => MeasureStart()).Order()];
            Console.WriteLine(Line($"first table on screen after: {starts[Starts / 2]:0.00} s (of {Starts} starts; best {starts[0]:0.00} s)"));
            MeasureTable();
        }
        finally { screen?.Kill(); }
    }

    static double MeasureStart()
    {
        using var home = new Home();
        var watch = Stopwatch.StartNew();
        using var program = Start(home);
        WaitFor(program, "table");
        double seconds = watch.Elapsed.TotalSeconds;
        program.Kill();
        program.WaitForExit();
        return seconds;
    }

    static void MeasureTable()
    {
        using var home = new Home();
        using var program = Start(home);
        string[] frames = WaitFor(program, "frames").Split(' ');
        Console.WriteLine($"24 cards moving: {frames[1]} frames a second; of 100 frames 95 within {frames[2]} ms");
        program.WaitForExit(TimeSpan.FromSeconds(2)); // what was begun comes to rest
        program.Refresh();
        var before = program.TotalProcessorTime;
        program.WaitForExit(TimeSpan.FromSeconds(RestSeconds));
        program.Refresh();
        Console.WriteLine(Line($"at rest: {(program.TotalProcessorTime - before).TotalSeconds / RestSeconds:0.0 %} of a core"));
        Console.WriteLine(Line($"memory: {program.WorkingSet64 / 1e6:0} MB"));
        program.Kill();
        program.WaitForExit();
    }

    static Process Start(Home home) => Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Casino"))
    {
        RedirectStandardOutput = true,
        Environment = { ["CASINO_HOME"] = home.Path, ["CASINO_MEASURE"] = "1" },
    })!;

    static string WaitFor(Process program, string word)
    {
        while (program.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith(word, StringComparison.Ordinal)) return line;
        throw new HandFailure($"The program ended before it told \"{word}\".");
    }

    static Process StartScreen()
    {
        var screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        Environment.SetEnvironmentVariable("DISPLAY", $":{screen.StandardOutput.ReadLine()}");
        return screen;
    }

    static string Line(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    /// <summary>A new player's folder.</summary>
    sealed class Home : IDisposable
    {
        public string Path { get; } = Directory.CreateTempSubdirectory("casino-measure-").FullName;

        public void Dispose() => Directory.Delete(Path, recursive: true);
    }
}
