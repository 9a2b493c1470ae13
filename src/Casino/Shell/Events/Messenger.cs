namespace Casino.Shell.Events;

/// <summary>
/// Carries events between components that do not know each other. Handlers run at once, in the order they were
/// added. A change of scene empties it: subscribe when a component starts, never when it is made.
/// </summary>
public static class Messenger
{
    static Dictionary<string, Delegate> EventTable => Run.Current.Get<Dictionary<string, Delegate>>();

    public static void AddListener(string eventType, Callback handler) => Add(eventType, handler);

    public static void AddListener<T>(string eventType, Callback<T> handler) => Add(eventType, handler);

    public static void AddListener<T, U>(string eventType, Callback<T, U> handler) => Add(eventType, handler);

    public static void AddListener<T, U, V>(string eventType, Callback<T, U, V> handler) => Add(eventType, handler);

    public static void RemoveListener(string eventType, Callback handler) => Remove(eventType, handler);

    public static void RemoveListener<T>(string eventType, Callback<T> handler) => Remove(eventType, handler);

    public static void RemoveListener<T, U>(string eventType, Callback<T, U> handler) => Remove(eventType, handler);

    public static void RemoveListener<T, U, V>(string eventType, Callback<T, U, V> handler) => Remove(eventType, handler);

    public static void Broadcast(string eventType) => Find<Callback>(eventType)?.Invoke();

    public static void Broadcast<T>(string eventType, T first) => Find<Callback<T>>(eventType)?.Invoke(first);

    public static void Broadcast<T, U>(string eventType, T first, U second) => Find<Callback<T, U>>(eventType)?.Invoke(first, second);

    public static void Broadcast<T, U, V>(string eventType, T first, U second, V third) =>
        Find<Callback<T, U, V>>(eventType)?.Invoke(first, second, third);

    /// <summary>Forgets every subscription; called between the making and the starting of a new scene's objects.</summary>
    public static void Clear() => EventTable.Clear();

    static void Add(string eventType, Delegate handler)
    {
        var known = EventTable.GetValueOrDefault(eventType);
        if (known is not null && known.GetType() != handler.GetType())
            throw new ListenerException($"Attempting to add listener with inconsistent signature for event type {eventType}. Current listeners have type {known.GetType().Name} and listener being added has type {handler.GetType().Name}");
        EventTable[eventType] = Delegate.Combine(known, handler);
    }

    static void Remove(string eventType, Delegate handler)
    {
        if (!EventTable.TryGetValue(eventType, out var known))
            throw new ListenerException($"Attempting to remove listener for type \"{eventType}\" but Messenger doesn't know about this event type.");
        if (known.GetType() != handler.GetType())
            throw new ListenerException($"Attempting to remove listener with inconsistent signature for event type {eventType}. Current listeners have type {known.GetType().Name} and listener being removed has type {handler.GetType().Name}");
        if (Delegate.Remove(known, handler) is { } left) EventTable[eventType] = left;
        else EventTable.Remove(eventType);
    }

    static T? Find<T>(string eventType) where T : Delegate
    {
        if (!EventTable.TryGetValue(eventType, out var handlers)) return null;
        return handlers.GetType() == typeof(T)
            ? (T)handlers
            : throw new BroadcastException($"Broadcasting message \"{eventType}\" but listeners have a different signature than the broadcaster.");
    }

    /// <summary>A subscription or its removal does not fit the handlers that are there.</summary>
    public sealed class ListenerException(string message) : Exception(message);

    /// <summary>An event was raised with other arguments than its handlers take.</summary>
    public sealed class BroadcastException(string message) : Exception(message);
}
