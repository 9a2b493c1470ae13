/*
 * Keeps each leaf as a row of path and JSON in SQLite and supplies the storage steps that
 * RealtimeTree runs on its worker thread. The connection opens at first use, and Found gives an
 * empty database its table and seed. Changes run in transactions, which roll back when disposed
 * without a commit, so an early return or an exception leaves the rows as they were.
 */
using Microsoft.Data.Sqlite;
using Platform.Threads;

namespace Platform.Realtime;

/// <summary>The tree in a file that all copies running on this machine have open.</summary>
public sealed class LocalTree(string? path, AnswerQueue answers, IReadOnlyDictionary<string, object> seed) : RealtimeTree(answers, seed)
{
    SqliteConnection? _connection;
    long _version;

    SqliteConnection Connection => _connection ??= Open();

    private protected override IReadOnlyList<Leaf> Load(string path)
    {
        // In character order 0 comes right after the slash, so the range holds just the paths
        // below the node: for a/b it finds a/b/c but not a/bc.
        using var command = Command("SELECT path, json FROM leaves WHERE path = $path OR path > $path || '/' AND path < $path || '0' ORDER BY path", path);
        using var reader = command.ExecuteReader();
        var leaves = new List<Leaf>();
        while (reader.Read()) leaves.Add(new Leaf(reader.GetString(0), reader.GetString(1)));
        return leaves;
    }

    private protected override void Store(string path, IReadOnlyList<Leaf> leaves)
    {
        using var transaction = Connection.BeginTransaction();
        Run("DELETE FROM leaves WHERE path = $path OR path > $path || '/' AND path < $path || '0'", path);
        foreach (var leaf in leaves) Put(leaf);
        transaction.Commit();
    }

    private protected override void Increase(string path, long amount)
    {
        // The transaction takes the write lock before the read, so no other copy can change the
        // number in between.
        using var transaction = Connection.BeginTransaction();
        if (!long.TryParse(Ask("SELECT json FROM leaves WHERE path = $path", path) as string, out long value)) return;
        Put(new Leaf(path, $"{value + amount}"));
        transaction.Commit();
    }

    private protected override long? CountOn(string path)
    {
        using var transaction = Connection.BeginTransaction();
        // A missing row counts as 0, so the first answer is 1, whereas Increase leaves a missing
        // row missing.
        if (!long.TryParse(Ask("SELECT json FROM leaves WHERE path = $path", path) as string ?? "0", out long count)) return null;
        Put(new Leaf(path, $"{++count}"));
        transaction.Commit();
        return count;
    }

    private protected override bool HasChanged()
    {
        long last = _version;
        // SQLite changes this number when another connection commits, not for commits of this one;
        // the base class delivers after its own changes itself.
        _version = (long)Ask("PRAGMA data_version")!;
        return _version != last;
    }

    /// <summary>
    /// Uses the field, as the property would open a connection just to close it.
    /// </summary>
    private protected override void Close() => _connection?.Dispose();

    SqliteConnection Open()
    {
        if (path is not null) Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path ?? ":memory:", Pooling = false, DefaultTimeout = 5 }.ToString());
        try
        {
            connection.Open();
            // Must be set before Run and Found, which go through Connection and would otherwise
            // enter Open again.
            _connection = connection;
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
            Found();
        }
        catch
        {
            connection.Dispose();
            // Cleared so that the next use tries to open the file again.
            _connection = null;
            throw;
        }
        return connection;
    }

    void Found()
    {
        using var transaction = Connection.BeginTransaction();
        // Another copy may have created the table already; the check and the creation share one
        // transaction, so only one copy lays the seed.
        if ((long)Ask("SELECT COUNT(*) FROM sqlite_master")! > 0) return;
        Run("CREATE TABLE leaves (path TEXT PRIMARY KEY, json TEXT NOT NULL) WITHOUT ROWID");
        foreach (var leaf in Seed) Put(leaf);
        transaction.Commit();
    }

    void Put(Leaf leaf) => Run("INSERT OR REPLACE INTO leaves VALUES ($path, $json)", leaf.Path, leaf.Json);

    object? Ask(string sql, string? path = null)
    {
        using var command = Command(sql, path);
        return command.ExecuteScalar();
    }

    void Run(string sql, string? path = null, string? json = null)
    {
        using var command = Command(sql, path, json);
        command.ExecuteNonQuery();
    }

    SqliteCommand Command(string sql, string? path = null, string? json = null)
    {
        var command = Connection.CreateCommand();
        command.CommandText = sql;
        if (path is not null) command.Parameters.AddWithValue("$path", path);
        if (json is not null) command.Parameters.AddWithValue("$json", json);
        return command;
    }
}
