/*
 * Runs the same checks on a tree of values in a local database file and on one in a Redis server.
 * Several trees opened on one storage play the part of several running copies of the program.
 * Answers arrive through one queue and are delivered only when WaitFor or a test drains it. The
 * server is shared by the tests of the class, while folder, queue and trees are new for each.
 */
using Microsoft.Data.Sqlite;
using Platform.Realtime;
using Platform.Threads;

namespace Casino.Tests.Foundation;

[Collection(nameof(RealtimeTreeTests))]
public sealed class RealtimeTreeTests(RedisServer redis) : IClassFixture<RedisServer>, IDisposable
{
    static readonly Dictionary<string, object> _seed = new() { ["Config/Version"] = 1, ["Jackpot"] = 10_000L };

    readonly AnswerQueue _answers = new();
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<RealtimeTree> _trees = [];

    public void Dispose()
    {
        // The trees go first, as they work on the file in the folder.
        _trees.ForEach(tree => tree.Dispose());
        Directory.Delete(_folder, true);
    }

    /// <summary>Another copy of the program on the same storage.</summary>
    RealtimeTree Open(bool isShared)
    {
        Assert.SkipUnless(!isShared || redis.IsInstalled, "There is no Redis server on this machine.");
        _trees.Add(isShared ? new RedisTree(redis.Address, _answers, _seed) : new LocalTree(Path.Combine(_folder, "tree.db"), _answers, _seed));
        return _trees[^1];
    }

    Reading Read(RealtimeTree tree, string path)
    {
        Reading? reading = null;
        tree.Read(path, x => reading = x);
        // No answer may come during the call itself, only out of the queue.
        Assert.Null(reading);
        WaitFor(() => reading is not null);
        return reading!.Value;
    }

    void WaitFor(Func<bool> condition, double seconds = 1) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Without draining inside the loop the condition could never come true, as the callbacks
        // run here.
        _answers.Drain();
        return condition();
    }, TimeSpan.FromSeconds(seconds)));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatOneCopyWritesAnotherReads(bool isShared)
    {
        var (one, other) = (Open(isShared), Open(isShared));
        // The seed holds an int, but whole numbers are read back as long.
        Assert.Equal(1L, Read(other, "Config/Version").Value);
        object[] values = [true, -5L, 12.5, "it's \"5\" / ž", new List<object?> { "a", 2L }, new Dictionary<string, object?> { ["name"] = "x", ["id"] = 7L }];
        foreach (object value in values)
        {
            one.Write("Test/Node", value);
            // Settle lets the writes reach the storage before the other copy reads.
            one.Settle();
            Assert.Equivalent(new Reading(true, value), Read(other, "Test/Node"), strict: true);
        }
        one.Write("Test/Node/id", null);
        // A neighbour whose name merely begins with the same letters must not show up under
        // Test/Node. Writing null to Test then removes everything below it.
        one.Write("Test/NodeNext", 1);
        one.Settle();
        Assert.Equivalent(new Dictionary<string, object?> { ["name"] = "x" }, Read(other, "Test/Node").Value, strict: true);
        one.Write("Test", null);
        one.Settle();
        // True with null means the storage answered and holds nothing; false, as in the test of
        // the lost server, means there was no answer.
        Assert.Equal(new Reading(true, null), Read(other, "Test/NodeNext"));
    }

    [Fact]
    public void AValueWrittenByHandIsAText()
    {
        var tree = Open(isShared: false);
        Assert.Equal(10_000L, Read(tree, "Jackpot").Value);
        // Without pooling the file is let go on disposal and does not hinder deleting the folder.
        using var file = new SqliteConnection($"Data Source={_folder}/tree.db;Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        // The text is not valid JSON, so it must be handed out as it stands. That it is seen at
        // all shows that Read goes to the file.
        command.CommandText = "UPDATE leaves SET json = 'ten thousand'";
        command.ExecuteNonQuery();
        Assert.Equal("ten thousand", Read(tree, "Jackpot").Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ChangesOfANumberAtTheSameTimeAreAllKept(bool isShared)
    {
        var (one, other) = (Open(isShared), Open(isShared));
        one.Write("Count", 1000);
        one.Write("Text", "a");
        one.Settle();
        for (int i = 0; i < 200; i++)
        {
            one.Add("Count", 3);
            other.Add("Count", -2);
        }
        one.Add("Absent", 1);
        one.Add("Text", 1);
        one.Settle();
        other.Settle();
        // 1000 + 200 * 3 - 200 * 2 = 1200, so no addition overwrote another. Adding to a missing
        // value or to a text changes nothing.
        Assert.Equal((1200L, null, "a"), (Read(one, "Count").Value, Read(one, "Absent").Value, Read(one, "Text").Value));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryCopySeesAChangeWithinASecond(bool isShared)
    {
        var (one, other) = (Open(isShared), Open(isShared));
        one.Write("Pot", 5);
        one.Settle();
        var seen = new List<object?>();
        var following = other.Follow("Pot", seen.Add);
        Assert.Empty(seen);
        WaitFor(() => seen.Count == 1);
        one.Add("Pot", 2);
        WaitFor(() => seen.Count == 2);
        other.Write("Pot", 7);
        other.Write("Pot", null);
        WaitFor(() => seen.Count == 3);
        // Writing 7 over 7 is not reported again, but the removal is, as null.
        Assert.Equal([5L, 7L, null], seen);
        following.Dispose();
        other.Write("Pot", 8);
        other.Settle();
        _answers.Drain();
        Assert.Equal(3, seen.Count);
    }

    /// <summary>The player keeps what was last seen, and gets the live value back by himself.</summary>
    [Fact]
    public void AServerThatGoesAwayIsFoundAgain()
    {
        Assert.SkipUnless(redis.IsInstalled, "There is no Redis server on this machine.");
        redis.Stop();
        var tree = Open(isShared: true);
        object? pot = null;
        tree.Follow("Jackpot", value => pot = value);
        // The server is down, so this value can only come from the seed.
        WaitFor(() => pot is 10_000L, seconds: 10);
        Assert.Equal(new Reading(false, null), Read(tree, "Unknown"));
        // This addition is lost, not saved up: the total below is 10,005 and not 10,006.
        tree.Add("Jackpot", 1);
        redis.Start();
        Open(isShared: true).Add("Jackpot", 5);
        WaitFor(() => pot is 10_005L, seconds: 15);
        redis.Stop();
        Assert.Equal((new Reading(false, null), 10_005L), (Read(tree, "Jackpot"), pot));
        // The server keeps nothing on disk and starts empty again.
        redis.Start();
        Open(isShared: true).Write("Jackpot", 3);
        WaitFor(() => pot is 3L, seconds: 15);
    }
}
