using Casino.Games.BlackjackFamily.Trainer;
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using HandPlayer;

namespace Casino.Tests.Games;

[Trait("Table", SceneName.BlackjackTrainer)]
public sealed class BlackjackTrainerDrillTests
{
    /// <summary>No hand file can do this: the answers depend on the cards.</summary>
    [Fact]
    public void ADrillIsPlayedToItsResult() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = 1, HasSound = false, HasPrompts = false });
        player.Open(SceneName.BlackjackTrainer);
        var trainer = BlackjackTrainerCllient.Instance;
        var adviser = new BlackjackTrainerServer(trainer.Tables);
        adviser.RequestStartDrill(new Drill(BlackjackTrainerRules.Common, [], 0));
        Tap("Start Practice", "Hard", "Pair", "Start Practice", "Next Hand");
        for (int left = 80; left > 0; left--)
        {
            player.WaitUntil(() => trainer.Furniture.ButtonBar.IsAsking);
            Tap($"{adviser.GetCorrectAction(new DrillHand(trainer.Hand[0].ID, trainer.Hand[1].ID, trainer.Dealer[0].ID))}", left > 1 ? "Next Hand" : "Result");
        }
        Assert.True(player.WaitUntil(() => player.Screen.Shows("80/81")));
        Tap("Close", "Start Practice");
        Assert.Equal(81, trainer.Stats.GetCurrentSession().TotalHand);
        player.Restart();
        var stats = BlackjackTrainerCllient.Instance.Stats;
        Assert.Equal((0, 81, 80), (stats.GetCurrentSession().TotalHand, stats.GetAllTimeStat().TotalHand, stats.GetAllTimeStat().GetTotalCorrect()));

        void Tap(params string[] names) => Array.ForEach(names, player.Tap);
    });
}
