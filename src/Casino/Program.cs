using Avalonia;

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
        using var run = new Run(settings);
        return BuildAvaloniaApp().StartWithClassicDesktopLifetime([]);
    }

    static AppBuilder BuildAvaloniaApp() => AppBuilder.Configure<App>()
        .UsePlatformDetect()
        .With(new X11PlatformOptions { GlxRendererBlacklist = [], OverlayPopups = true })
        .WithInterFont();
}
