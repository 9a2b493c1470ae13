/*
 * Logs a fixed series of game events into a temporary home folder and compares the lines that end
 * up in events.log. The run is disposed before the file is read, and the folder goes when the test
 * class is disposed.
 */
namespace Casino.Tests.Services;

public sealed class AnalManagerTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_home, true);

    [Fact]
    public void EveryEventIsOneLine()
    {
        using (var run = new Run(new RunSettings { Home = _home }))
        {
            var events = AnalManager.GetInstance();
            events.LogOpenGame(true);
            events.LogSessionStart();
            events.LogRoundStart();
            events.LogStartGame("");
            events.LogStartGame("Seven_5_30");
            run.Clock.Advance(42.9);
            // 42.9 seconds after the round began the log says 42: the fraction is cut off, not
            // rounded.
            events.LogRoundEnd(GameType.BLACKJACK);
            run.Clock.Advance(82.7);
            // The session has now lasted 42.9 + 82.7 = 125.6 seconds, logged as 125.
            events.LogJackPotWin(PokerJackpotType.RoyalFlush);
            events.LogSessionEnd();
        }
        // Eight calls give six lines, as the starts of session and round write none. The first
        // tab-separated field is dropped before comparing.
        Assert.Equal(
            [
                "Misc OpenGame CaribbeanStud",
                "CaribbeanStud StartGame StartGame",
                "CaribbeanStud StartGame Seven_5_30",
                "CaribbeanStud RoundTime 42",
                "PokerJackPot AIO-Caribbean Stud RoyalFlush",
                "CaribbeanStud Session 125-2345",
            ],
            File.ReadLines(Path.Combine(_home, "events.log")).Select(line => string.Join(' ', line.Split('\t')[1..])));
    }
}
