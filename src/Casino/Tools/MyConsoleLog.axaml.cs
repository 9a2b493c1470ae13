using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using TextElement = Avalonia.Controls.Documents.TextElement;

namespace Casino.Tools;

/// <summary>Shows the log on screen, over whichever scene is open. Clicks go through its rows unless they are told to catch them.</summary>
public sealed partial class MyConsoleLog : UserControl
{
    /// <summary>Older rows give way; the log file has them still.</summary>
    const int MostRows = 500;

    public MyConsoleLog() => InitializeComponent();

    /// <summary>From now on the viewer listens to the log and moves into every scene.</summary>
    public static void Install() => Run.Current.Get<MyConsoleLog>(viewer =>
    {
        var run = Run.Current;
        run.LogListener = message => run.Answers.Post(() => viewer.HandleLog(message));
        run.Scenes.Changed += () => viewer.MoveInto(run.Scenes.Current!);
    });

    void MoveInto(Scene scene)
    {
        (Parent as Panel)?.Children.Remove(this);
        scene.Popups.Children.Add(this);
        ToolsButton.IsVisible = scene.Content is not TestScene;
        ShowView(scene.Content is TestScene); // at a table it would lie over the game
    }

    void HandleLog(LogMessage message)
    {
        if (message.Type == LogType.Warning) return;
        var row = new TextBlock
        {
            Text = message.Message,
            Padding = new Thickness(0, 4, 12, 4),
            TextWrapping = TextWrapping.Wrap,
            Background = Brushes.Transparent,
            Foreground = Palette.Get(message.Type == LogType.Error ? "WrongText" : "Ivory90"),
        };
        row.Tapped += (_, _) => (DetailText.Text, Detail.IsVisible) = ($"{message.Message}\n{message.StackTrace}", true);
        if (Rows.Children.Count == MostRows) Rows.Children.RemoveAt(0);
        Rows.Children.Add(row);
        List.ScrollToEnd();
    }

    void ShowView(bool isShown) => (View.IsVisible, ShowButton.Content) = (isShown, isShown ? "Hide log" : "Show log");

    void OnClickClearLog(object? sender, RoutedEventArgs e) => Rows.Children.Clear();

    void OnToggleShow(object? sender, RoutedEventArgs e) => ShowView(!View.IsVisible);

    void ShowFullView(object? sender, RoutedEventArgs e)
    {
        BackgroundImage.IsVisible = !BackgroundImage.IsVisible;
        FullViewButton.Classes.Set("selected", BackgroundImage.IsVisible);
    }

    void OnTextSizeChange(object? sender, TextChangedEventArgs e)
    {
        if (int.TryParse(TextSizeField.Text, out int size) && size > 0) TextElement.SetFontSize(Rows, size);
    }

    void ToggleRayCast(object? sender, RoutedEventArgs e)
    {
        List.IsHitTestVisible = !List.IsHitTestVisible;
        RayCastButton.Content = List.IsHitTestVisible ? "Ray cast enabled" : "no ray cast";
    }

    void OnCloseDetail(object? sender, RoutedEventArgs e) => Detail.IsVisible = false;

    void OnClickTools(object? sender, RoutedEventArgs e) => TestScene.Open();
}
