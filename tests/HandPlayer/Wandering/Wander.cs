namespace HandPlayer.Wandering;

/// <summary>Who wanders where, and for how many hands.</summary>
/// <param name="Scene">The table; for a wander through the house the first one.</param>
public sealed record Wander(string Scene)
{
    /// <summary>When so many poor players in a row get no hand, the table is too dear for them.</summary>
    const int MostPlayersInVain = 2;

    public int Seed { get; init; } = 1;

    /// <summary>Hands to be dealt.</summary>
    public int Hands { get; init; } = 50;

    /// <summary>Starts with few chips and takes no more: no refill, no ad, no slot machine. When they are gone, a new player sits down.</summary>
    public bool IsPoor { get; init; }

    /// <summary>Plays the edition of this one game.</summary>
    public bool IsSingle { get; init; }

    /// <summary>Goes from table to table, also in mid-hand, and restarts the program now and then.</summary>
    public bool IsThroughHouse { get; init; }

    /// <summary>Makes a table that only a test knows.</summary>
    public Func<SceneControl>? Make { get; init; }

    /// <summary>The command line that starts this wander.</summary>
    public string[] Arguments =>
    [
        "--wander", Scene, "--seed", $"{Seed}", "--hands", $"{Hands}",
        .. new[] { IsPoor ? "--poor" : null, IsSingle ? "--single" : null, IsThroughHouse ? "--house" : null }.OfType<string>(),
    ];

    /// <summary>For the files that a failure leaves.</summary>
    public string Name => string.Join('-', Arguments.Select(argument => argument.TrimStart('-')));

    /// <summary>Reads what follows <c>--wander</c> on a command line.</summary>
    /// <exception cref="FormatException">An option is unknown.</exception>
    public static Wander Read(string scene, ReadOnlySpan<string> options) => options switch
    {
        [] => new Wander(scene),
        ["--seed", var seed, .. var rest] => Read(scene, rest) with { Seed = int.Parse(seed) },
        ["--hands", var hands, .. var rest] => Read(scene, rest) with { Hands = int.Parse(hands) },
        ["--poor", .. var rest] => Read(scene, rest) with { IsPoor = true },
        ["--single", .. var rest] => Read(scene, rest) with { IsSingle = true },
        ["--house", .. var rest] => Read(scene, rest) with { IsThroughHouse = true },
        _ => throw new FormatException(),
    };

    /// <summary>Wanders, and tells how it went.</summary>
    /// <exception cref="HandFailure">Something went wrong; the message is a hand file that says what, and leads there again.</exception>
    public string Play() => Headless.Run(() =>
    {
        var chance = new RandomSource(Seed);
        int dealt = 0, presses = 0, players = 0;
        for (int inVain = 0; dealt < Hands && inVain < MostPlayersInVain; players++)
        {
            using var wanderer = new Wanderer(this, chance, dealt);
            wanderer.Play();
            inVain = wanderer.Dealt == dealt ? inVain + 1 : 0;
            (dealt, presses) = (wanderer.Dealt, presses + wanderer.Presses);
        }
        return $"{this}: {dealt} hands with {presses} presses{(players > 1 ? $", by {players} players" : "")}";
    });

    public override string ToString() => string.Join(' ', Arguments);
}
