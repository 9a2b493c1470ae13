using System.Collections.Concurrent;

namespace HandPlayer.Workers;

/// <summary>
/// Plays hand files and wanders side by side. The toolkit has one thread and the program one current run, so each
/// takes a process; these are kept for the next job, for starting one takes longer than most jobs.
/// </summary>
/// <param name="patience">How long a job may take.</param>
public sealed class Crew(TimeSpan patience) : IDisposable
{
    /// <summary>A worker that has grown beyond this many bytes makes room for a fresh one.</summary>
    const long MostMemory = 1_000_000_000;

    readonly SemaphoreSlim _places = new(Size);
    readonly ConcurrentStack<WorkerProcess> _idle = [];

    static int Size => int.TryParse(Environment.GetEnvironmentVariable("CASINO_TEST_WORKERS"), out int wanted) && wanted > 0
        ? wanted
        : (int)Math.Clamp(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / (3 * MostMemory / 2), 1, Environment.ProcessorCount);

    /// <param name="job">The path of a hand file, or the command line of a wander.</param>
    public async Task<Outcome> Do(params string[] job)
    {
        await _places.WaitAsync();
        try
        {
            var worker = _idle.TryPop(out var idle) ? idle : new WorkerProcess();
            var outcome = await worker.Do(job, patience);
            if (outcome.IsWell && worker.Memory < MostMemory) _idle.Push(worker);
            else worker.Dispose(); // what a failure has left behind must not fail the next job
            return outcome;
        }
        finally { _places.Release(); }
    }

    public void Dispose()
    {
        while (_idle.TryPop(out var worker)) worker.Dispose();
    }
}
