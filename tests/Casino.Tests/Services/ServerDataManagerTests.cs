/*
 * Exercises the request interface of ServerDataManager against an in-process tree. A request
 * returns an id at once, its answer arrives when the tree settles and the queue is drained, and
 * typed getters then read it by that id. The tests cover the starting data, conversion between
 * kinds, and values followed over several changes.
 */
namespace Casino.Tests.Services;

public sealed class ServerDataManagerTests : IDisposable
{
    readonly Run _run = new(new RunSettings());

    public ServerDataManagerTests()
    {
        ServerDataManager.Init(false);
        ServerDataManager.Init(true);
    }

    public void Dispose() => _run.Dispose();

    void TakeAnswers()
    {
        // Settling comes first: it lets the tree finish its work, whose answers the queue then
        // hands to their callbacks.
        _run.Tree.Settle();
        _run.Answers.Drain();
    }

    /// <summary>
    /// Returns the id of a request that has been answered but not yet read, having checked that it
    /// was waiting before.
    /// </summary>
    long Ask(params string[] path)
    {
        long id = ServerDataManager.RequestGetData(path);
        Assert.True(ServerDataManager.IsWaitingTransaction(id));
        TakeAnswers();
        Assert.True(ServerDataManager.IsFinish(id));
        return id;
    }

    [Fact]
    public void ANewTreeShowsFinishedTablesAndAJackpot()
    {
        Assert.Equal(1, ServerDataManager.GetInt(Ask(ServerDataKey.Config, ServerDataKey.ConfigVersion), true));
        Assert.Equal(1, ServerDataManager.GetInt(Ask(ServerDataKey.Config, ServerDataKey.AioShowUlti), true));
        var jackpots = ServerDataManager.GetDictionary(Ask(ServerDataKey.Jackpot, ServerDataKey.Current), true)!;
        Assert.Equal(23, jackpots.Count);
        Assert.Equal((10_000L, 0L), (jackpots[ServerDataKey.Overall], jackpots[ServerDataKey.Velmaro]));
    }

    /// <summary>
    /// Text counts as a number only if it is whole, with spaces around it allowed: " 42 " gives 42
    /// and "4.2" gives 0. Likewise 30.0 gives 30 but 12.5 gives 0. Only text is returned as text;
    /// other kinds give null.
    /// </summary>
    [Theory]
    [InlineData(" 42 ", 42, false, " 42 ")]
    [InlineData("4.2", 0, false, "4.2")]
    [InlineData("TRUE", 0, true, "TRUE")]
    [InlineData(true, 0, true, null)]
    [InlineData(1, 1, false, null)]
    [InlineData(30.0, 30, false, null)]
    [InlineData(12.5, 0, false, null)]
    [InlineData(null, 0, false, null)]
    public void AnswersAreReadAsTheKindAskedFor(object? value, long number, bool truth, string? text)
    {
        ServerDataManager.SetData(value, "Some", "Node");
        long id = Ask("Some", "Node");
        // The first two getters pass false and leave the answer in place; the last passes true and
        // lets it go. After that the id no longer counts as finished and its text is empty.
        Assert.Equal((number, truth, text), (ServerDataManager.GetLong(id, false), ServerDataManager.GetBool(id, false), ServerDataManager.GetString(id, true)));
        Assert.False(ServerDataManager.IsFinish(id));
        Assert.Equal("", ServerDataManager.GetString(id, true));
    }

    [Fact]
    public void ASequenceCanWaitForAValueAndAPanelFollowIt()
    {
        var pots = new List<long>();
        var following = ServerDataManager.RequestSubcribeData<long>(pots.Add, ServerDataKey.Jackpot, ServerDataKey.Current, ServerDataKey.Overall);
        // Negative amounts turn the direction round: 10,000 - (-2) = 10,002, and 10,002 + (-5) =
        // 9,997.
        ServerDataManager.ReduceBy(-2, ServerDataKey.Jackpot, ServerDataKey.Current, ServerDataKey.Overall);
        ServerDataManager.IncreaseBy(-5, ServerDataKey.Jackpot, ServerDataKey.Current, ServerDataKey.Overall);
        var results = new List<object?>();
        new Timeline(_run.Clock).Play(ServerDataManager.RequestGet(results, typeof(int), ServerDataKey.Jackpot, ServerDataKey.Current, ServerDataKey.Overall));
        TakeAnswers();
        // Disposed before the deletion, so the list of pots must not grow when the node
        // disappears.
        following.Dispose();
        ServerDataManager.DeleteData(ServerDataKey.Jackpot);
        // Gives the waiting sequence a pass in which to pick up its answer.
        _run.Clock.Advance(1);
        TakeAnswers();
        Assert.Equal([10_000, 10_002, 9_997], pots);
        Assert.Equal([9_997L], results);
    }
}
