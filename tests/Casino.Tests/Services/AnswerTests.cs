/*
 * Checks that a tree's answer reaches its callback through a ClockDriver while the window has
 * nothing else to do. The test itself runs the UI thread's jobs until then, for five seconds at
 * most.
 */
using Avalonia.Controls;
using Avalonia.Threading;
using HandPlayer;

namespace Casino.Tests.Services;

public class AnswerTests
{
    [Fact]
    public void AnAnswerReachesAWindowAtRest() => Headless.Run(() =>
    {
        using var run = new Run(new RunSettings());
        var window = new Window();
        var driver = new ClockDriver(run.Clock, run.Answers, window);
        // Clears the jobs queued by the setup, so that the read starts from an idle window.
        Dispatcher.UIThread.RunJobs();
        bool isAnswered = false;
        run.Tree.Read("Some/Path", _ => isAnswered = true);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Dispatcher.UIThread.RunJobs();
            return isAnswered;
        }, TimeSpan.FromSeconds(5)));
        driver.End();
    });
}
