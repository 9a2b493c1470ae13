using Avalonia;
using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Styling;
using Avalonia.Threading;
using Casino;

namespace HandPlayer;

/// <summary>
/// The toolkit without a screen, drawing with the real renderer. It starts on first use, once per process, on a
/// thread of its own; whatever touches a control runs there.
/// </summary>
public static class Headless
{
    static readonly Lazy<HeadlessUnitTestSession> _session =
        new(() => HeadlessUnitTestSession.StartNew(typeof(Headless), AvaloniaTestIsolationLevel.PerAssembly));

    /// <summary>Called by the session.</summary>
    public static AppBuilder BuildAvaloniaApp() => AppBuilder.Configure<App>()
        .UseSkia()
        .UseHarfBuzz()
        .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false, OverlayPopups = true })
        .WithInterFont()
        .AfterSetup(builder =>
        {
            builder.Instance!.Styles.Add(Still());
            ((App)builder.Instance).Pictures.KeepsAll = true;
        });

    /// <summary>Controls change their state at once, so that a picture does not depend on when it is taken.</summary>
    static Style Still() => new(x => x.Is<Control>().Not(y => y.Class("moving")))
    {
        Setters = { new Setter(Animatable.TransitionsProperty, null) },
    };

    /// <summary>Runs code on the toolkit's thread and waits for it; an exception comes back to the caller.</summary>
    public static void Run(Action action) => Run(() =>
    {
        action();
        return true;
    });

    public static T Run<T>(Func<T> action) =>
        _session.IsValueCreated && Dispatcher.UIThread.CheckAccess()
            ? action()
            : _session.Value.Dispatch(action, CancellationToken.None).GetAwaiter().GetResult();

    /// <summary>Shows a window, or a control in a window of its own, at the size of the program's frame.</summary>
    public static Window Show(Control content, double width = 1920, double height = 1080)
    {
        var window = content as Window ?? new Window { Content = content };
        TextOptions.SetTextOptions(window, new TextOptions { TextRenderingMode = TextRenderingMode.Antialias, TextHintingMode = TextHintingMode.None });
        window.Width = width;
        window.Height = height;
        window.Show();
        Render(window);
        return window;
    }

    /// <summary>Does all that is due and draws a frame. Call it before every press: a click is answered from the last drawn frame.</summary>
    public static void Render(TopLevel window) => window.CaptureRenderedFrame()?.Dispose();

    /// <summary>Saves what the window shows as PNG.</summary>
    public static void Save(TopLevel window, string file)
    {
        using var frame = window.CaptureRenderedFrame() ?? throw new InvalidOperationException("The window has drawn nothing.");
        frame.Save(file, PngBitmapEncoderOptions.Default);
    }
}
