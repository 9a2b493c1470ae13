using static Platform.Time.Wait;

namespace Casino.Shell.Scenes;

/// <summary>The first scene of a single-game edition: opens its game.</summary>
public sealed class EntrySceneIsolate : SceneControl
{
    /// <summary>True in a single-game edition.</summary>
    public static bool IsIsolate => Run.Current.Settings.SingleGame is not null;

    protected override void OnStart() => Play(Open(Run.Current.Settings.SingleGame!.Value));

    static IEnumerable<Wait> Open(GameType game)
    {
        yield return Seconds(.3);
        AdsManager.SetAdsId(game);
        MySceneManager.LoadSceneFromGameType(game);
    }
}
