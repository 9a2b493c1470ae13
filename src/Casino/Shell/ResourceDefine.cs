namespace Casino.Shell;

public static class ResourceDefine
{
    /// <summary>The folder of the card faces.</summary>
    public const string CARD_SPRITE_PATH = @"Pictures\cards";

    /// <summary>The address of an asset. Folders are parted by either slash, on every system.</summary>
    public static Uri GetUri(string path) => new($"avares://Casino/Assets/{path.Replace('\\', '/')}");
}
