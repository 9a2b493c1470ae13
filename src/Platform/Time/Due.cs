namespace Platform.Time;

/// <summary>One call that the clock owes.</summary>
sealed class Due(Action action)
{
    public bool IsCancelled { get; private set; }

    public void Cancel() => IsCancelled = true;

    public void Run() => action();
}
