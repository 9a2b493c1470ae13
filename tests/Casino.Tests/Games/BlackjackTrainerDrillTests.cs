/*
 * Plays a drill of the blackjack trainer through its real screen, without a window or sound, up to
 * the saved statistics. A second server with the same tables acts as adviser: it reads the cards
 * on the table and names the button to press. Waiting is done by moving the game's clock, not by
 * real time.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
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
        var buttons = trainer.Furniture.ButtonBar;
        var adviser = new BlackjackTrainerServer(trainer.Tables);
        // The adviser needs a drill of its own, as this tells it which rules to judge by.
        adviser.RequestStartDrill(new Drill(BlackjackTrainerRules.Common, [], 0));
        Tap("Start Practice", "Hard", "Pair", "Start Practice", "Next Hand");
        for (int left = 80; left > 0; left--)
        {
            AwaitButtons();
            // The name of the action is also the name by which its button is found.
            string answer = $"{adviser.GetCorrectAction(new DrillHand(trainer.Hand[0].ID, trainer.Hand[1].ID, trainer.Dealer[0].ID))}";
            buttons.ButtonOf(answer).RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
            AwaitButtons();
            // After the last answer the gold button is left alone, so that the result can be
            // opened.
            if (left > 1) buttons.PressGold();
        }
        Tap("Result");
        Assert.True(player.WaitUntil(() => player.Screen.Shows("80/81")));
        Tap("Close", "Start Practice");
        Assert.Equal(81, trainer.Stats.GetCurrentSession().TotalHand);
        player.Open(SceneName.BlackjackTrainer);
        // The scene has been opened anew, so its instance is fetched again. The session starts
        // from 0, while the 81 hands remain in the all-time figures.
        var stats = BlackjackTrainerCllient.Instance.Stats;
        Assert.Equal((0, 81, 80), (stats.GetCurrentSession().TotalHand, stats.GetAllTimeStat().TotalHand, stats.GetAllTimeStat().GetTotalCorrect()));

        void Tap(params string[] names) => Array.ForEach(names, player.Tap);

        // Eighty hands are quick only while nothing is drawn.
        void AwaitButtons()
        {
            // The wait is bounded, so a table that never asks makes the test fail instead of hang.
            for (int second = 0; second < Player.Patience && !buttons.IsAsking; second++) player.Run.Clock.Advance(1);
        }
    });
}
