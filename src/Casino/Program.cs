using Avalonia;

namespace Casino;

static class Program
{
    [STAThread]
    static int Main(string[] args) => BuildAvaloniaApp().StartWithClassicDesktopLifetime(args);

    public static AppBuilder BuildAvaloniaApp() => AppBuilder.Configure<App>()
        .UsePlatformDetect()
        .With(new X11PlatformOptions { GlxRendererBlacklist = [], OverlayPopups = true })
        .WithInterFont();
}
