using System.Collections.Concurrent;

namespace Platform.Threads;

/// <summary>
/// One background thread that does what it is told in turn. After each order, and as long as
/// <c>watch</c> answers true again after each <c>pace</c>, it also looks after things of its own.
/// </summary>
public sealed class Worker : IDisposable
{
    readonly BlockingCollection<Action> _orders = [];
    readonly TimeSpan _pace;
    readonly Func<bool> _watch;
    readonly Thread _thread;
    int _unfinished;

    public Worker(string name, TimeSpan pace, Func<bool> watch)
    {
        (_pace, _watch) = (pace, watch);
        _thread = new Thread(Work) { Name = name, IsBackground = true };
        _thread.Start();
    }

    /// <summary>Orders given after the end are dropped.</summary>
    public void Post(Action order)
    {
        if (_orders.IsAddingCompleted) return;
        Interlocked.Increment(ref _unfinished);
        _orders.Add(order);
    }

    /// <summary>Blocks until all that was ordered so far is done.</summary>
    public void Settle()
    {
        if (Volatile.Read(ref _unfinished) == 0) return;
        using var done = new ManualResetEventSlim();
        Post(done.Set);
        if (!_orders.IsAddingCompleted) done.Wait();
    }

    /// <summary>Lets the worker finish its orders, but not for ever.</summary>
    public void Dispose()
    {
        _orders.CompleteAdding();
        _thread.Join(TimeSpan.FromSeconds(2));
    }

    void Work()
    {
        bool isWatching = false;
        while (!_orders.IsCompleted)
        {
            _orders.TryTake(out var order, isWatching ? _pace : Timeout.InfiniteTimeSpan);
            order?.Invoke();
            isWatching = _watch();
            if (order is not null) Interlocked.Decrement(ref _unfinished);
        }
    }
}
