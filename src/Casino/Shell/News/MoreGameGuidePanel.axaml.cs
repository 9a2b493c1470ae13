using Avalonia;
using Avalonia.Interactivity;

namespace Casino.Shell.News;

/// <summary>Tells a player who stays at the first table where the others are. The top bar stays lit, and the box flies to its button.</summary>
public sealed partial class MoreGameGuidePanel : DialogWindow
{
    const double Flight = .65;

    public MoreGameGuidePanel()
    {
        InitializeComponent();
        Margin = new Thickness(0, TableWindow.TopBarHeight, 0, 0);
    }

    static ChangeGameButton GamesButton => Run.Current.Scenes.Current!.Find<ChangeGameButton>()!;

    public void Show()
    {
        Open();
        GamesButton.Pulse();
    }

    protected override void OnClosed()
    {
        var way = GamesButton.TranslatePoint(new Rect(GamesButton.Bounds.Size).Center, this)!.Value - Box.Bounds.Center;
        var pose = PanelPose.Of(Box).Pose;
        pose.MoveTo(way.X, way.Y, Flight);
        pose.ScaleTo(.3, Flight);
        pose.FadeTo(0, Flight, p => p * p * p, then: () => Box.IsVisible = false);
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => Close();
}
