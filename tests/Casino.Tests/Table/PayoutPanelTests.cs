/*
 * Checks that a new decision scrolls the payout panel back to its top, except while a row is still
 * highlighted. It plays in a real table window and lights the last row to force the panel down.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using HandPlayer;

namespace Casino.Tests.Table;

public class PayoutPanelTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ADecisionBringsTheFirstRowsBackUnlessOneIsStillLit(bool staysLit) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = 1, HasSound = false, HasPrompts = false });
        player.Open(SceneName.LetItRide);
        player.Wait(2);
        var furniture = player.Window.FindDescendantOfType<Furniture>()!;
        var scroll = furniture.Payouts.FindDescendantOfType<ScrollViewer>()!;
        var item = furniture.Payouts.Sections.Last().Items.Last();
        furniture.Payouts.HightLight(item.Row, isWin: false);
        player.Wait(1);
        // Without this the final check could pass on a panel that had never scrolled.
        Assert.True(scroll.Offset.Y > 0);

        if (!staysLit) item.Reset();
        furniture.ButtonBar.ShowDecision(new TableAction("Fold", () => { }));
        player.Wait(1);
        Assert.Equal(staysLit, scroll.Offset.Y > 0);
    });
}
