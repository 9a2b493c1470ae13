namespace Platform.Threads;

/// <summary>
/// One background thread that does what it is told in turn. After each order, and as long as
/// <c>watch</c> answers true again after each <c>pace</c>, it also looks after things of its own.
/// </summary>
public sealed class Worker : IDisposable
{
    /// <summary>Waited for by its monitor: a blocking collection spins before each sleep, which took more of a core than the watching.</summary>
    readonly Queue<Action> _orders = [];

    readonly TimeSpan _pace;
    readonly Func<bool> _watch;
    readonly Thread _thread;
    int _unfinished;
    bool _isEnded;

    public Worker(string name, TimeSpan pace, Func<bool> watch)
    {
        (_pace, _watch) = (pace, watch);
        _thread = new Thread(Work) { Name = name, IsBackground = true };
        _thread.Start();
    }

    /// <summary>Orders given after the end are dropped, and answered with false.</summary>
    public bool Post(Action order)
    {
        lock (_orders)
        {
            if (_isEnded) return false;
            Interlocked.Increment(ref _unfinished);
            _orders.Enqueue(order);
            Monitor.Pulse(_orders);
            return true;
        }
    }

    /// <summary>Blocks until all that was ordered so far is done.</summary>
    public void Settle()
    {
        if (Volatile.Read(ref _unfinished) == 0) return;
        using var done = new ManualResetEventSlim();
        if (Post(done.Set)) done.Wait();
    }

    /// <summary>Lets the worker finish its orders, but not for ever.</summary>
    public void Dispose()
    {
        lock (_orders)
        {
            _isEnded = true;
            Monitor.Pulse(_orders);
        }
        _thread.Join(TimeSpan.FromSeconds(2));
    }

    void Work()
    {
        bool isWatching = false;
        while (true)
        {
            Action? order;
            lock (_orders)
            {
                if (_orders.Count == 0 && !_isEnded) Monitor.Wait(_orders, isWatching ? _pace : Timeout.InfiniteTimeSpan);
                if (!_orders.TryDequeue(out order) && _isEnded) return;
            }
            order?.Invoke();
            isWatching = _watch();
            if (order is not null) Interlocked.Decrement(ref _unfinished);
        }
    }
}
