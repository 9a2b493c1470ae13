/*
 * Checks the automatic player against two small scenes built for it. Play loads a scene into a
 * fresh player, shows its window and hands the player to the test. Table has a button that becomes
 * pressable in stages, among texts that are partly out of sight; Fan has overlapping cards and a
 * spot to drop them on. Both scenes write what happened into a text block, which the tests read
 * back from the screen.
 */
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
        // The tap has to wait out both obstacles: the button is enabled at 1 second but stays
        // covered until 3.
        player.Tap("Bet");
        Assert.True(player.Screen.Shows("Pressed at 3"));
        // Pressing brought the cover back for good, so waiting can't help and the second tap must
        // fail.
        Assert.Contains("Bet is covered", Assert.Throws<HandFailure>(() => player.Tap("Bet")).Message);
    });

    [Fact]
    public void SeesOnlyWhatIsOnScreen() => Play(player =>
    {
        // The drawn sign is read by its automation name, with the line break as a space. The
        // button yields its joined caption and then its two texts. The text moved 5000 aside, the
        // one with opacity 0 and the empty log are missing.
        Assert.Equal(["Pays 2 to 1", "Bet 10", "Bet", "10"], player.Screen.Texts);
        Assert.Contains("There is no Fold", Assert.Throws<HandFailure>(() => player.Tap("Fold")).Message);
    });

    [Fact]
    public void ReachesTheCardsOfAFanAndDragsThemToASpot() => Play(() => new Fan(), player =>
    {
        // The middle of card-0 lies under card-1, so the player has to find a free place: 917 is
        // 50 left of the centre at 967.
        player.Tap("card-0");
        Assert.True(player.Screen.Shows("card-0 let go at 917"));
        // The spot takes no hits, yet it serves as the goal of a drag: the card is let go at its
        // centre, 400. A tap on it is refused.
        player.Drag("card-1", "spot");
        Assert.True(player.Screen.Shows("card-1 let go at 400"));
        Assert.Equal("spot takes no clicks.", Assert.Throws<HandFailure>(() => player.Tap("spot")).Message);
    });

    /// <summary>
    /// The button is 100 wide. Centred at 1050 it starts at 1000 and overlaps a card; at 1100 it
    /// starts at 1050 and is clear. The class on-cards permits the overlap.
    /// </summary>
    [Theory]
    [InlineData(1050, "plain", true)]
    [InlineData(1050, "on-cards", false)]
    [InlineData(1100, "plain", false)]
    public void NoticesAButtonOnACard(double x, string kind, bool isFault) => Play(() => new Fan(), player =>
    {
        var button = new Button { Content = "Hit", Width = 100, Classes = { kind } };
        FramePanel.SetCentre(button, new(x, 540));
        ((Fan)player.Run.Scenes.Current!.Content).Front.Children.Add(button);
        // Catches the failure instead of letting it through, so that one body serves the rows with
        // and without a fault.
        var failure = Record.Exception(() => player.Tap("Hit"));
        if (isFault) Assert.StartsWith("Hit lies over card-", failure?.Message);
        else Assert.Null(failure);
    });

    /// <summary>
    /// The dot in the pattern doesn't match a line break, so chip-10 must stand on the same line as
    /// the heading.
    /// </summary>
    [Fact]
    public void AFailingStepTellsWhatCouldBePressed() => Assert.Matches("To be pressed: .*chip-10",
        Assert.Throws<HandFailure>(() => Hand.Play(new HandFile("wrong.hand", "open Velmaro\nwait 3\nexpect chips 1"), null)).Message);

    static void Play(Action<Player> play) => Play(() => new Table(), play);

    /// <summary>
    /// The scene is loaded before the window is shown, and the short wait lets it start while its
    /// timeline is still near zero; the times in Table count from there.
    /// </summary>
    static void Play(Func<SceneControl> make, Action<Player> play) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false });
        player.Run.Scenes.Load("Test", make);
        Headless.Show(player.Window);
        player.Wait(.01);
        play(player);
    });

    /// <summary>Two cards, of which the second covers the middle of the first, and a spot beside them.</summary>
    sealed class Fan : SceneControl
    {
        readonly PieceLayer _cards = new() { IsHitTestVisible = true };
        readonly TextBlock _log = new() { VerticalAlignment = VerticalAlignment.Bottom };

        public Fan()
        {
            var spot = new Border { Width = 100, Height = 100, IsHitTestVisible = false, [AutomationProperties.AutomationIdProperty] = "spot" };
            FramePanel.SetCentre(spot, new(400, 540));
            Front.Children.Add(spot);
            // Later children lie on top, so a button added to Front is above the cards.
            Content = new Panel { Children = { _log, _cards, Front } };
        }

        public FramePanel Front { get; } = new();

        protected override void OnStart()
        {
            foreach (int i in (int[])[0, 1])
            {
                var card = new Card { IsHitTestVisible = true, [AutomationProperties.AutomationIdProperty] = $"card-{i}" };
                // Measured from the scene, not from the card, so the log tells where on the table
                // the pointer was released.
                card.PointerReleased += (_, e) => _log.Text = $"card-{i} let go at {e.GetPosition(this).X:0}";
                _cards.Children.Add(card);
                card.Pose.Place(967 + 15 * i, 540);
            }
        }
    }

    /// <summary>A button that is enabled after 1 second, uncovered after 3 and covered again by being pressed.</summary>
    sealed class Table : SceneControl
    {
        /// <summary>
        /// A transparent brush still takes the pointer, whereas a border without a background would
        /// let it through. The button therefore stays visible but can't be pressed.
        /// </summary>
        readonly Border _cover = new() { Background = Brushes.Transparent };
        readonly TextBlock _log = new() { VerticalAlignment = VerticalAlignment.Bottom };
        readonly Button _bet = new() { IsEnabled = false, Content = new StackPanel { Children = { new TextBlock { Text = "Bet" }, new TextBlock { Text = "10" } } } };

        public Table()
        {
            var drawn = new Border { Width = 10, Height = 10 };
            AutomationProperties.SetName(drawn, "Pays 2\nto 1");
            var outside = new TextBlock { Text = "Outside", RenderTransform = new TranslateTransform(5000, 0) };
            // The cover comes last to lie over the button, and it is visible from the start.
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
