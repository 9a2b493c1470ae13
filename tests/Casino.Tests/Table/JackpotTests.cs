/*
 * Tests the jackpot pot kept in ServerDataManager: its lower and upper limits, what a bet adds,
 * and what each prize pays. Open stores a pot, loads a scene with a jackpot panel and steps time
 * until the panel follows the pot. Reads are asynchronous: a request returns an id, and the answer
 * can be fetched after Pass has drained the queue. Pass and Read enter Headless.Run themselves, so
 * the tests call them from outside it.
 */
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class JackpotTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public JackpotTests() => ServerDataManager.Init(false);

    public void Dispose() => Headless.Run(_run.Dispose);

    long Pot => Read(JackpotController.PathOf(ServerDataKey.Overall));

    /// <summary>Opens a table with a jackpot and waits until it follows the pot.</summary>
    BaseJackpotPanelController Open(string scene, long pot, long? max = null)
    {
        // The pot and the optional maximum are stored before the scene loads, so the panel finds
        // them when it starts.
        ServerDataManager.SetData(pot, JackpotController.PathOf(ServerDataKey.Overall));
        if (max is not null) ServerDataManager.SetData(max, ServerDataKey.Jackpot, ServerDataKey.Config, ServerDataKey.Max);
        var panel = Headless.Run(() =>
        {
            _run.Scenes.Load(scene, () => new VelmaroJackpotController());
            _run.Clock.Advance(0);
            return (BaseJackpotPanelController)_run.Scenes.Current!.Content;
        });
        Pass(1);
        Pass(.1);
        Pass(0);
        return panel;
    }

    void Pass(double seconds) => Headless.Run(() =>
    {
        _run.Clock.Advance(seconds);
        _run.Tree.Settle();
        _run.Answers.Drain();
    });

    long Read(params string[] path)
    {
        // Even Pass(0) is needed here: it moves no time but delivers the answer that GetLong then
        // looks up by id.
        long id = ServerDataManager.RequestGetData(path);
        Pass(0);
        return ServerDataManager.GetLong(id, true);
    }

    /// <summary>
    /// A pot below 5,000 is filled up and ends at 5,002, while exactly 5,000 stays. Without a
    /// maximum the cap is 5,000,000; a maximum of 3,000 is not applied to a pot of 4,000,000.
    /// </summary>
    [Theory]
    [InlineData(4_000, null, 5_002)]
    [InlineData(5_000, null, 5_000)]
    [InlineData(2_000_010, 2_000_000, 2_000_000)]
    [InlineData(4_000_000, 3_000, 4_000_000)]
    [InlineData(6_000_000, null, 5_000_000)]
    public void ThePotIsFilledUpAndCapped(int pot, int? max, int expected)
    {
        Open(SceneName.Velmaro, pot, max);
        Pass(.95);
        Pass(0);
        Assert.Equal(expected, Pot);
    }

    [Fact]
    public void APotThatCouldNotBeReadPaysLikeANewOne() => Headless.Run(() =>
        Assert.Equal(JackpotController.StartingValue, new VelmaroJackpotController().WinMoneyOf(JackpotPrize.Poker[PokerJackpotType.RoyalFlush])));

    [Fact]
    public void BetsAndPrizesMoveThePotAndTheTablesOwnCount()
    {
        var panel = Open(SceneName.ThreeCardPoker, 123_456);
        Headless.Run(panel.BetJackpot);
        Pass(0);
        // One bet adds 2 to the pot and 2 to the count under Velmaro. That key follows the loaded
        // controller, although the scene is ThreeCardPoker.
        Assert.Equal((123_458, 2), (Pot, Read(JackpotController.PathOf(ServerDataKey.Velmaro))));

        (PokerJackpotType Type, long Win, string Name)[] prizes =
        [
            (PokerJackpotType.Flush, 100, "Flush"),
            (PokerJackpotType.FullHouse, 200, "Full House"),
            (PokerJackpotType.FourOfKind, 3000, "Four of a kind"),
            (PokerJackpotType.StraightFlush, 12_345, "Straight Flush"),
            (PokerJackpotType.RoyalFlush, 123_458, "Royal Flush"),
            (PokerJackpotType.SuperRoyal, 123_458, "Royal Flush"),
        ];
        // The straight flush amount fits a tenth of the pot without its fraction: 123,458 gives
        // 12,345. Both royal types pay the whole pot and share one name.
        foreach (var (type, win, name) in prizes)
        {
            Assert.Equal(win, panel.WinMoneyOf(JackpotPrize.Of(type)!));
            Assert.Equal($"You have {name} and won {win} chip from jackpot!", JackpotPrize.Of(type)!.Describe(win));
        }
        Assert.Null(JackpotPrize.Of(PokerJackpotType.None));

        // Paying out the whole pot must start the refill, which ends at 5,002 like the row that
        // begins at 4,000.
        Headless.Run(() => panel.DoReward(123_458));
        Pass(0);
        Pass(.95);
        Assert.Equal(5_002, Pot);
    }
}
