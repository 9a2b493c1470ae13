/*
 * Turns the command line and two environment variables into the settings of a run, and holds the
 * usage text. Read gives null for arguments or a database address it can't accept.
 */
using Casino.Games;

namespace Casino;

/// <summary>Reads what the program was called with.</summary>
static class StartOptions
{
    public static string Usage => $"""
        Usage: Casino [--game NAME | --tools [Production]]
        NAME opens the edition of a single game: {string.Join(", ", TableList.All.Keys.Order())}
        --tools opens the developers' scene, on the test data unless Production is named.
        CASINO_HOME, when set, is the folder that keeps the chips.
        CASINO_DATABASE, when set, names a Redis server: redis://HOST:PORT
        """;

    /// <summary>The settings of the run, or null when the words make no sense.</summary>
    public static RunSettings? Read(string[] args)
    {
        // The pattern needs exactly two arguments; the name may be in any case. An unknown name
        // leaves null, which is refused below.
        GameType? game = args is ["--game", var name] && TableList.All.Keys.Contains(name, StringComparer.OrdinalIgnoreCase)
            ? Utility.GetGameTypeFromSceneName(name)
            : null;
        var tools = args is ["--tools"] or ["--tools", ServerDataKey.Production] ? new Tools.ToolSettings { IsTest = args.Length == 1 } : null;
        // No arguments at all is valid: game and tools both stay null.
        if (game is null && tools is null && args.Length > 0) return null;
        Uri? database = null;
        // An empty variable counts as unset. Otherwise the address must be absolute, with scheme
        // redis or rediss.
        if (Environment.GetEnvironmentVariable("CASINO_DATABASE") is { Length: > 0 } address
            && !(Uri.TryCreate(address, UriKind.Absolute, out database) && database.Scheme is "redis" or "rediss")) return null;
        return new RunSettings { Home = Home, SingleGame = game, Tools = tools, Database = database };
    }

    /// <summary>
    /// Create makes the system's data folder if it is missing; the Casino folder inside is only
    /// named here.
    /// </summary>
    static string Home => Environment.GetEnvironmentVariable("CASINO_HOME") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Casino");
}
