/*
 * Stacks the jackpot page, the settings and a question on one table, then takes them off with
 * Escape, one per press. Before the first two go, it checks that Tab moves the focus only within
 * the topmost.
 */
using Avalonia;
using Avalonia.Input;
using Avalonia.VisualTree;
using HandPlayer;

namespace Casino.Tests.Shell;

/// <summary>What lies on top has the keyboard.</summary>
public class OverlayTests
{
    [Fact]
    public void TabStaysInsideAndEscapeClosesTheTopmost() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        player.Open(SceneName.Velmaro);
        player.Tap("Jackpot");
        player.Tap("Settings");
        DialogManager.Show("Question", isTwoButton: true);

        // Sixty presses reach just two controls, so the focus goes round within the question.
        Assert.Equal(2, PressTab(player).Count);
        player.Press(PhysicalKey.Escape);
        // Gives the closed layer time to leave the screen.
        player.Wait(1);
        Assert.False(player.Screen.Shows("Question"));

        var reached = PressTab(player);
        Assert.True(reached.Count > 20);
        // The jackpot page and the table below must not receive the focus.
        Assert.All(reached, control => Assert.NotNull(control.FindAncestorOfType<SettingWindow>()));
        player.Press(PhysicalKey.Escape);
        player.Wait(1);
        Assert.False(player.Screen.Shows("Settings"));

        Assert.True(player.Screen.Shows("How it grows"));
        player.Press(PhysicalKey.Escape);
        player.Wait(1);
        Assert.False(player.Screen.Shows("How it grows"));
    });

    static HashSet<Visual> PressTab(Player player)
    {
        HashSet<Visual> reached = [];
        for (int i = 0; i < 60; i++)
        {
            player.Press(PhysicalKey.Tab);
            // A set, so a control reached again on a later round counts once.
            reached.Add((Visual)player.Window.FocusManager!.GetFocusedElement()!);
        }
        return reached;
    }
}
