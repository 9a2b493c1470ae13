using System.Collections.Concurrent;

namespace Platform.Threads;

/// <summary>What other threads have found out. It is taken up on the main thread, between two of its steps.</summary>
public sealed class AnswerQueue
{
    readonly ConcurrentQueue<Action> _answers = new();

    /// <summary>Raised on the answering thread: the main thread may be asleep.</summary>
    public event Action? Arrived;

    public void Post(Action answer)
    {
        _answers.Enqueue(answer);
        Arrived?.Invoke();
    }

    /// <summary>Takes up what has arrived by now; what these answers ask for comes next time.</summary>
    public void Drain()
    {
        for (int left = _answers.Count; left > 0 && _answers.TryDequeue(out var answer); left--) answer();
    }
}
