/*
 * Runs the database test tool over a fresh in-process tree and reads back chosen paths under both
 * roots. The values under Test must be the tool's, while the production jackpot must still have
 * its starting amount.
 */
using Casino.Tools;

namespace Casino.Tests.Services;

public sealed class DatabaseToolTests
{
    [Fact]
    public void TheToolFillsTheTestRootAndLeavesThePlayersAlone()
    {
        using var run = new Run(new RunSettings());
        ServerDataManager.Init(true);
        // A value the tool has to replace: the same node is expected to hold 2 at the end.
        ServerDataManager.SetData(555, "Jackpot", "Current", "MisStud");
        RealtimeDatabaseTestTool.AdConfig();
        RealtimeDatabaseTestTool.PaigowPokerConfig();
        RealtimeDatabaseTestTool.InitDataJackpot();
        RealtimeDatabaseTestTool.InitDataGameIsolate();
        new Timeline(run.Clock).Play(RealtimeDatabaseTestTool.Test());
        var wanted = new Dictionary<string, object?>
        {
            ["Test/Config/RateShowAdsOnLose/36"] = 66L,
            ["Test/Config/PaigowPokerConfig/HousewayName/8"] = "Mgm Grand",
            ["Test/Jackpot/Config/Max"] = 92_233_720_368_547_758,
            ["Test/Jackpot/Config/EnableLiveJackpot/ThreeCardPoker"] = true,
            ["Test/Jackpot/Current/Overall"] = 10_006L,
            ["Test/Jackpot/Current/MisStud"] = 2L,
            ["Production/Jackpot/Current/Overall"] = 10_000L,
        };
        var found = new Dictionary<string, object?>();
        // Reads answer through callbacks, so the dictionary is complete only after the tree has
        // settled and the queue is drained. A path that never answered would be missing and fail
        // the comparison.
        foreach (string path in wanted.Keys) run.Tree.Read(path, reading => found[path] = reading.Value);
        run.Tree.Settle();
        run.Answers.Drain();
        Assert.Equal(wanted, found);
    }
}
