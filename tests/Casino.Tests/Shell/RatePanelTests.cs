using HandPlayer;

namespace Casino.Tests.Shell;

public sealed class RatePanelTests : IDisposable
{
    const string Question = "How do you like this game?";

    readonly string _home = Directory.CreateTempSubdirectory("casino-rate-").FullName;

    public void Dispose()
    {
        SetAddress(null);
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void AsksAfterAWinFrom51HandsOfOneRunEveryTwoDaysUntilRated() => Headless.Run(() =>
    {
        using var player = Start();
        Assert.False(AsksAfter(player, 50));
        player.Restart();
        Assert.False(AsksAfter(player, 50));
        Assert.False(AsksAfter(player, 1, isWin: false));
        Assert.True(AsksAfter(player, 1));
        player.Tap("Later");

        player.Time.Set(Utility.DailyClockNow().AddHours(47));
        Assert.False(AsksAfter(player, 51));
        player.Time.Set(Utility.DailyClockNow().AddHours(1));
        Assert.True(AsksAfter(player, 1));
        SetAddress(null); // or a browser would open
        player.Tap("Rate");

        SetAddress("http://127.0.0.1:9/");
        player.Restart();
        player.Time.Set(Utility.DailyClockNow().AddDays(9));
        Assert.False(AsksAfter(player, 60));
    });

    [Fact]
    public void NeverAsksWithoutAPageToRateOn() => Headless.Run(() =>
    {
        using var player = Start();
        SetAddress(null);
        Assert.False(AsksAfter(player, 60));
    });

    static void SetAddress(string? address) => Environment.SetEnvironmentVariable("CASINO_MAKER_URL", address);

    static bool AsksAfter(Player player, int hands, bool isWin = true)
    {
        for (int i = 0; i < hands; i++) Prompts.AfterHand(isWin);
        player.Wait(1);
        return player.Screen.Shows(Question);
    }

    Player Start()
    {
        SetAddress("http://127.0.0.1:9/");
        var player = new Player(new RunSettings { Home = _home, HasSound = false });
        UserController.GetInstance().SetDidPlayOtherGame();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.AppVersionCode, GameSetting.currentAppVersionCode);
        player.Open(SceneName.Velmaro);
        return player;
    }
}
