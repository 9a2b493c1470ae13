/*
 * Drives card controls on a headless screen and checks what they show at chosen moments. Time
 * passes only when a test advances the run's clock, so states just before and just after a change
 * can be met exactly. The first two tests follow a card's turning and a hand's way from deal to
 * sweep; the last sends real mouse input to the panel of card backs. Bodies and disposal go
 * through Headless.Run.
 */
using Avalonia;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Platform;
using HandPlayer;

namespace Casino.Tests.Cards;

public sealed class CardViewTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public void Dispose() => Headless.Run(_run.Dispose);

    /// <summary>
    /// Speed stretches time, so a larger number is slower: half a turn takes .25 seconds times
    /// speed, which is .4 at 1.6.
    /// </summary>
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
        // One millisecond past the middle the card is still almost on its edge, so the change of
        // side goes unseen.
        Assert.InRange(card.Pose.Flip, 0, .01);
        _run.Clock.Advance(half);
        Assert.Equal((1, 1), (card.Pose.Flip, card.Pose.Scale));

        bool isFolded = false;
        card.FoldCard(() => isFolded = true);
        _run.Clock.Advance(half - .001);
        Assert.False(card.IsCardBack());
        _run.Clock.Advance(half);
        // The back shows from the middle on, but the callback waits for the full turn: at speed 1
        // it is still due at .499 and done at .501.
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
        var row = new CardRow { Centre = new Point(960, 802), CardWidth = 150, Step = 84, Widest = 300 };
        var controller = new Furniture { Print = { row } }.Cards;
        controller.SetSpeed(speed);
        Card[] cards = [];
        // The second round shows that swept cards come back: the row must hold the same card
        // objects in the same order.
        for (int hand = 0; hand < 2; hand++)
        {
            row.Deal([48, 51]);
            _run.Clock.Advance(3);
            Assert.Equal([(48, true, 918), (51, true, 1002)], row.Cards.Select(card => (card.ID, card.IsCardBack(), card.Pose.X)));
            row.Add(47, isFaceUp: true); // the row stays centred, and closes up
            _run.Clock.Advance(3);
            // Three cards at a step of 84 would span 2 * 84 + 150 = 318, over the widest 300, so
            // the step shrinks to (300 - 150) / 2 = 75 on either side of 960.
            Assert.Equal([(48, true, 885), (51, true, 960), (47, false, 1035)], row.Cards.Select(card => (card.ID, card.IsCardBack(), card.Pose.X)));
            if (hand > 0) Assert.Equal(cards, row.Cards);
            cards = [.. row.Cards];

            var sweep = controller.AnimMoveAllCardToPot();
            Assert.Empty(row.Cards);
            while (sweep.IsRunning)
            {
                // Small steps catch a card that vanishes too early: a hidden one must already be
                // above 700, well up from the row at 802.
                _run.Clock.Advance(.01);
                Assert.All(cards, card => Assert.True(card.IsVisible || card.Pose.Y < 700));
            }
            Assert.DoesNotContain(cards, card => card.IsVisible);
        }
    });

    [Fact]
    public void AClickChoosesACardBack() => Headless.Run(() =>
    {
        var panel = new CardCustomPanel();
        // Pictures and items must match one to one, so a new picture without an item in the panel
        // fails here.
        Assert.Equal(
            AssetLoader.GetAssets(new Uri("avares://Casino/Assets/Pictures/backs"), null).Select(file => Path.GetFileNameWithoutExtension(file.AbsolutePath)).Order(),
            panel.ListItem.Select(item => item.CardBackItemName).Order());

        var window = Headless.Show(panel);
        Assert.Equal(["-1"], Chosen());
        // The point lies inside the sixth item and is translated because mouse input counts from
        // the window's corner.
        var place = panel.ListItem.ElementAt(5).TranslatePoint(new Point(47, 60), window)!.Value;
        window.MouseDown(place, MouseButton.Left);
        window.MouseUp(place, MouseButton.Left);
        Assert.Equal(["suits"], Chosen());
        Assert.Equal("backs/suits", CardsSpriteHolder.GetCardSprite(48, isCardBack: true));

        // A saved name without a picture must fall back to the default back, not fail.
        UserController.GetInstance().CustomCardBackName = "a back of another version";
        Assert.Equal("backs/-1", CardsSpriteHolder.GetCardSprite(48, isCardBack: true));
        window.Close();

        IEnumerable<string> Chosen() => panel.ListItem.Where(item => item.IsHightLighted).Select(item => item.CardBackItemName);
    });
}
