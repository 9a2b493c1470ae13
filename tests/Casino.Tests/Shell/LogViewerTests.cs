/*
 * Writes a log line, clicks its row in the viewer and checks that the name of the writing class
 * appears only once "no ray cast" has been tapped.
 */
using Avalonia.Controls;
using HandPlayer;

namespace Casino.Tests.Shell;

public sealed class LogViewerTests
{
    [Fact]
    public void ARowTellsWhereItWasWrittenOnlyWhileRowsCatchClicks() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false, Tools = new() });
        player.Open(Tools.TestScene.SceneName);
        Log.Write("A line");
        player.Wait(1);
        bool ShowsItsCaller()
        {
            // The row must be laid out before it can be clicked.
            player.Draw();
            player.Click(player.Screen.Shown().OfType<TextBlock>().First(row => row.Text == "A line"));
            return player.Screen.Shows(nameof(LogViewerTests));
        }
        Assert.False(ShowsItsCaller());
        player.Tap("no ray cast");
        Assert.True(ShowsItsCaller());
    });
}
