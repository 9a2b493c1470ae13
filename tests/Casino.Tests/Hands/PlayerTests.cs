using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using HandPlayer;

namespace Casino.Tests.Hands;

/// <summary>The player presses only what somebody at the screen could press, and then as soon as it can be.</summary>
public class PlayerTests
{
    [Fact]
    public void WaitsUntilAButtonCanBePressed() => Play(player =>
    {
        player.Tap("Bet");
        Assert.True(player.Screen.Shows("Pressed at 3"));
        Assert.Contains("Bet is covered", Assert.Throws<HandFailure>(() => player.Tap("Bet")).Message);
    });

    [Fact]
    public void SeesOnlyWhatIsOnScreen() => Play(player =>
    {
        Assert.Equal(["Pays 2 to 1", "Bet 10", "Bet", "10"], player.Screen.Texts);
        Assert.Contains("There is no Fold", Assert.Throws<HandFailure>(() => player.Tap("Fold")).Message);
    });

    static void Play(Action<Player> play) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false });
        player.Run.Scenes.Load("Test", () => new Table());
        Headless.Show(player.Window);
        player.Wait(.01);
        play(player);
    });

    /// <summary>A button that is enabled after 1 second, uncovered after 3 and covered again by being pressed.</summary>
    sealed class Table : SceneControl
    {
        readonly Border _cover = new() { Background = Brushes.Transparent };
        readonly TextBlock _log = new() { VerticalAlignment = VerticalAlignment.Bottom };
        readonly Button _bet = new() { IsEnabled = false, Content = new StackPanel { Children = { new TextBlock { Text = "Bet" }, new TextBlock { Text = "10" } } } };

        public Table()
        {
            var drawn = new Border { Width = 10, Height = 10 };
            AutomationProperties.SetName(drawn, "Pays 2\nto 1");
            var outside = new TextBlock { Text = "Outside", RenderTransform = new TranslateTransform(5000, 0) };
            Content = new Panel { Children = { drawn, _bet, outside, new TextBlock { Text = "Faded", Opacity = 0 }, _log, _cover } };
            _bet.Click += (_, _) =>
            {
                _log.Text = $"Pressed at {Timeline.Now:0}";
                _cover.IsVisible = true;
            };
        }

        protected override void OnStart()
        {
            Timeline.After(1, () => _bet.IsEnabled = true);
            Timeline.After(3, () => _cover.IsVisible = false);
        }
    }
}
