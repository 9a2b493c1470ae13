using Platform.Threads;
using StackExchange.Redis;

namespace Platform.Realtime;

/// <summary>
/// The tree on a Redis server: a hash of leaves and, for reading a node with all below it, the sorted set of their
/// paths. While the server is away, reads fail, writes are lost, and what is followed stands still as it was last seen.
/// </summary>
public sealed class RedisTree : RealtimeTree
{
    const string BelowPath = "redis.call('ZRANGEBYLEX', KEYS[2], '[' .. ARGV[1] .. '/', '(' .. ARGV[1] .. '0')";

    const string LoadScript = $$"""
        local answer = {}
        local paths = {{BelowPath}}
        table.insert(paths, 1, ARGV[1])
        for _, path in ipairs(paths) do
            local json = redis.call('HGET', KEYS[1], path)
            if json then table.insert(answer, path) table.insert(answer, json) end
        end
        return answer
        """;

    const string PutScript = """
        for i = 2, #ARGV, 2 do
            redis.call('HSET', KEYS[1], ARGV[i], ARGV[i + 1])
            redis.call('ZADD', KEYS[2], 0, ARGV[i])
        end
        redis.call('PUBLISH', KEYS[3], ARGV[1])
        """;

    const string StoreScript = $"""
        local old = {BelowPath}
        table.insert(old, ARGV[1])
        for _, path in ipairs(old) do
            redis.call('HDEL', KEYS[1], path)
            redis.call('ZREM', KEYS[2], path)
        end
        {PutScript}
        """;

    const string SeedScript = $"""
        if redis.call('EXISTS', KEYS[1]) == 1 then return end
        {PutScript}
        """;

    const string IncreaseScript = """
        if not string.match(redis.call('HGET', KEYS[1], ARGV[1]) or '', '^-?%d+$') then return end
        redis.call('HINCRBY', KEYS[1], ARGV[1], ARGV[2])
        redis.call('PUBLISH', KEYS[3], ARGV[1])
        """;

    const string CountScript = """
        local count = redis.call('HINCRBY', KEYS[1], ARGV[1], 1)
        redis.call('ZADD', KEYS[2], 0, ARGV[1])
        redis.call('PUBLISH', KEYS[3], ARGV[1])
        return count
        """;

    static readonly RedisKey[] _keys = ["{casino}:leaves", "{casino}:paths", "{casino}:changes"];

    readonly Uri _address;
    readonly Dictionary<string, IReadOnlyList<Leaf>> _lastSeen = [];
    ConnectionMultiplexer? _server;
    volatile bool _hasChanged, _isReady;
    bool _isAway;

    /// <param name="address"><c>redis://user:password@host:port</c>; <c>rediss</c> for an encrypted connection.</param>
    public RedisTree(Uri address, AnswerQueue answers, IReadOnlyDictionary<string, object> seed) : base(answers, seed) => _address = address;

    private protected override IReadOnlyList<Leaf> Load(string path)
    {
        string[] answer = (string[])Run(LoadScript, path)!;
        return _lastSeen[path] = [.. answer.Chunk(2).Select(x => new Leaf(x[0], x[1]))];
    }

    private protected override IReadOnlyList<Leaf>? Recall(string path)
    {
        var leaves = _lastSeen.GetValueOrDefault(path) ?? [.. Seed.Where(leaf => leaf.Path == path || leaf.Path.StartsWith(path + "/"))];
        return leaves.Count > 0 ? leaves : null;
    }

    private protected override void Store(string path, IReadOnlyList<Leaf> leaves) => Run(StoreScript, Arguments(path, leaves));

    private protected override void Increase(string path, long amount) => Run(IncreaseScript, path, amount);

    private protected override long? CountOn(string path) => (long)Run(CountScript, path);

    private protected override bool HasChanged()
    {
        if (!_hasChanged) return false;
        _hasChanged = false;
        return true;
    }

    private protected override void Close() => _server?.Dispose();

    static RedisValue[] Arguments(string path, IEnumerable<Leaf> leaves) =>
        [path, .. leaves.SelectMany(leaf => new RedisValue[] { leaf.Path, leaf.Json })];

    /// <summary>Each absence of the server is reported once.</summary>
    RedisResult Run(string script, params RedisValue[] values)
    {
        try
        {
            var result = Evaluate(script, values);
            _isAway = false;
            return result;
        }
        catch (Exception e) when (e is RedisException or TimeoutException)
        {
            if (!_isAway) Report($"The Redis server at {_address.Authority} does not answer; the jackpots stand still until it does.");
            _isAway = true;
            throw;
        }
    }

    RedisResult Evaluate(string script, RedisValue[] values)
    {
        _server ??= Connect();
        var database = _server.GetDatabase();
        if (!_isReady)
        {
            _server.GetSubscriber().Ping(); // from here on no change is missed
            database.ScriptEvaluate(SeedScript, _keys, Arguments("", Seed));
            _isReady = true;
        }
        return database.ScriptEvaluate(script, _keys, values);
    }

    ConnectionMultiplexer Connect()
    {
        string[] user = [.. _address.UserInfo.Split(':', 2).Select(Uri.UnescapeDataString)];
        var options = new ConfigurationOptions
        {
            EndPoints = { { _address.Host, _address.Port > 0 ? _address.Port : 6379 } },
            Ssl = _address.Scheme == "rediss",
            User = user[0] == "" ? null : user[0],
            Password = user.Length > 1 ? user[1] : null,
            AbortOnConnectFail = false,
            BacklogPolicy = BacklogPolicy.FailFast,
            ConnectTimeout = 2000,
            SyncTimeout = 2000,
            ReconnectRetryPolicy = new ExponentialRetry(500, 10_000),
        };
        var server = ConnectionMultiplexer.Connect(options);
        server.ConnectionRestored += (_, _) =>
        {
            _isReady = false; // it may have come back empty
            _hasChanged = true;
        };
        server.GetSubscriber().Subscribe(RedisChannel.Literal(_keys[2].ToString()), (_, _) => _hasChanged = true, CommandFlags.FireAndForget);
        return server;
    }
}
