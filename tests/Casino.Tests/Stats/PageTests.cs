using Avalonia.Controls;
using Casino.Stats.Charts;
using Casino.Stats.Pages;
using HandPlayer;
using static Casino.Shell.GameType;

namespace Casino.Tests.Stats;

public class PageTests
{
    static RunSettings Quiet => new() { Seed = Hand.Seed, HasSound = false, HasPrompts = false };

    /// <summary>Ten hands, of which four were won, five lost and one folded, beside thirty at another table.</summary>
    [Theory]
    [InlineData(VELMARO, false, "Hands: 10/40|Wins: 4/10|Losses: 5/10|Push: 0/10|Folded: 1/10|Biggest Win: 70")]
    [InlineData(BACCARAT, false, "Hands: 10/40|Wins: 4/10|Losses: 5/10|Tie: 0/10|Biggest Win: 70")]
    [InlineData(BONUS_SIX, false, "Hands: 10/40|Wins: 4/10|Losses: 5/10|Biggest Win: 70|Insurrance: 0/9|Royal Flush count: 0/9")]
    [InlineData(CARIBBEAN_BLACKJACK, false, "Hands: 10/40|Wins: 4/10|Losses: 5/10|Biggest Win: 70|Blackjack: 0/10|Busted: 0/10")]
    [InlineData(SICBO, false, "Hands: 10|Biggest Bet: 0|Biggest Win: 70")]
    [InlineData(THREE_CARD_RUMMY, false, "Hands: 10|Wins: 4/10|Losses: 5/10|Push: 0/10|Biggest Win: 70")]
    [InlineData(QUINTOLA, true, "Bets: 10|Wins: 4/10|Losses: 5/10|Biggest win: 70|Biggest lose: -25")]
    [InlineData(MIS_STUD, true, "Hands: 10|Wins: 4/10|Losses: 5/10|Fold: 1/10|Biggest win: 70|Biggest lose: -25|Royal Flush: 0/9")]
    [InlineData(TEXAS_HOLDEM, true, "Hands: 10|Wins: 4/10|Losses: 5/10|Biggest win: 70|Biggest lose: -25|Fold: 1/10|Royal Flush: 0/10")]
    public void APageListsItsRows(GameType game, bool isSingle, string expected)
    {
        using var run = new Run(Quiet);
        StatController.RedDog.ReportRound(30);
        var record = Utility.GetStatReporterFromGameType(game);
        record.ReportRound(10);
        record.ReportWin(4);
        record.ReportLose(5);
        record.ReportFold();
        record.ReportBiggestWin(70);
        record.ReportBiggestLose(-25);

        var page = isSingle ? SingleGamePages.Of(game) : CollectionPages.Of(game);

        Assert.Equal(expected, string.Join('|', page.Rows.Select(row =>
            row is StatRow.Counted counted ? $"{row.Caption}{counted.Count}/{counted.Total}" : $"{row.Caption}{((StatRow.Amount)row).Value}")));
    }

    [Fact]
    public void SlicesMakeAWholeThoughTheTotalLeavesGamesOut() => Headless.Run(() =>
    {
        using var run = new Run(Quiet);
        StatController.TexasHoldem.ReportRound(20);
        StatController.TexasHoldem.ReportWin(6);
        var wins = new StatisticWinLosePieChart(WinLosePieType.WIN);
        Assert.Equal((0, 1f), (wins.Total, wins.Slices().Single().Percent));

        foreach (var record in Utility.GetListReporter().Take(10)) record.ReportRound(2);
        var hands = new StatisticWinLosePieChart(WinLosePieType.TOTAL);
        Assert.Equal(38, hands.Total);
        Assert.Equal([.5f, .05f, .05f, .05f, .05f, .05f, .05f, .2f], hands.Slices().Select(slice => slice.Percent));
        Assert.Equal("Other", hands.Slices()[^1].Name);
    });

    [Theory]
    [InlineData(SceneName.BlackJack, true)]
    [InlineData(SceneName.Spanish21, true)]
    [InlineData(SceneName.Velmaro, false)]
    public void OnlyTwoSingleGamesResetTheirRecord(string scene, bool canReset) => Headless.Run(() =>
    {
        using var player = new Player(Quiet);
        player.Open(SceneName.Velmaro);
        TestScene.Open(player.Run, scene);
        var record = Utility.GetStatReporterFromGameType(Utility.GetCurrentGameType());
        record.ReportRound(3);
        record.ReportWin(1);
        var place = new ContentControl { Width = 556, Height = 362 };
        player.Run.Scenes.Current!.Popups.Children.Add(place);
        StatPanelIsolateController.Show(place);
        player.Wait(2);
        player.Draw();
        Assert.True(player.Screen.Shows("33.3%"));
        Assert.Equal(canReset, player.Screen.Shows("Reset"));
        if (!canReset) return;

        player.Tap("Reset");
        player.Wait(2);
        Assert.Equal(0, record.GetRound());
        Assert.False(player.Screen.Shows("33.3%"));
    });
}
