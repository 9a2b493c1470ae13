using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.VisualTree;
using Casino.Games;
using Casino.Shell.Rules;
using HandPlayer;

namespace Casino.Tests.Shell;

public class RuleTests
{
    public static TheoryData<string> Tables => [.. TableList.All.Keys];

    [Theory]
    [MemberData(nameof(Tables))]
    public void EveryTableExplainsItself(string table) => Headless.Run(() =>
    {
        string? rules = TableList.ReadText(table, "Rules.md");
        Assert.True(rules is { Length: > 500 }, $"{table} needs a Rules.md in its folder.");
        foreach (string text in new[] { rules, TableList.ReadText(table, "Variants.md") }.OfType<string>())
        {
            Assert.True(new RuleText { Text = text }.Headings.Count >= 2, "A text needs at least two top headings.");
            Assert.DoesNotMatch(@"(?m)`|\]\(|^\* |^\|.*\|.*\|.*\|", text); // code, links, star bullets, a third column: RuleText knows none
        }
    });

    [Fact]
    public void MarksBecomeBlocksAndAreNotShown() => Headless.Run(() =>
    {
        var page = new RuleText { Text = "# Top\r\nOne\r\n**two**:\r\n- a\r\n  b\r\n- c\r\n## Sub\r\n| Hand | Pays |\r\n|---|--:|\r\n| Pair | 1 to 1 |\r\n\r\n1. d" };

        var texts = page.GetVisualDescendants().OfType<TextBlock>().Select(block => block.Inlines is { Count: > 0 } parts ? parts.Text : block.Text);
        Assert.Equal(["Top", "One two:", "a b", "c", "Sub", "Pays", "Hand", "1 to 1", "Pair", "1", "d"], texts);
        Assert.Single(page.Headings);
    });

    [Fact]
    public void TabsScrollToTheirHeadingAndFollowTheScrolling() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        player.Open(SceneName.Velmaro);
        List<int> visited = [];
        TextPanelWithToggleTabItem.Show("Rules", TableList.ReadText(SceneName.Velmaro, "Rules.md")!, 1, visited.Add);
        player.Wait(1);
        var page = player.Window.GetVisualDescendants().OfType<RuleText>().Single();
        var scroll = page.FindAncestorOfType<ScrollViewer>()!;
        Assert.Equal(page.Headings[1].Bounds.Y, scroll.Offset.Y);

        player.Tap("Jackpot");
        player.Wait(1);
        Assert.Equal(page.Headings[2].Bounds.Y, scroll.Offset.Y);

        scroll.ScrollToHome();
        player.Window.UpdateLayout();
        Assert.Equal([2, 0], visited);

        player.Press(PhysicalKey.Enter);
        player.Wait(1);
        Assert.False(player.Screen.Shows("step by step"));
    });

    [Fact]
    public void EveryTabOfEveryTextIsSeenWhole() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        player.Open(SceneName.Velmaro);
        foreach (string text in TableList.All.Keys.SelectMany(table => new[] { TableList.ReadText(table, "Rules.md"), TableList.ReadText(table, "Variants.md") }).OfType<string>())
        {
            TextPanelWithToggleTabItem.Show("Rules", text);
            var page = player.Window.GetVisualDescendants().OfType<TabbedText>().Single();
            var tabs = page.FindDescendantOfType<TabRow>()!;
            for (int chosen = 0; chosen < tabs.ItemCount; chosen++)
            {
                tabs.SelectedIndex = chosen;
                player.Window.UpdateLayout();
                Assert.InRange(tabs.Items.Cast<Tab>().Last().Bounds.Right, 1, page.Bounds.Width);
            }
            Assert.True(page.Bounds.Width <= 760, "So many tabs make the lines too long to read.");
        }
    });

    [Theory]
    [InlineData(null, SceneName.Velmaro, "Statistics and rules", "Rules")]
    [InlineData(GameType.VELMARO, SceneName.Velmaro, "Statistics and rules")]
    [InlineData(null, SceneName.PaiGowPoker, "Settings", "How they differ", "Face Up")]
    public void WheelAndPageKeysTurnTheText(GameType? edition, string table, params string[] taps) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false, SingleGame = edition });
        player.Open(table);
        foreach (string name in taps) player.Tap(name);
        player.Wait(1);
        player.Draw();
        var page = player.Screen.Shown().OfType<RuleText>().Single().FindAncestorOfType<ScrollViewer>()!;
        double start = page.Offset.Y;

        player.Press(PhysicalKey.PageDown);
        Assert.Equal(start + page.Viewport.Height, page.Offset.Y);
        player.Press(PhysicalKey.PageUp);
        Assert.Equal(start, page.Offset.Y);

        // From margin to margin, over lines and between them
        var area = player.Screen.AreaOf(page).Inflate(15 * player.Screen.Unit);
        for (int step = 0; step <= 20; step++)
        {
            player.Draw();
            player.Window.MouseWheel(area.TopLeft + new Point(area.Width, area.Height) * step / 20, new Vector(0, -1));
            Assert.Equal(start + 50 * (step + 1), page.Offset.Y);
        }
    });
}
