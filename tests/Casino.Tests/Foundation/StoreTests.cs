/*
 * Checks on real files in a temporary folder that the preference store keeps only saved values and
 * admits one user at a time, and that a log file stays within its limit.
 */
using Platform.Store;

namespace Casino.Tests.Foundation;

[Collection(nameof(StoreTests))]
public sealed class StoreTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("casino").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void OnlyWhatWasSavedIsKept()
    {
        string path = Path.Combine(_folder, "store.db");
        using (var store = new PreferenceStore(path))
        {
            store.Set("old", 1);
            store.Save();
            store.DeleteAll();
            store.Set("new", 2);
            store.Save();
            // Closing the store does not save, so this value must be gone after reopening.
            store.Set("unsaved", 3);
        }
        using var reopened = new PreferenceStore(path);
        Assert.Equal((0, 2, 0), (reopened.Get("old", 0), reopened.Get("new", 0), reopened.Get("unsaved", 0)));
    }

    [Fact]
    public void ASecondCopyIsRecognised()
    {
        string path = Path.Combine(_folder, "store.db");
        using (new PreferenceStore(path)) Assert.Throws<StoreInUseException>(() => new PreferenceStore(path));
        // Once the first store is disposed, the file can be opened again.
        using var again = new PreferenceStore(path);
    }

    [Fact]
    public void ALogStaysSmall()
    {
        string path = Path.Combine(_folder, "small.log");
        var log = new LogFile(path, limit: 100);
        for (int i = 0; i < 50; i++) log.Write($"line {i}");
        string[] lines = File.ReadAllLines(path);
        // All 50 lines would take at least 390 bytes, so old ones must have been dropped, though
        // not nearly all. The upper bound leaves room for one line beyond the limit.
        Assert.InRange(new FileInfo(path).Length, 40, 110);
        Assert.Equal("line 49", lines[^1]);
        // Old text is cut off at line ends, never within a line.
        Assert.All(lines, line => Assert.StartsWith("line", line));
    }
}
