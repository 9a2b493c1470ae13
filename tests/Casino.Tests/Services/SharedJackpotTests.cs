using Casino.Tests.Foundation;
using HandPlayer;

namespace Casino.Tests.Services;

public sealed class SharedJackpotTests(RedisServer redis) : IClassFixture<RedisServer>
{
    /// <summary>What is bet at one running copy is seen at the other, also after the server was away.</summary>
    [Fact]
    public void TwoCopiesSeeOneJackpot()
    {
        Assert.SkipUnless(redis.IsInstalled, "There is no Redis server on this machine.");
        Headless.Run(() =>
        {
            using var one = Open();
            using var other = Open();
            Play(one);
            AssertSees(other, "10002");
            Play(other);
            AssertSees(one, "10004");

            redis.Stop();
            Play(one);
            AssertSees(one, "10004");
            redis.Start(); // empty again
            AssertSees(one, "10000", seconds: 15);
            AssertSees(other, "10000", seconds: 15); // what is bet before it is back is lost
            Play(other);
            AssertSees(one, "10002");
        });
    }

    Player Open()
    {
        var player = new Player(new RunSettings { Database = redis.Address, Seed = Hand.Seed, HasSound = false, HasPrompts = false });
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
