using Avalonia;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Platform;
using Casino.Games.HoldemDealer.Velmaro;
using HandPlayer;

namespace Casino.Tests.Cards;

public sealed class CardViewTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public void Dispose() => Headless.Run(_run.Dispose);

    [Theory]
    [InlineData(1, .25)]
    [InlineData(1.6, .4)]
    public void ACardShowsItsOtherSideHalfWayThroughItsTurning(double speed, double half) => Headless.Run(() =>
    {
        var card = new Card { ID = 48, Speed = speed };
        card.AnimFlipCard();
        _run.Clock.Advance(half - .001);
        Assert.True(card.IsCardBack());
        _run.Clock.Advance(.002);
        Assert.False(card.IsCardBack());
        Assert.InRange(card.Pose.Flip, 0, .01);
        _run.Clock.Advance(half);
        Assert.Equal((1, 1), (card.Pose.Flip, card.Pose.Scale));

        bool isFolded = false;
        card.FoldCard(() => isFolded = true);
        _run.Clock.Advance(half - .001);
        Assert.False(card.IsCardBack());
        _run.Clock.Advance(half);
        Assert.Equal((true, false), (card.IsCardBack(), isFolded));
        _run.Clock.Advance(.002);
        Assert.True(isFolded);
    });

    /// <summary>At every speed cards leave the felt before they are hidden, and serve the next hand.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(.4)]
    [InlineData(1.6)]
    public void AHandIsDealtAndSweptAway(double speed) => Headless.Run(() =>
    {
        var felt = new PieceLayer();
        felt.Measure(new Size(1920, 1080));
        felt.Arrange(new Rect(0, 0, 1920, 1080));
        var controller = new CardViewController { Layer = felt };
        _run.Scenes.Load(nameof(SceneName.Velmaro), () => controller);
        _run.Clock.Advance(0);
        controller.SetSpeed(speed);
        for (int hand = 0; hand < 2; hand++)
        {
            controller.AnimateStartGame(48, 51, 47, 25, [50, 45, 27, 4, 42]);
            _run.Clock.Advance(3.05 * speed);
            var cards = felt.Children.Cast<Card>().ToArray();
            Assert.Equal(
                [(48, false, 873, 160), (51, false, 1047, 160), (50, true, 680, 126), (45, true, 820, 126), (27, true, 960, 126),
                    (4, true, 1100, 126), (42, true, 1240, 126), (47, true, 890, 126), (25, true, 1030, 126)],
                cards.Select(card => (card.ID, card.IsCardBack(), card.Pose.X, card.Width)));

            var sweep = controller.AnimMoveAllCardToPot();
            Assert.Same(sweep, controller.AnimMoveAllCardToPot());
            while (sweep.IsRunning)
            {
                _run.Clock.Advance(.01);
                Assert.All(cards, card => Assert.True(card.IsVisible || card.Pose.Y == -130));
            }
            Assert.DoesNotContain(cards, card => card.IsVisible);
        }
    });

    [Fact]
    public void AClickChoosesACardBack() => Headless.Run(() =>
    {
        var panel = new CardCustomPanel();
        Assert.Equal(
            AssetLoader.GetAssets(new Uri("avares://Casino/Assets/Pictures/backs"), null).Select(file => Path.GetFileNameWithoutExtension(file.AbsolutePath)).Order(),
            panel.ListItem.Select(item => item.CardBackItemName).Order());

        var window = Headless.Show(panel);
        Assert.Equal(["-1"], Chosen());
        var place = panel.ListItem.ElementAt(5).TranslatePoint(new Point(47, 60), window)!.Value;
        window.MouseDown(place, MouseButton.Left);
        window.MouseUp(place, MouseButton.Left);
        Assert.Equal(["suits"], Chosen());
        Assert.Equal("backs/suits", CardsSpriteHolder.GetCardSprite(48, isCardBack: true));

        UserController.GetInstance().CustomCardBackName = "a back of another version";
        Assert.Equal("backs/-1", CardsSpriteHolder.GetCardSprite(48, isCardBack: true));
        window.Close();

        IEnumerable<string> Chosen() => panel.ListItem.Where(item => item.IsHightLighted).Select(item => item.CardBackItemName);
    });
}
