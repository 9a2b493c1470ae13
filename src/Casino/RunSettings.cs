namespace Casino;

/// <summary>What a run is started with.</summary>
public sealed record RunSettings
{
    /// <summary>The folder that keeps the player's data; null keeps nothing beyond the run.</summary>
    public string? Home { get; init; }

    /// <summary>The game of a single-game edition; null in the all-games edition.</summary>
    public GameType? SingleGame { get; init; }

    /// <summary>Opens the developers' scene in place of a table, with chips of its own; null for a player.</summary>
    public Tools.ToolSettings? Tools { get; init; }

    /// <summary>The Redis server that this copy shares its realtime tree through; without one it shares with this machine.</summary>
    public Uri? Database { get; init; }

    /// <summary>Makes cards, numbers and decoration repeatable.</summary>
    public int? Seed { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>False where nobody listens: tests, measurements.</summary>
    public bool HasSound { get; init; } = true;

    /// <summary>False where no link may start a browser or a mail program: tests.</summary>
    public bool OpensLinks { get; init; } = true;

    /// <summary>News, guides and rating questions come up by themselves.</summary>
    public bool HasPrompts { get; init; } = true;

    /// <summary>Each edition keeps its own chips and settings.</summary>
    public string? StorePath => PathOf($"{(SingleGame is { } game ? Utility.GetGameSceneNameFromGameType(game) : Tools is null ? "AllGames" : "Tools")}.db");

    /// <summary>Where a file of the player's data lies; null when nothing is kept.</summary>
    public string? PathOf(string file) => Home is null ? null : Path.Combine(Home, file);
}
