namespace Casino.Games;

/// <summary>The tables there are, by the names of their scenes. Nothing else outside a table's folder knows it.</summary>
public static class TableList
{
    public static IReadOnlyDictionary<string, Func<SceneControl>> All { get; } = new Dictionary<string, Func<SceneControl>>
    {
        [SceneName.Velmaro] = () => new HoldemDealer.Velmaro.VlSceneController(),
    };
}
