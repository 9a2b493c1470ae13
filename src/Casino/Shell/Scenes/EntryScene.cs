using static Platform.Time.Wait;

namespace Casino.Shell.Scenes;

/// <summary>The first scene of the all-games edition: opens the flagship table.</summary>
public sealed class EntryScene : SceneControl
{
    protected override void OnStart() => Play(Open());

    static IEnumerable<Wait> Open()
    {
        yield return Seconds(.1);
        MySceneManager.LoadVelmaro(true);
    }
}
