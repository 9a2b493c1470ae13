/*
 * Tests the event messenger: the order of its handlers, removal during a broadcast, and the
 * exceptions for handlers or arguments that do not fit an event. The handlers write to a log that
 * shows who was called.
 */
namespace Casino.Tests.Shell;

public sealed class MessengerTests : IDisposable
{
    readonly Run _run = new(new RunSettings());
    readonly List<string> _log = [];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void HandlersRunInOrderAndMayLeaveWhileRunning()
    {
        void First(long chip)
        {
            _log.Add($"first {chip}");
            // Leaving in the middle of a broadcast must not make Second miss it: the 10 reaches
            // both, the 20 only Second.
            Messenger.RemoveListener<long>("chip", First);
        }
        void Second(long chip) => _log.Add($"second {chip}");
        Messenger.AddListener<long>("chip", First);
        Messenger.AddListener<long>("chip", Second);
        Messenger.Broadcast("chip", 10L);
        Messenger.Broadcast("chip", 20L);
        Assert.Equal(["first 10", "second 10", "second 20"], _log);
    }

    [Fact]
    public void MismatchesAreReported()
    {
        void Listen() => _log.Add("heard");
        // Without listeners there is nothing to mismatch, so this passes; the same call throws
        // once Listen is registered.
        Messenger.Broadcast("event", 1);
        Messenger.AddListener("event", Listen);
        Assert.Throws<Messenger.ListenerException>(() => Messenger.AddListener<bool>("event", _ => { }));
        Assert.Throws<Messenger.ListenerException>(() => Messenger.RemoveListener<bool>("event", _ => { }));
        Assert.Throws<Messenger.BroadcastException>(() => Messenger.Broadcast("event", 1));
        Messenger.Broadcast("event");
        Messenger.RemoveListener("event", Listen);
        // Already removed above, so a second removal throws.
        Assert.Throws<Messenger.ListenerException>(() => Messenger.RemoveListener("event", Listen));
        Assert.Equal(["heard"], _log);
    }
}
