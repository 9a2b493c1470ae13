/*
 * Publishes the program in Release, starts it as a process of its own and prints what it measures.
 * Start-up is timed from outside, up to the output line that reports the first table. The figures
 * for frames and tables come from a Visitor that a startup hook carries into the process: it waits
 * for a line of input, and what it prints is passed on. The program keeps its data in a temporary
 * home, deleted after the process has ended.
 */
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

    /// <summary>
    /// Odd, so that there is a middle one: in five sorted times, 5 / 2 = 2 picks the third.
    /// </summary>
    const int Starts = 5;

    public static void Run()
    {
        using var published = new Folder();
        string program = Publish(published.Path);
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null && OperatingSystem.IsLinux() ? StartScreen() : null;
        try
        {
            MeasureStarts(program);
            MeasureInside(program, Frames);
            MeasureInside(program, House);
        }
        finally { screen?.Kill(); }
    }

    /// <summary>A second start is quicker, for the first one has noted what to compile.</summary>
    static void MeasureStarts(string file)
    {
        var starts = Enumerable.Range(0, Starts).Select(_ =>
        {
            // Fresh for each pair, so that the first start finds an empty home and the second one
            // finds what the first has left.
            using var home = new Folder();
            return (First: MeasureStart(file, home.Path), Second: MeasureStart(file, home.Path));
        }).ToArray();
        Tell("a new player's first table", [.. starts.Select(pair => pair.First).Order()]);
        Tell("the first table at the next start", [.. starts.Select(pair => pair.Second).Order()]);

        static void Tell(string what, double[] seconds) =>
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what}: on screen after {seconds[Starts / 2]:0.00} s (median of {Starts}; best {seconds[0]:0.00} s)"));
    }

    static double MeasureStart(string file, string home)
    {
        var watch = Stopwatch.StartNew();
        using var program = Start(file, home, part: null);
        // Read before the wait, so that closing the program is not counted. The wait keeps the
        // next start, and the deletion of the home, from meeting a program that still runs.
        double seconds = watch.Elapsed.TotalSeconds;
        program.WaitForExit();
        return seconds;
    }

    static void MeasureInside(string file, string part)
    {
        using var home = new Folder();
        using (new Run(new RunSettings { Home = home.Path, HasSound = false })) // no news over the tables
            MyPlayerDataSaver.SetInt(PlayerPrefKey.AppVersionCode, GameSetting.currentAppVersionCode);
        using var program = Start(file, home.Path, part);
        // Releases the visitor, whose thread blocks in ReadLine until then.
        program.StandardInput.WriteLine();
        while (program.StandardOutput.ReadLine() is { } line) Console.WriteLine(line);
        program.WaitForExit();
        // The visitor exits with 0 when it is done; an unhandled exception on its thread ends the
        // process with another code.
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
                [Measurement.Variable] = part ?? Measurement.StartOnly,
                ["DOTNET_STARTUP_HOOKS"] = part is null ? null : typeof(Visitor).Assembly.Location,
            },
        })!;
        // Drops whatever is printed before the table line. Null means that the output has closed,
        // so no table will come.
        while (program.StandardOutput.ReadLine() is { } line)
            if (line == Measurement.TableLine) return program;
        throw new HandFailure("The program ended before its first table.");
    }

    static Process StartScreen()
    {
        var screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp") { RedirectStandardOutput = true, RedirectStandardError = true })!;
        // Xvfb chooses a free display and writes its number when it is ready, so this read also
        // waits for it; 99 becomes ":99". Set on this process, because the programs started later
        // inherit it.
        Environment.SetEnvironmentVariable("DISPLAY", $":{screen.StandardOutput.ReadLine()}");
        return screen;
    }

    sealed class Folder : IDisposable
    {
        public string Path { get; } = Directory.CreateTempSubdirectory("casino-measure-").FullName;

        public void Dispose() => Directory.Delete(Path, recursive: true);
    }
}
