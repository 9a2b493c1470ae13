using System.Data.Common;
using Avalonia;
using Avalonia.Controls;
using Platform.Store;

namespace Casino;

static class Program
{
    [STAThread]
    static int Main(string[] args)
    {
        if (StartOptions.Read(args) is not { } settings)
        {
            Console.Error.WriteLine(StartOptions.Usage);
            return 2;
        }
        try
        {
            using var run = new Run(settings);
            return BuildAvaloniaApp().StartWithClassicDesktopLifetime([]);
        }
        catch (StoreInUseException)
        {
            return Refuse("The game is already open", "Two copies cannot play with the same chips. Close the other window first.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or DbException)
        {
            return Refuse("Your chips cannot be opened", e.Message);
        }
    }

    static int Refuse(string heading, string explanation)
    {
        Console.Error.WriteLine($"{heading}. {explanation}");
        BuildAvaloniaApp().Start((app, _) => app.Run(new NoticeWindow { Heading = heading, Explanation = explanation }), []);
        return 1;
    }

    static AppBuilder BuildAvaloniaApp() => AppBuilder.Configure<App>()
        .UsePlatformDetect()
        .With(new X11PlatformOptions { GlxRendererBlacklist = [], OverlayPopups = true })
        .WithInterFont();
}
