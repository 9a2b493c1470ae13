using Platform.Realtime;
using Platform.Threads;

namespace Casino.Wallet.Services;

/// <summary>Speaks to the realtime tree, below the root that <see cref="Init"/> has chosen.</summary>
public sealed class RealtimeDataConnector
{
    string? _root;

    /// <summary>The path of the chosen root.</summary>
    public static string rootRef =>
        Run.Current.Get<RealtimeDataConnector>()._root ?? throw new InvalidOperationException("The realtime tree has no root yet.");

    public static void Init(bool isTestServer) =>
        Run.Current.Get<RealtimeDataConnector>()._root = isTestServer ? ServerDataKey.Test : ServerDataKey.Production;

    /// <summary>Each segment names exactly one child, whatever it holds: it may be a name that somebody has typed.</summary>
    public static string GetRef(IEnumerable<string> segments, string baseRef) => string.Join('/', segments.Select(Escape).Prepend(baseRef));

    public static void GetData(IEnumerable<string> path, Callback<object?, DataTransactionResult> callback) =>
        Run.Current.Tree.Read(GetRef(path, rootRef), AnswerTo(callback));

    /// <summary>Adds 1 to a counter, which need not exist yet, and answers with its new value.</summary>
    public static void Count(IEnumerable<string> path, Callback<object?, DataTransactionResult> callback) =>
        Run.Current.Tree.Count(GetRef(path, rootRef), AnswerTo(callback));

    public static void KeyExist(IEnumerable<string> path, Callback<bool, DataTransactionResult> callback) =>
        GetData(path, (value, result) => callback(value is not null, result));

    public static void SetData(IEnumerable<string> path, object? value) => Run.Current.Tree.Write(GetRef(path, rootRef), value);

    /// <summary>Takes an amount off a whole number; where there is none, nothing changes.</summary>
    public static void ReduceBy(IEnumerable<string> path, long amount) => Run.Current.Tree.Add(GetRef(path, rootRef), -amount);

    /// <summary>Delivers the present value and each new one of the wanted kind, nothing as the kind's default, until the result is disposed.</summary>
    public static IDisposable RequestSubcribeData<T>(IEnumerable<string> path, Callback<T?> callback) =>
        Run.Current.Tree.Follow(GetRef(path, rootRef), value =>
        {
            if (value is null) callback(default);
            else if (value is T wanted) callback(wanted);
        });

    internal static RealtimeTree OpenTree(RunSettings settings, AnswerQueue answers)
    {
        RealtimeTree tree = settings.Database is { } address
            ? new RedisTree(address, answers, Seed())
            : new LocalTree(settings.PathOf("realtime.db"), answers, Seed());
        tree.Troubled += trouble => Log.Write(trouble);
        return tree;
    }

    static Action<Reading> AnswerTo(Callback<object?, DataTransactionResult> callback) =>
        reading => callback(reading.Value, reading.IsFound ? DataTransactionResult.SUCCESS : DataTransactionResult.FAILED);

    /// <summary>As in web addresses; a lone per cent sign stands for the empty name.</summary>
    static string Escape(string segment) =>
        segment == "" ? "%" : string.Concat(segment.Select(sign => sign is '%' or '/' || char.IsControl(sign) ? $"%{(int)sign:X2}" : $"{sign}"));

    static Dictionary<string, object> Seed()
    {
        const string Config = $"{ServerDataKey.Production}/{ServerDataKey.Config}";
        const string Jackpots = $"{ServerDataKey.Production}/{ServerDataKey.Jackpot}/{ServerDataKey.Current}";
        var seed = ServerDataKey.Games.ToDictionary(game => $"{Jackpots}/{game}", _ => (object)0);
        seed[$"{Jackpots}/{ServerDataKey.Overall}"] = JackpotController.StartingValue;
        seed[$"{Config}/{ServerDataKey.ConfigVersion}"] = 1;
        seed[$"{Config}/{ServerDataKey.AioShowUlti}"] = 1;
        return seed;
    }
}
