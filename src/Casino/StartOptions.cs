namespace Casino;

/// <summary>Reads what the program was called with.</summary>
static class StartOptions
{
    public const string Usage = "Usage: Casino [--game NAME], where NAME is a table such as BlackJack";

    /// <summary>The settings of the run, or null when the words make no sense.</summary>
    public static RunSettings? Read(string[] args)
    {
        GameType? game = null;
        if (args is ["--game", var name])
        {
            game = Enum.GetValues<GameType>()
                .Where(type => string.Equals(Utility.GetGameSceneNameFromGameType(type), name, StringComparison.OrdinalIgnoreCase))
                .Select(type => (GameType?)type)
                .LastOrDefault();
            if (game is null) return null;
        }
        else if (args.Length > 0) return null;
        return new RunSettings { Home = Home, SingleGame = game };
    }

    static string Home => Environment.GetEnvironmentVariable("CASINO_HOME") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Casino");
}
