using System.Diagnostics;
using System.Globalization;
using Casino;

namespace HandPlayer.Measure;

/// <summary>
/// The program as it is handed out, in a real window: how soon, how smooth, how quiet, how large. Without a display
/// it runs under Xvfb.
/// </summary>
public static class ProgramMeasure
{
    /// <summary>What a <see cref="Visitor"/> is sent in to measure.</summary>
    public const string Frames = "frames", House = "house";

    const int Starts = 5;

    public static void Run()
    {
        using var published = new Folder();
        string program = Publish(published.Path);
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null && OperatingSystem.IsLinux() ? StartScreen() : null;
        try
        {
            double[] starts = [.. Enumerable.Range(0, Starts).Select(_ => MeasureStart(program)).Order()];
            Console.WriteLine(Line($"first table on screen after: {starts[Starts / 2]:0.00} s (of {Starts} starts; best {starts[0]:0.00} s)"));
            MeasureInside(program, Frames);
            MeasureInside(program, House);
        }
        finally { screen?.Kill(); }
    }

    static double MeasureStart(string file)
    {
        using var home = new Folder();
        var watch = Stopwatch.StartNew();
        using var program = Start(file, home.Path, part: null);
        double seconds = watch.Elapsed.TotalSeconds;
        program.Kill();
        program.WaitForExit();
        return seconds;
    }

    static void MeasureInside(string file, string part)
    {
        using var home = new Folder();
        using (new Run(new RunSettings { Home = home.Path, HasSound = false })) // no news over the tables
            MyPlayerDataSaver.SetInt(PlayerPrefKey.AppVersionCode, GameSetting.currentAppVersionCode);
        using var program = Start(file, home.Path, part);
        program.StandardInput.WriteLine();
        while (program.StandardOutput.ReadLine() is { } line) Console.WriteLine(line);
        program.WaitForExit();
        if (program.ExitCode != 0) throw new HandFailure($"The program ended with {program.ExitCode}.");
    }

    static string Publish(string folder)
    {
        string project = Path.Combine(HandFile.FindRoot(), "src", "Casino");
        using var publish = Process.Start(new ProcessStartInfo("dotnet", ["publish", project, "-c", "Release", "-v", "q", "-o", folder]))!;
        publish.WaitForExit();
        return publish.ExitCode == 0 ? Path.Combine(folder, "Casino") : throw new HandFailure("The program could not be published.");
    }

    /// <summary>Returns when the first table is on screen. Without a part to measure, no visitor comes along.</summary>
    static Process Start(string file, string home, string? part)
    {
        var program = Process.Start(new ProcessStartInfo(file)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            Environment =
            {
                ["CASINO_HOME"] = home,
                [Measurement.Variable] = part ?? "start",
                ["DOTNET_STARTUP_HOOKS"] = part is null ? null : typeof(Visitor).Assembly.Location,
            },
        })!;
        while (program.StandardOutput.ReadLine() is { } line)
            if (line == Measurement.TableLine) return program;
        throw new HandFailure("The program ended before its first table.");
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
