namespace HandPlayer;

/// <summary>One word of a hand file. What stands in quotes is a text, also when it looks like a number.</summary>
public readonly record struct HandWord(string Text, bool IsQuoted)
{
    public override string ToString() => IsQuoted ? $"\"{Text}\"" : Text;
}
