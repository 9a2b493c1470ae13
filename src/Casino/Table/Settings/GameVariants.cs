namespace Casino.Table.Settings;

/// <summary>The ways in which a game can be played, by name.</summary>
public sealed record GameVariants(params IReadOnlyList<string> Names)
{
    /// <summary>Where the choice is stored: under the game's own name, unless it shares one key with other games.</summary>
    public Func<string> Key { get; init; } = () => PlayerPrefKey.GameVariantOption + Utility.GetGameName();

    /// <summary>The scene of each variant, where they are not all played at one table.</summary>
    public IReadOnlyList<string>? Scenes { get; init; }

    /// <summary>Variants under the one key that several poker games share.</summary>
    public static GameVariants Shared(params IReadOnlyList<string> names) => new(names) { Key = () => PlayerPrefKey.GameVariantOption };
}
