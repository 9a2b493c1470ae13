namespace Casino;

/// <summary>Reads what the program was called with.</summary>
static class StartOptions
{
    public const string Usage = "Usage: Casino [--game NAME], where NAME is a table such as BlackJack.\nCASINO_DATABASE, when set, names a Redis server: redis://HOST:PORT";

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
        Uri? database = null;
        if (Environment.GetEnvironmentVariable("CASINO_DATABASE") is { Length: > 0 } address
            && !(Uri.TryCreate(address, UriKind.Absolute, out database) && database.Scheme is "redis" or "rediss")) return null;
        return new RunSettings { Home = Home, SingleGame = game, Database = database };
    }

    static string Home => Environment.GetEnvironmentVariable("CASINO_HOME") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Casino");
}
