using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace HandPlayer.Measure;

/// <summary>
/// The program as it is handed out, in a real window: how soon, how smooth, how quiet, how large. Without a display
/// it runs under Xvfb.
/// </summary>
public static class ProgramMeasure
{
    const int Starts = 5;
    const double SampleSeconds = 5;

    public static void Run()
    {
        using var published = new Folder();
        string program = Publish(published.Path);
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null && OperatingSystem.IsLinux() ? StartScreen() : null;
        try
        {
            double[] starts = [.. Enumerable.Range(0, Starts).Select(_ => MeasureStart(program)).Order()];
            Console.WriteLine(Line($"first table on screen after: {starts[Starts / 2]:0.00} s (of {Starts} starts; best {starts[0]:0.00} s)"));
            MeasureTable(program);
        }
        finally { screen?.Kill(); }
    }

    static double MeasureStart(string file)
    {
        using var home = new Folder();
        var watch = Stopwatch.StartNew();
        using var program = Start(file, home.Path);
        WaitFor(program, "table");
        double seconds = watch.Elapsed.TotalSeconds;
        program.Kill();
        program.WaitForExit();
        return seconds;
    }

    static void MeasureTable(string file)
    {
        using var home = new Folder();
        using var program = Start(file, home.Path);
        string[] frames = WaitFor(program, "frames").Split(' ');
        Console.WriteLine($"24 cards moving: {frames[1]} frames a second; of 100 frames 95 within {frames[2]} ms");
        program.WaitForExit(TimeSpan.FromSeconds(2)); // the cards come to rest
        Console.WriteLine(Line($"waiting for a bet, the marker running: {ShareOfCore(program):0.0 %} of a core"));
        program.WaitForExit(TimeSpan.FromSeconds(BaseTrailController.RestAfter - SampleSeconds));
        Console.WriteLine(Line($"left alone, the marker at rest: {ShareOfCore(program):0.0 %} of a core"));
        Console.WriteLine(Line($"memory: {program.WorkingSet64 / 1e6:0} MB"));
        program.Kill();
        program.WaitForExit();
    }

    static double ShareOfCore(Process program)
    {
        program.Refresh();
        var before = program.TotalProcessorTime;
        program.WaitForExit(TimeSpan.FromSeconds(SampleSeconds));
        program.Refresh();
        return (program.TotalProcessorTime - before).TotalSeconds / SampleSeconds;
    }

    static string Publish(string folder)
    {
        string project = Path.Combine(HandFile.FindRoot(), "src", "Casino");
        using var publish = Process.Start(new ProcessStartInfo("dotnet", ["publish", project, "-c", "Release", "-r", RuntimeInformation.RuntimeIdentifier, "--self-contained", "false", "-v", "q", "-o", folder]))!;
        publish.WaitForExit();
        return publish.ExitCode == 0 ? Path.Combine(folder, "Casino") : throw new HandFailure("The program could not be published.");
    }

    static Process Start(string file, string home) => Process.Start(new ProcessStartInfo(file)
    {
        RedirectStandardOutput = true,
        Environment = { ["CASINO_HOME"] = home, ["CASINO_MEASURE"] = "1" },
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

    sealed class Folder : IDisposable
    {
        public string Path { get; } = Directory.CreateTempSubdirectory("casino-measure-").FullName;

        public void Dispose() => Directory.Delete(Path, recursive: true);
    }
}
