namespace HandPlayer;

/// <summary>One line of a hand file: a command and what it is given.</summary>
public sealed record HandStep(int Line, string Command, IReadOnlyList<HandWord> Words)
{
    /// <summary>All words as one text.</summary>
    public string Text => string.Join(' ', Words.Select(word => word.Text));

    public override string ToString() => $"{Command} {string.Join(' ', Words)}".TrimEnd();
}
