using System.Text.Json;

namespace Platform.Realtime;

/// <summary>
/// One stored value: its full path, segments parted by slashes, and its JSON text. A list or map is stored as its
/// leaves and put together again when it is read.
/// </summary>
readonly record struct Leaf(string Path, string Json)
{
    public static IEnumerable<Leaf> Split(string path, object? value) => value switch
    {
        null => [],
        IReadOnlyDictionary<string, object?> map => map.SelectMany(x => Split($"{path}/{x.Key}", x.Value)),
        IReadOnlyList<object?> list => list.SelectMany((x, i) => Split($"{path}/{i}", x)),
        _ => [new Leaf(path, JsonSerializer.Serialize(value))],
    };

    /// <summary>The value of the node at a path; children named 0, 1, 2 … make a list.</summary>
    public static object? Join(string path, IReadOnlyCollection<Leaf> leaves)
    {
        if (leaves.Count == 0) return null;
        if (leaves.First().Path == path) return Parse(leaves.First().Json);
        var children = leaves
            .GroupBy(leaf => leaf.Path[(path.Length + 1)..].Split('/')[0])
            .ToDictionary(group => group.Key, group => Join($"{path}/{group.Key}", [.. group]));
        bool isList = Enumerable.Range(0, children.Count).All(i => children.ContainsKey($"{i}"));
        return isList ? Enumerable.Range(0, children.Count).Select(i => children[$"{i}"]).ToList() : children;
    }

    static object? Parse(string json)
    {
        JsonElement value;
        try { value = JsonElement.Parse(json); }
        catch (JsonException) { return json; } // somebody has written it by hand
        return value.ValueKind switch
        {
            JsonValueKind.String => value.GetString(),
            JsonValueKind.True => true,
            JsonValueKind.False => false,
            JsonValueKind.Number => value.TryGetInt64(out long whole) ? (object)whole : value.GetDouble(),
            _ => null,
        };
    }
}
