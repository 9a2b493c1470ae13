namespace Casino.Table;

/// <summary>Makes a scene one of the house's tables: the chooser, the statistics and <c>--game</c> find it by this.</summary>
/// <param name="name">One of <see cref="SceneName"/>.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableSceneAttribute(string name) : Attribute
{
    public string Name => name;
}
