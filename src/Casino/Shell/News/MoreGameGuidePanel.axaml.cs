using Avalonia;
using Avalonia.Interactivity;

namespace Casino.Shell.News;

/// <summary>Tells a player who stays at the first table where the others are. The top bar stays lit, and the box flies to its button.</summary>
public sealed partial class MoreGameGuidePanel : DialogWindow
{
    const double Flight = .65;

    /// <summary>Starts slowly, so that the eye can follow.</summary>
    static readonly Ease _softStart = p => p * p * (3 - 2 * p);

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
        pose.MoveTo(way.X, way.Y, Flight, _softStart);
        pose.ScaleTo(.3, Flight, _softStart);
        pose.FadeTo(0, Flight, p => p * p * p, then: () => Box.IsVisible = false);
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => Close();
}
