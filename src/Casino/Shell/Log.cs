namespace Casino.Shell;

/// <summary>What the makers of the program want to know afterwards; the player never reads it.</summary>
public static class Log
{
    public static void Write(string message) => Run.Current.LogFile.Write($"{Run.Current.Time.GetUtcNow():yyyy-MM-dd HH:mm:ss} {message}");
}
