using System.Text.RegularExpressions;

namespace HandPlayer;

/// <summary>The steps of a hand, read from a text: one a line, comments behind #.</summary>
public sealed partial class HandFile(string path, string text)
{
    public string Path => path;

    public IReadOnlyList<HandStep> Steps { get; } = [.. Read(text)];

    public static HandFile Load(string path) => new(path, File.ReadAllText(path));

    /// <summary>The folder of the solution, from wherever a program of it runs.</summary>
    public static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(System.IO.Path.Combine(folder.FullName, "Casino.slnx")))
            folder = folder.Parent ?? throw new HandFailure("The solution's folder is not above the program's.");
        return folder.FullName;
    }

    /// <summary>What a command is given that is to be known before the program starts; null when the hand lacks it.</summary>
    public string? Find(string command) => Steps.FirstOrDefault(step => step.Command == command)?.Text;

    static IEnumerable<HandStep> Read(string text)
    {
        int line = 0;
        foreach (string row in text.ReplaceLineEndings("\n").Split('\n'))
        {
            line++;
            HandWord[] words = [.. Word().Matches(row).TakeWhile(match => match.Value[0] != '#').Select(Read)];
            if (words.Length > 0) yield return new HandStep(line, words[0].Text, words[1..]);
        }
    }

    static HandWord Read(Match match) => match.Groups["quoted"] is { Success: true } quoted
        ? new HandWord(quoted.Value, true)
        : new HandWord(match.Value, false);

    [GeneratedRegex("""
        "(?<quoted>[^"]*)"|#|[^\s"#]\S*
        """)]
    private static partial Regex Word();
}
