using System.Reflection;

namespace Casino.Games;

/// <summary>The tables there are, by the names of their scenes: every class that bears a <see cref="TableSceneAttribute"/>.</summary>
public static class TableList
{
    static readonly Dictionary<string, Type> _scenes = (
        from type in typeof(TableList).Assembly.GetExportedTypes()
        where type.IsSubclassOf(typeof(SceneControl))
        let table = type.GetCustomAttribute<TableSceneAttribute>()
        where table is not null
        orderby table.Name
        select (table.Name, type)).ToDictionary();

    public static IReadOnlyDictionary<string, Func<SceneControl>> All { get; } =
        _scenes.ToDictionary(table => table.Key, table => (Func<SceneControl>)(() => (SceneControl)Activator.CreateInstance(table.Value)!));

    /// <summary>A text that lies in a table's folder, such as "Rules.md"; null when there is none.</summary>
    public static string? ReadText(string sceneName, string file)
    {
        if (!_scenes.TryGetValue(sceneName, out var scene) || scene.Assembly.GetManifestResourceStream(scene, file) is not { } stream) return null;
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
