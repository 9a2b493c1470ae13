namespace Platform.Time;

/// <summary>One call that the clock owes.</summary>
sealed class Due(Action action)
{
    Action? _action = action;

    public bool IsCancelled => _action is null;

    /// <summary>Forgets the action: a cancelled call stays in the clock's queue for a while, and would keep its table in memory.</summary>
    public void Cancel() => _action = null;

    public void Run() => _action?.Invoke();
}
