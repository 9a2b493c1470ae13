using Casino.Tests.Table.SmallTable;
using HandPlayer;

namespace Casino.Tests.Table;

public class SmallTableTests
{
    /// <summary>A table needs its rules and its spots; all else stands ready.</summary>
    [Fact]
    public void AFewLinesMakeATable() => Headless.Run(() =>
    {
        using var run = new Run(new RunSettings { Seed = 1, HasSound = false });
        var window = new MainWindow();
        ServerDataManager.Init(false);
        run.Scenes.Load("SmallTable", () => new HighestCardScene());
        Headless.Show(window);
        run.Clock.Advance(3);
        var table = (HighestCardScene)BaseGameScene.Instance!;

        run.Chance.NextCards([51, 4]);
        Messenger.Broadcast(MessengerDefine.ChipBetClick, 25L);
        Assert.True(table.Furniture.ButtonBar.PressGold());
        run.Clock.Advance(5);
        Assert.Equal(2370, UserController.GetInstance().BankRoll);

        run.Chance.NextCards([4, 51]);
        Assert.True(table.Furniture.ButtonBar.PressGold()); // Rebet
        run.Clock.Advance(5);
        Assert.Equal(2345, UserController.GetInstance().BankRoll);
        Assert.False(table.IsGamePlaying);
        window.Close();
    });
}
