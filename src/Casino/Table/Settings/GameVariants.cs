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

    /// <summary>The table at which a variant is played.</summary>
    public string SceneOf(int variant) => Scenes?[variant] ?? MySceneManager.GetCurrentSceneName();

    /// <summary>What a table plays: the stored variant, or its own first where it has none such, for other games share the key.</summary>
    public int PlayedAt(string scene)
    {
        int[] own = [.. Enumerable.Range(0, Names.Count).Where(variant => SceneOf(variant) == scene)];
        int stored = MyPlayerDataSaver.GetInt(Key(), 0);
        return own.Contains(stored) ? stored : own[0];
    }

    /// <summary>Stores the player's choice. If its table plays it anyway, nothing is written: that would only change the other games.</summary>
    public void Choose(int variant)
    {
        if (PlayedAt(SceneOf(variant)) == variant) return;
        MyPlayerDataSaver.SetInt(Key(), variant);
        MyPlayerDataSaver.Save();
    }
}
