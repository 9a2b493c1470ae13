using Casino.Tests.Foundation;
using HandPlayer;
using Platform.Realtime;
using Platform.Threads;

namespace Casino.Tests.Services;

public sealed class SharedJackpotTests : IDisposable
{
    readonly RedisServer _redis = new();

    public void Dispose() => _redis.Dispose();

    /// <summary>What is bet at one running copy is seen at the other, also after the server was away.</summary>
    [Fact]
    public void TwoCopiesSeeOneJackpot()
    {
        Assert.SkipUnless(_redis.IsInstalled, "There is no Redis server on this machine.");
        Headless.Run(() =>
        {
            using var one = Open();
            using var other = Open();
            Play(one);
            AssertSees(other, "10002");
            Play(other);
            AssertSees(one, "10004");

            _redis.Stop();
            Play(one);
            AssertSees(one, "10004");
            _redis.Start(); // empty again
            AssertSees(one, "10000", seconds: 15);
            AssertSees(other, "10000", seconds: 15); // what is bet before it is back is lost
            Play(other);
            AssertSees(one, "10002");
        });
    }

    /// <summary>The pot is cut by the server's own greatest value alone, and the absence leaves no trace in the store.</summary>
    [Theory]
    [InlineData(20_000_000, 9_000_000)]
    [InlineData(7_000_000, 7_000_000)]
    public void ACopyThatStartsWhileTheServerIsAwayAsksAgain(long max, long expected)
    {
        Assert.SkipUnless(_redis.IsInstalled, "There is no Redis server on this machine.");
        Headless.Run(() =>
        {
            _redis.Stop();
            using var late = Open(knownVersion: 7);
            Assert.Equal(7, MyPlayerDataSaver.GetInt(PlayerPrefKey.ConfigVersion, 0));
            _redis.Start();
            using var other = new RedisTree(_redis.Address, new AnswerQueue(), new Dictionary<string, object>());
            other.Write("Production/Jackpot/Config/Max", max);
            other.Write("Production/Jackpot/Current/Overall", 9_000_000);
            AssertSees(late, Utility.ConvertMoneyNormal(expected), seconds: 15);
            AssertSees(late, Utility.ConvertMoneyNormal(expected)); // and it stays
        });
    }

    Player Open(int knownVersion = 1)
    {
        var player = new Player(new RunSettings { Database = _redis.Address, Seed = Hand.Seed, HasSound = false, HasPrompts = false });
        MyPlayerDataSaver.SetInt(PlayerPrefKey.ConfigVersion, knownVersion);
        player.Open(SceneName.Velmaro);
        AssertSees(player, "10000");
        return player;
    }

    static void Play(Player player)
    {
        player.TakeTurn();
        player.Tap("Rebet");
        player.Tap("Fold");
    }

    static void AssertSees(Player player, string pot, double seconds = 5)
    {
        player.TakeTurn();
        player.Wait(2); // until the table has asked for the pot
        Assert.True(SpinWait.SpinUntil(() =>
        {
            player.Wait(.01);
            return player.Screen.Shows(pot);
        }, TimeSpan.FromSeconds(seconds)), $"{pot} is not on screen: {string.Join(" | ", player.Screen.Texts)}");
    }
}
