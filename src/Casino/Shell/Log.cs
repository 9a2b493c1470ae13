namespace Casino.Shell;

/// <summary>What the makers of the program want to know afterwards; the player never reads it.</summary>
public static class Log
{
    public static void Write(string message, LogType type = LogType.Log)
    {
        var run = Run.Current;
        run.LogFile.Write($"{run.Time.GetUtcNow():yyyy-MM-dd HH:mm:ss} {message}");
        run.LogListener?.Invoke(new LogMessage(message, Environment.StackTrace, type));
    }
}
