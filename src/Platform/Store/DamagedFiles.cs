using Microsoft.Data.Sqlite;

namespace Platform.Store;

/// <summary>A database that cannot be read is kept under another name, so that a new one can take its place.</summary>
static class DamagedFiles
{
    const int FileIsDamaged = 11, FileIsOfAnotherKind = 26;

    public static bool IsDamage(SqliteException e) => e.SqliteErrorCode is FileIsDamaged or FileIsOfAnotherKind;

    /// <returns>The file's new path.</returns>
    public static string PutAside(string path)
    {
        int number = 1;
        while (File.Exists($"{path}.damaged-{number}")) number++;
        File.Move(path, $"{path}.damaged-{number}");
        foreach (string log in (string[])["-wal", "-shm"])
            if (File.Exists(path + log)) File.Move(path + log, $"{path}.damaged-{number}{log}");
        return $"{path}.damaged-{number}";
    }
}
