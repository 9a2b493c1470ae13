using System.Data.Common;
using Platform.Threads;
using StackExchange.Redis;

namespace Platform.Realtime;

/// <summary>
/// A tree of values that several running copies of the program share. A path names a node, its segments parted by
/// slashes; a node holds a truth value, a number, a text, a list, a map or nothing. Nothing here waits for the
/// storage: answers come later, through the queue.
/// </summary>
public abstract class RealtimeTree : IDisposable
{
    static readonly TimeSpan _lookForChanges = TimeSpan.FromSeconds(.25);

    readonly AnswerQueue _answers;
    readonly IReadOnlyDictionary<string, object> _seed;
    readonly List<Following> _followed = [];
    readonly Worker _worker;

    /// <param name="answers">Brings answers to the main thread.</param>
    /// <param name="seed">Values by path that a new, empty tree starts with.</param>
    protected RealtimeTree(AnswerQueue answers, IReadOnlyDictionary<string, object> seed)
    {
        (_answers, _seed) = (answers, seed);
        _worker = new Worker("Realtime tree", _lookForChanges, Watch);
    }

    /// <summary>Something for the log: the storage is away or was damaged. Raised on the main thread.</summary>
    public event Action<string>? Troubled;

    /// <summary>Asks for a node's present value.</summary>
    public void Read(string path, Action<Reading> answer) => _worker.Post(() =>
    {
        var reading = Try(() => Load(path)) is { } leaves ? new Reading(true, Leaf.Join(path, leaves)) : new Reading(false, null);
        _answers.Post(() => answer(reading));
    });

    /// <summary>Puts a value in place of all that was at the node; null deletes it.</summary>
    public void Write(string path, object? value)
    {
        Leaf[] leaves = [.. Leaf.Split(path, value)];
        Change(() => Store(path, leaves));
    }

    /// <summary>Changes a whole number by an amount, whatever others do to it at the same time. A node that holds none stays as it is.</summary>
    public void Add(string path, long amount) => Change(() => Increase(path, amount));

    /// <summary>Takes the next number of a counter, which nobody else gets. A node that does not exist has counted 0.</summary>
    public void Count(string path, Action<Reading> answer) => _worker.Post(() =>
    {
        long? count = Try(() => CountOn(path));
        _answers.Post(() => answer(new Reading(count is not null, count)));
        DeliverAll();
    });

    /// <summary>
    /// Delivers the present value, then each new one, until the result is disposed. While the storage is away it may be
    /// an old one: whoever wants to write because of it reads it first.
    /// </summary>
    public IDisposable Follow(string path, Action<object?> changed)
    {
        var following = new Following(path, changed);
        _worker.Post(() =>
        {
            _followed.Add(following);
            Deliver(following);
        });
        return following;
    }

    /// <summary>Blocks until all that was asked so far is answered: for whoever lets time leap.</summary>
    public void Settle() => _worker.Settle();

    public void Dispose()
    {
        _worker.Post(() =>
        {
            _followed.Clear();
            Close();
        });
        _worker.Dispose();
        GC.SuppressFinalize(this);
    }

    // What follows runs on the tree's own thread. Storage that is away throws.

    /// <summary>All leaves at and below a path, in one order.</summary>
    private protected abstract IReadOnlyList<Leaf> Load(string path);

    /// <summary>What a follower is shown while a path cannot be loaded; null for nothing.</summary>
    private protected virtual IReadOnlyList<Leaf>? Recall(string path) => null;

    private protected abstract void Store(string path, IReadOnlyList<Leaf> leaves);

    private protected abstract void Increase(string path, long amount);

    /// <summary>Adds 1 and answers with the sum; null where the node holds something other than a whole number.</summary>
    private protected abstract long? CountOn(string path);

    /// <summary>Whether others may have changed something since this was last asked.</summary>
    private protected abstract bool HasChanged();

    private protected abstract void Close();

    /// <summary>Deals with a failure of the storage; true when it is worth trying again.</summary>
    private protected virtual bool Mend(Exception failure) => false;

    private protected void Report(string trouble) => _answers.Post(() => Troubled?.Invoke(trouble));

    private protected IEnumerable<Leaf> Seed => _seed.SelectMany(x => Leaf.Split(x.Key, x.Value));

    void Change(Action change) => _worker.Post(() =>
    {
        Try(() => { change(); return true; });
        DeliverAll();
    });

    bool Watch()
    {
        _followed.RemoveAll(x => x.IsEnded);
        if (_followed.Count > 0 && Try(HasChanged)) DeliverAll();
        return _followed.Count > 0;
    }

    void DeliverAll() => _followed.ForEach(Deliver);

    void Deliver(Following following)
    {
        var leaves = Try(() => Load(following.Path)) ?? Recall(following.Path);
        if (leaves is null || following.Seen?.SequenceEqual(leaves) == true) return;
        following.Seen = leaves;
        object? value = Leaf.Join(following.Path, leaves);
        _answers.Post(() => { if (!following.IsEnded) following.Changed(value); });
    }

    T? Try<T>(Func<T> action, bool canMend = true)
    {
        try { return action(); }
        catch (Exception e) when (e is DbException or RedisException or TimeoutException)
        {
            return canMend && Mend(e) ? Try(action, canMend: false) : default;
        }
    }

    sealed class Following(string path, Action<object?> changed) : IDisposable
    {
        volatile bool _isEnded;

        public string Path => path;
        public Action<object?> Changed => changed;
        public bool IsEnded => _isEnded;
        public IReadOnlyList<Leaf>? Seen { get; set; }

        public void Dispose() => _isEnded = true;
    }
}
