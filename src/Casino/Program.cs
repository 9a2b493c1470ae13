/*
 * Reads the options, builds the run and keeps it alive for as long as the desktop lifetime lasts.
 * Help ends with code 0 and unreadable options with 2, both before any run exists. A run that
 * cannot be built leads to a notice window and code 1, as does a missing display.
 */
using System.Data.Common;
using System.Runtime;
using Avalonia;
using Avalonia.Controls;
using Platform.Store;

namespace Casino;

static class Program
{
    [STAThread]
    static int Main(string[] args)
    {
        // Matches a single argument only; help beside other arguments goes to the option reader.
        if (args is ["--help" or "-h"])
        {
            Console.WriteLine(StartOptions.Usage);
            return 0;
        }
        RunSettings settings;
        try { settings = StartOptions.Read(args); }
        catch (FormatException e)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
        return Play(settings);
    }

    static int Play(RunSettings settings)
    {
        // Comes before the run is built, so that the background work overlaps with it.
        PrepareOnOtherCores(settings);
        Run run;
        try { run = new Run(settings); }
        catch (StoreInUseException)
        {
            return Refuse("The game is already open", "Two copies cannot play with the same chips. Close the other window first.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or DbException)
        {
            return Refuse("Your chips cannot be kept",
                $"The game cannot write to the folder {settings.Home}. Allow writing there and see that the disk has room, or name another folder in CASINO_HOME.");
        }
        // Disposes the run on each way out, also when the window could not open; a second Dispose
        // after the window's own does nothing.
        using (run)
        {
            try { return BuildAvaloniaApp().StartWithClassicDesktopLifetime([]); }
            catch (Exception e) when (IsDisplayMissing(e))
            {
                Console.Error.WriteLine("There is no display to open a window on. Start the game from a desktop, or check DISPLAY.");
                return 1;
            }
        }
    }

    /// <summary>While the window opens: the tables are found, and what the last start had to compile is compiled.</summary>
    static void PrepareOnOtherCores(RunSettings settings)
    {
        ProfileOptimization.SetProfileRoot(settings.Home!);
        // The profile's name is relative to the root, which must be set first.
        ProfileOptimization.StartProfile("start.profile");
        _ = Task.Run(() => Games.TableList.All);
    }

    static int Refuse(string heading, string explanation)
    {
        Console.Error.WriteLine($"{heading}. {explanation}");
        // Avalonia can be set up only once in a process; this is possible because a refusal
        // returns before the normal start.
        try { BuildAvaloniaApp().Start((app, _) => app.Run(new NoticeWindow { Heading = heading, Explanation = explanation }), []); }
        catch (Exception e) when (IsDisplayMissing(e)) { } // the line above has said it
        return 1;
    }

    /// <summary>The toolkit has no exception of its own for this.</summary>
    static bool IsDisplayMissing(Exception e) => e.Message.Contains("XOpenDisplay", StringComparison.Ordinal);

    static AppBuilder BuildAvaloniaApp() => AppBuilder.Configure<App>()
        .UsePlatformDetect()
        .With(new X11PlatformOptions { GlxRendererBlacklist = [], OverlayPopups = true })
        .WithInterFont();
}
