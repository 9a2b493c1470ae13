using HandPlayer;

namespace Casino.Tests;

/// <summary>An empty scene under a table's name.</summary>
sealed class TestScene : SceneControl
{
    /// <summary>Makes the run believe that a table is on screen.</summary>
    public static void Open(Run run, string sceneName) => Headless.Run(() =>
    {
        run.Scenes.Load(sceneName, () => new TestScene());
        run.Clock.Advance(0);
    });
}
