using System.Reflection;
using Casino.Games.BlackjackFamily.Trainer.Records;
using Casino.Games.PaiGow.Training;
using Casino.Stats.Pages;
using Casino.Stats.StatReporter;

namespace Casino.Tests.Stats;

public sealed class StatisticsTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("casino").FullName;
    Run _run;

    public StatisticsTests() => _run = Start();

    public void Dispose()
    {
        _run.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    Run Start() => new(new RunSettings { Home = _home });

    void Restart()
    {
        UserController.GetInstance().Save();
        _run.Dispose();
        _run = Start();
    }

    static IEnumerable<BaseStatReporter> Records =>
        typeof(StatController).GetProperties(BindingFlags.Public | BindingFlags.Static).Select(property => (BaseStatReporter)property.GetValue(null)!);

    /// <summary>Presses every report of every record once, restarts, and finds each counter where it belongs.</summary>
    [Fact]
    public void EveryCounterSurvivesARestartAndAReset()
    {
        foreach (var record in Records)
        {
            foreach (var report in record.GetType().GetMethods().Where(method => method.Name.StartsWith("Report")))
                report.Invoke(record, [.. report.GetParameters().Select(ValueFor)]);
        }
        var before = Values();
        Restart();
        Assert.Equal(33, Records.Count());
        Assert.Equal(before, Values());
        Assert.All(before, value => Assert.NotEqual(0, value.Value));

        foreach (var record in Records) record.Reset();
        Restart();
        Assert.All(Values(), value => Assert.Equal(0, value.Value));

        static object ValueFor(ParameterInfo parameter) => parameter.Name switch
        {
            "loseAmount" => -50m,
            "winAmount" or "betAmount" => 70.5m,
            "isLoss" => true,
            _ => (object)3,
        };
    }

    static Dictionary<string, decimal> Values() => Records
        .SelectMany(record => record.GetType().GetMethods()
            .Where(method => method.Name.StartsWith("Get") && method.GetParameters().Length == 0 && method.DeclaringType != typeof(object))
            .Select(method => ($"{record.ReporterName}.{method.Name}", Convert.ToDecimal(method.Invoke(record, [])))))
        .ToDictionary();

    [Fact]
    public void AFigureWithTheWrongSignCountsAsNothing()
    {
        foreach (string name in RestartUnread())
        {
            foreach (string suffix in (string[])["_totalRound", "_totalWin", "_totalFold", "_totalBusted", "_totalRoyalFlush", "_totalDeal"])
                MyPlayerDataSaver.SetInt(name + suffix, -7);
            MyPlayerDataSaver.SetDecimal(name + "_biggestWin", -7);
            MyPlayerDataSaver.SetDecimal(name + "_biggestLose", 7);
        }
        foreach (string key in (string[])["All_totalHand", "All_chipLostWrongPlay", "Rules_totalHand"]) MyPlayerDataSaver.SetLong(key, -7);
        Assert.All(Values(), value => Assert.Equal(0, value.Value));
        Assert.All(new PaiGowPokerStatReporter(willInit: true).Rows.OfType<StatRow.Amount>(), row => Assert.Equal(0, row.Value));
        Assert.Equal(0, BlackjackTrainerStatReporter.Load("Rules").TotalHand);
    }

    [Fact]
    public void HugeCountersCanStillBeAddedUp()
    {
        foreach (string name in RestartUnread()) MyPlayerDataSaver.SetInt(name + "_totalRound", int.MaxValue);
        Assert.True(StatController.GetTotalRound(GameType.ALL_IN_ONE) > StatController.Blackjack.GetRound());
    }

    /// <summary>Tells the records' names. A run that has read them would save its own figures over those a test stores.</summary>
    string[] RestartUnread()
    {
        string[] names = [.. Records.Select(record => record.ReporterName)];
        _run.Dispose();
        _run = Start();
        return names;
    }

    [Theory]
    [InlineData(GameType.BOSTON_5)]
    [InlineData(GameType.BLACKJACK_TRAINER)]
    [InlineData(GameType.ALL_IN_ONE)]
    public void AGameWithoutARecordWritesIntoNone(GameType game)
    {
        var record = Utility.GetStatReporterFromGameType(game);
        record.ReportRound(1);
        record.ReportBiggestWin(500);
        record.Save();
        Restart();
        Assert.All(Values(), value => Assert.Equal(0, value.Value));
        record = Utility.GetStatReporterFromGameType(game);
        Assert.Equal((0, 0), (record.GetRound(), record.GetBiggestWin()));
    }

    /// <summary>These names are stored: a changed one loses what players have.</summary>
    [Fact]
    public void RecordsLieUnderTheirNames()
    {
        Assert.All(Records, record =>
            Assert.Equal(record is StatReportBanLuck ? "StatReportBanBan" : record.GetType().Name, record.ReporterName));
        Assert.All(Records, record => Assert.Same(record, Utility.GetStatReporterFromGameType(record.ReporterType)));

        StatController.Blackjack.ReportWin(2);
        StatController.Blackjack.ReportBiggestLose(-50);
        StatController.Blackjack.ReportBiggestLose(-20);
        StatController.RedDog.ReportSpreadCount(7);
        StatController.ThreeCardBlackjack.ReportNoAce();
        StatController.HighCardFlush.ReportHighFlush(1);
        StatController.SaveStat();
        Assert.Equal(2, MyPlayerDataSaver.GetInt("StatReportBlackjack_totalWin", 0));
        Assert.Equal("-50", MyPlayerDataSaver.GetString("StatReportBlackjack_biggestLose", ""));
        Assert.Equal(1, MyPlayerDataSaver.GetInt("StatReporterRedDog_spreadCount4", 0));
        Assert.Equal(1, MyPlayerDataSaver.GetInt("StatReportThreeCardBlackjack_noAce", 0));
        Assert.Equal(1, MyPlayerDataSaver.GetInt("StatReportHighCardFlush_highFlush3", 0));
    }

    /// <summary>Hands are safe at once; the counters of some games wait for the end of the program.</summary>
    [Fact]
    public void HandsAreStoredAtOnce()
    {
        StatController.BanLuck.ReportRound(1);
        StatController.BanLuck.ReportBanBan();
        StatController.CrissCrossPoker.ReportWin5Card(1);
        Assert.Equal([1, 0, 1], Stored());
        StatController.SaveStat();
        Assert.Equal([1, 1, 1], Stored());

        static int[] Stored() =>
        [
            MyPlayerDataSaver.GetInt("StatReportBanBan_totalRound", 0),
            MyPlayerDataSaver.GetInt("StatReportBanBan_totalBanBan", 0),
            MyPlayerDataSaver.GetInt("StatReportCrissCross_totalWin5Card", 0),
        ];
    }

    [Fact]
    public void TotalsCountTheirGames()
    {
        foreach (var record in Records)
        {
            record.ReportRound(1);
            record.ReportWin(1);
            record.ReportLose(1);
            record.ReportDraw();
        }
        Assert.Equal((29, 29, 29, 29),
            (StatController.GetTotalRound(GameType.ALL_IN_ONE), StatController.GetTotalWin(), StatController.GetTotalLose(), StatController.GetTotalDraw()));
        Assert.Equal((1, 0), (StatController.GetTotalRound(GameType.OMAHA_POKER), StatController.GetTotalRound(GameType.BAN_LUCK)));
        Assert.Equal(29, Utility.GetListReporter().Count);
    }

    /// <summary>A poor record is not improved for the player.</summary>
    [Fact]
    public void RecordsHoldWhatWasPlayed()
    {
        StatController.Blackjack.ReportRound(250);
        StatController.Blackjack.ReportWin(100);
        StatController.CheckStats(GameType.BLACKJACK);
        Assert.Equal((250, 100), (StatController.Blackjack.GetRound(), StatController.Blackjack.GetWin()));
        Assert.Equal(6, MyPlayerDataSaver.GetString(PlayerPrefKey.LastTimeCheckStats, "").Split(',').Length);
    }
}
