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

    /// <summary>Twelve hands, two of them folded, in a record that also holds the given counters.</summary>
    [Theory]
    [InlineData(ULTIMATE_TEXAS_HOLDEM, "_totalOnePair 5 _totalHighCard 7", "One Pair", "5/12")]
    [InlineData(HIGH_CARD_FLUSH, "_highFlush3 3 _highFlush4 1", "4 card flush", "1/4")]
    [InlineData(NINE_CARD_FORTUNE_FLUSH, "_highFlush3 6 _highFlush4 3", "4 card flush", "3/9")]
    [InlineData(BLACKJACK, "_totalBusted 14 _totalSplit 3", "Busted: ", "14/15")]
    [InlineData(BAN_LUCK, "_totalBanLuck 1 _totalDeal 3", "Ban-Luck: ", "1/3")]
    [InlineData(BAN_LUCK, "_totalBanLuck 1", "Ban-Luck: ", "1/2")]
    [InlineData(LUCKY_LADY_BLACKJACK, "_suit20 1 _totalLuckyLadyBet 4", "Suited 20", "1/4")]
    [InlineData(LUCKY_LADY_BLACKJACK, "_suit20 1", "Suited 20", "1/12")]
    [InlineData(PAI_GOW_POKER, "_totalFiveAces 1 _totalFortuneBet 4", "5 Aces", "1/4")]
    [InlineData(HORSE_RACE, "_totalWin 4 _totalLose 20", "Losses: ", "20/24")]
    [InlineData(MIS_STUD, "_totalRoyalFlush 1 _totalFlushRush 3", "Royal Flush", "1/7")]
    [InlineData(BLACKJACK, "_totalBlackjack 13", "Blackjack: ", "13/13")]
    public void ARowIsAShareOfTheHandsItCounts(GameType game, string counters, string caption, string expected)
    {
        string name;
        using (new Run(Quiet)) name = Utility.GetStatReporterFromGameType(game).ReporterName;
        using var run = new Run(Quiet);
        foreach (string[] counter in $"_totalRound 12 _totalFold 2 {counters}".Split(' ').Chunk(2)) MyPlayerDataSaver.SetInt(name + counter[0], int.Parse(counter[1]));

        Assert.All([CollectionPages.Of(game), SingleGamePages.Of(game)], page =>
            Assert.Equal([expected], page.Rows.OfType<StatRow.Counted>().Where(row => row.Caption.StartsWith(caption)).Select(row => $"{row.Count}/{row.Whole}")));
    }

    [Fact]
    public void ARingsFigureIsTheSumOfItsSlices() => Headless.Run(() =>
    {
        using var run = new Run(Quiet);
        StatController.TexasHoldem.ReportRound(20);
        StatController.TexasHoldem.ReportWin(6);
        var wins = new StatisticWinLosePieChart(WinLosePieType.WIN);
        Assert.Equal((6, 1f), (wins.Total, wins.Slices().Single().Percent));

        foreach (var record in Utility.GetListReporter().Take(10)) record.ReportRound(2);
        var hands = new StatisticWinLosePieChart(WinLosePieType.TOTAL);
        Assert.Equal(40, hands.Total);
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
