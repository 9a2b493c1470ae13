using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using HandPlayer;

namespace Casino.Tests.Shell;

public class SmallControlTests
{
    [Theory]
    [InlineData(0, 1000, 0, "500 550 600")]
    [InlineData(100, 2000, 300, "300 400 500")]
    [InlineData(0, 7, 7, "7 7 7")]
    [InlineData(5, 3, 0, "3 3 3")]
    [InlineData(1, 9439.5, 9000.9, "9000 9439 9439")]
    public void AnAmountMovesBySteps(decimal least, decimal most, decimal start, string amounts) => Play<CustomSlider>((player, slider) =>
    {
        slider.HasMinusAndPlus = true;
        slider.InitThenShow(least, most, start);
        List<decimal> seen = [slider.GetCurrentValue()];
        for (int i = 0; i < 2; i++)
        {
            player.Tap("More chips");
            seen.Add(slider.GetCurrentValue());
        }
        Assert.Equal(amounts, string.Join(' ', seen));
    });

    [Fact]
    public void AllInIsExactHoweverLargeTheBankroll() => Play<CustomSlider>((player, slider) =>
    {
        const decimal bankroll = 123_456_789_012_345_678;
        slider.HasMinusAndPlus = true;
        slider.InitThenShow(1, bankroll, bankroll / 2 + 7);
        Assert.Equal(bankroll / 2 + 7, slider.GetCurrentValue());
        player.Drag("chips", "More chips");
        Assert.Equal(bankroll, slider.GetCurrentValue());
    });

    [Fact]
    public void AWagerFollowsKeysAndALowerMaximumButTellsOnlyWhatThePlayerChose() => Play<CustomSlider>((player, slider) =>
    {
        List<decimal> chosen = [];
        slider.Label = "Wager";
        slider.Changed += () => chosen.Add(slider.GetCurrentValue());
        slider.InitThenShow(0, 1000, 10);
        player.Tap("Wager");
        player.Slide("Wager", 250);
        foreach (var key in new[] { PhysicalKey.ArrowRight, PhysicalKey.ArrowDown, PhysicalKey.End, PhysicalKey.ArrowUp }) player.Press(key);
        slider.SetRange(0, 400.5m);
        Assert.Equal([500, 250, 300, 299, 1000], chosen);
        Assert.Equal(400, slider.GetCurrentValue());
    });

    [Fact]
    public void ADimmedEntryAnswersButIsNotChosen() => Play<DropDownPanelController>((player, list) =>
    {
        list.ItemsSource = new[] { "one", "two", "three" };
        List<bool> answers = [];
        list.ValueChanged += answers.Add;
        list.SetCurrentIndex(0);
        list.SetActiveIndex(2);
        foreach (string entry in new[] { "three", "two" })
        {
            list.IsDropDownOpen = true;
            player.Wait(.1);
            player.Tap(entry);
        }
        Assert.Equal([false, true], answers);
        Assert.Equal((1, 1), (list.GetCurrentIndex(), list.SelectedIndex));
    });

    [Fact]
    public void ACaptionTypesItselfInAndShrinksAway() => Play<ResultTextItem>((player, caption) =>
    {
        List<string> seen = [];
        void Watch(double seconds)
        {
            player.Wait(seconds);
            seen.Add(caption.IsVisible ? caption.GetLogicalDescendants().OfType<SerifText>().Single().Text! : "-");
        }
        caption.ShowNotQualified(1);
        Watch(.501);
        Watch(.5);
        caption.AnimDismiss1(2);
        Watch(.101);
        Watch(.2);
        Assert.Equal(["Dealer not", "Dealer not qualified", "er not quali", "-"], seen);
    });

    /// <summary>Puts a control into the middle of a scene.</summary>
    static void Play<T>(Action<Player, T> play) where T : Control, new() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false });
        TestScene.Open(player.Run, SceneName.Velmaro);
        Headless.Show(player.Window, player.Window.Width, player.Window.Height);
        var control = new T { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center, MinWidth = 400 };
        player.Run.Scenes.Current!.Popups.Children.Add(control);
        player.Wait(.01);
        play(player, control);
    });
}
