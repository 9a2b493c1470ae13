namespace Platform.Store;

/// <summary>
/// A text file of bounded size that lines are added to; the oldest give way. It never fails its caller: a line
/// that cannot be written is lost. Any thread may write.
/// </summary>
public sealed class LogFile(string? path, long limit = 1 << 20)
{
    readonly Lock _lock = new();

    public void Write(string line)
    {
        if (path is null) return;
        lock (_lock)
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
                if (new FileInfo(path) is { Exists: true } file && file.Length + line.Length > limit) DropOlderHalf();
                File.AppendAllText(path, line + "\n");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
            }
        }
    }

    void DropOlderHalf()
    {
        string text = File.ReadAllText(path!);
        File.WriteAllText(path!, text[(text.IndexOf('\n', text.Length / 2) + 1)..]);
    }
}
