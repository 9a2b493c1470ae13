namespace Casino.Wallet.Services;

/// <summary>
/// Reads and writes the realtime tree. A read gives a number at once; its answer is there when
/// <see cref="IsFinish"/> says so, and one getter takes it.
/// </summary>
public sealed class ServerDataManager
{
    readonly Dictionary<long, (DataTransactionResult Result, object? Value)> _finished = [];
    long _currentTransactionID;
    bool _isInited;

    static ServerDataManager Current => Run.Current.Get<ServerDataManager>();

    /// <summary>Chooses the root of all paths; only the first call of a run counts.</summary>
    public static void Init(bool isTestServer)
    {
        if (Current._isInited) return;
        Current._isInited = true;
        RealtimeDataConnector.Init(isTestServer);
    }

    public static bool IsInited() => Current._isInited;

    public static long RequestGetData(params string[] path) => Request<object?>(RealtimeDataConnector.GetData, path);

    /// <summary>Asks whether a node holds anything; <see cref="GetBool"/> takes the answer.</summary>
    public static long KeyExist(params string[] path) => Request<bool>(RealtimeDataConnector.KeyExist, path);

    /// <summary>Asks for the next number of a counter; <see cref="GetLong"/> takes the answer.</summary>
    public static long RequestCount(params string[] path) => Request<object?>(RealtimeDataConnector.Count, path);

    public static bool IsFinish(long id) => Current._finished.ContainsKey(id);

    public static bool IsWaitingTransaction(long id) => !IsFinish(id);

    /// <summary>Tells a failure from a node that holds nothing, which the getters do not. To be asked before them.</summary>
    public static bool HasFailed(long id) => Current._finished.GetValueOrDefault(id).Result == DataTransactionResult.FAILED;

    public static string? GetString(long id, bool willDelete) => Take(id, willDelete, failed: "") as string;

    public static object? GetObject(long id, bool willDelete) => Take(id, willDelete, failed: "");

    public static bool GetBool(long id, bool willDelete) => Utility.ParseBool(Take(id, willDelete));

    public static long GetLong(long id, bool willDelete) => Utility.ParseLong(Take(id, willDelete));

    public static long GetInt(long id, bool willDelete) => Utility.ParseInt(Take(id, willDelete));

    public static IReadOnlyDictionary<string, object?>? GetDictionary(long id, bool willDelete) =>
        Take(id, willDelete, failed: new Dictionary<string, object?>()) as IReadOnlyDictionary<string, object?>;

    /// <summary>The only getter that can be asked again.</summary>
    public static IReadOnlyList<object?>? GetList(long id) => Current._finished.GetValueOrDefault(id).Value as IReadOnlyList<object?>;

    /// <summary>
    /// Reads a path and adds its value to a list: a whole number, text, truth value, list or map, as <paramref name="kind"/> says.
    /// A read that fails adds nothing.
    /// </summary>
    public static IEnumerable<Wait> RequestGet(List<object?> results, Type kind, params string[] path)
    {
        long id = RequestGetData(path);
        while (IsWaitingTransaction(id)) yield return Wait.Seconds(1);
        if (HasFailed(id)) Current._finished.Remove(id);
        else if (kind == typeof(int) || kind == typeof(long)) results.Add(GetLong(id, true));
        else if (kind == typeof(string)) results.Add(GetString(id, true));
        else if (kind == typeof(bool)) results.Add(GetBool(id, true));
        else if (kind == typeof(List<object?>)) results.Add(GetList(id));
        else if (kind == typeof(Dictionary<string, object?>)) results.Add(GetDictionary(id, true));
    }

    public static void SetData(object? value, params string[] path) => RealtimeDataConnector.SetData(path, value);

    public static void DeleteData(params string[] path) => SetData(null, path);

    public static void ReduceBy(long amount, params string[] path) => RealtimeDataConnector.ReduceBy(path, amount);

    public static void IncreaseBy(long amount, params string[] path) => ReduceBy(-amount, path);

    public static IDisposable RequestSubcribeData<T>(Callback<T?> callback, params string[] path) =>
        RealtimeDataConnector.RequestSubcribeData(path, callback);

    static long Request<T>(Action<string[], Callback<T, DataTransactionResult>> ask, string[] path)
    {
        var manager = Current;
        long id = ++manager._currentTransactionID;
        ask(path, (value, result) => manager._finished[id] = (result, value));
        return id;
    }

    static object? Take(long id, bool willDelete, object? failed = null)
    {
        if (!Current._finished.TryGetValue(id, out var answer)) return failed;
        bool isFound = answer.Result == DataTransactionResult.SUCCESS;
        if (willDelete || !isFound) Current._finished.Remove(id);
        return isFound ? answer.Value : failed;
    }
}
