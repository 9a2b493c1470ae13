using Microsoft.Data.Sqlite;

namespace Platform.Store;

/// <summary>
/// Whole numbers, fractions and texts by key, held in memory and kept in one file. Writes reach the file with
/// <see cref="Save"/>, all or none. A value read as another kind than it was written counts as missing.
/// </summary>
public sealed class PreferenceStore : IDisposable
{
    const int FileIsBusy = 5;

    readonly Dictionary<string, object> _values = [];
    readonly HashSet<string> _unsaved = [];
    readonly SqliteConnection? _file;
    bool _cleared;

    /// <param name="path">Null keeps nothing beyond the life of this object.</param>
    /// <exception cref="StoreInUseException">Another running copy of the program holds the file.</exception>
    public PreferenceStore(string? path)
    {
        if (path is null) return;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        try
        {
            _file = Open(path);
        }
        catch (SqliteException e) when (DamagedFiles.IsDamage(e))
        {
            DamagedFile = DamagedFiles.PutAside(path);
            _values.Clear();
            _file = Open(path);
        }
    }

    /// <summary>Where the file was put that could not be read; a new one has taken its place.</summary>
    public string? DamagedFile { get; }

    /// <summary>The value of the key, or <paramref name="fallback"/>; <typeparamref name="T"/> is int, float or string.</summary>
    public T Get<T>(string key, T fallback) where T : notnull => _values.TryGetValue(key, out object? value) && value is T known ? known : fallback;

    public void Set(string key, int value) => Put(key, value);

    public void Set(string key, float value) => Put(key, value);

    public void Set(string key, string value) => Put(key, value);

    public void DeleteAll()
    {
        _values.Clear();
        _unsaved.Clear();
        _cleared = true;
    }

    /// <summary>Writes what changed since the last time. When the file refuses, everything stays to be written with the next call.</summary>
    public void Save()
    {
        if (_file is not null && (_cleared || _unsaved.Count > 0)) Write(_file);
        _unsaved.Clear();
        _cleared = false;
    }

    public void Dispose() => _file?.Dispose();

    void Put(string key, object value)
    {
        if (_values.TryGetValue(key, out object? old) && old.Equals(value)) return;
        _values[key] = value;
        _unsaved.Add(key);
    }

    void Write(SqliteConnection file)
    {
        using var transaction = file.BeginTransaction();
        if (_cleared) Run(file, "DELETE FROM preference");
        using var command = file.CreateCommand();
        command.CommandText = "INSERT OR REPLACE INTO preference VALUES ($key, $value)";
        var keyParameter = command.Parameters.Add("$key", SqliteType.Text);
        var valueParameter = command.Parameters.Add(new SqliteParameter("$value", null));
        foreach (string key in _unsaved)
        {
            keyParameter.Value = key;
            valueParameter.Value = _values[key];
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    SqliteConnection Open(string path)
    {
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            file.Open();
            // Held from here until the file is closed: this is how a second copy of the program is recognised.
            Run(file, "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
            Run(file, "CREATE TABLE IF NOT EXISTS preference (key TEXT PRIMARY KEY, value NOT NULL) WITHOUT ROWID");
            Load(file);
            return file;
        }
        catch (SqliteException e)
        {
            file.Dispose();
            if (e.SqliteErrorCode == FileIsBusy) throw new StoreInUseException(path, e);
            throw;
        }
    }

    void Load(SqliteConnection file)
    {
        using var command = file.CreateCommand();
        command.CommandText = "SELECT key, value FROM preference";
        using var reader = command.ExecuteReader();
        while (reader.Read())
        {
            _values[reader.GetString(0)] = reader.GetValue(1) switch
            {
                long number => (int)number,
                double number => (float)number,
                var text => text,
            };
        }
    }

    static void Run(SqliteConnection file, string statement)
    {
        using var command = file.CreateCommand();
        command.CommandText = statement;
        command.ExecuteNonQuery();
    }
}
