using Avalonia.Controls;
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
}
