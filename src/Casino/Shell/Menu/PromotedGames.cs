using System.Globalization;
using Avalonia.Media.Imaging;
using Avalonia.Platform;

namespace Casino.Shell.Menu;

/// <summary>The list of the maker's other games. It is kept, so that it shows without a network, and looked at anew every three days.</summary>
public static class PromotedGames
{
    /// <summary>A shorter list counts as broken.</summary>
    const int Fewest = 3;

    /// <summary>The number of the last item that is kept; they count from 0.</summary>
    static int LocalVersion
    {
        get => MyPlayerDataSaver.GetInt(PlayerPrefKey.IsolateNewGameVersionLocal, 0);
        set => MyPlayerDataSaver.SetInt(PlayerPrefKey.IsolateNewGameVersionLocal, value);
    }

    static long LastCheck
    {
        get => MyPlayerDataSaver.GetLong(PlayerPrefKey.IsolateLastTimeCheckNewGame, 0);
        set => MyPlayerDataSaver.SetLong(PlayerPrefKey.IsolateLastTimeCheckNewGame, value);
    }

    /// <summary>Fetches what is new, when that is due. Whatever cannot be read leaves the list as it is, and is tried at the next start.</summary>
    public static IEnumerable<Wait> Update()
    {
        if (Utility.DailyClockNow().Ticks - LastCheck <= GameSetting.IsolateCheckNewGameInterval * TimeSpan.TicksPerSecond) yield break;
        long request = Request(ServerDataKey.IsolateNewGameVersion);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(1);
        if (ServerDataManager.HasFailed(request)) yield break;
        int local = LocalVersion, server = (int)ServerDataManager.GetInt(request, true);
        for (int item = local; item <= server && local != server; item++)
        {
            request = RequestItem(item);
            while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.2);
            var record = ServerDataManager.GetDictionary(request, true);
            if (PromotedGame.From(record) is not { } game) yield break;
            game.Store(item);
            foreach (var wait in FetchPicture(game, record!.GetValueOrDefault("avatarUrl") as string)) yield return wait;
        }
        (LocalVersion, LastCheck) = (server, Utility.DailyClockNow().Ticks);
    }

    /// <summary>The kept games, the newest first. A broken list is forgotten, so that the next start fetches it whole.</summary>
    public static IReadOnlyList<(PromotedGame Game, Bitmap Picture)> Load()
    {
        List<(PromotedGame, Bitmap)> games = [];
        for (int item = LocalVersion; item >= 0 && PromotedGame.Stored(item) is var game && game.LoadPicture() is { } picture; item--) games.Add((game, picture));
        if (games.Count >= Fewest && games.Count > LocalVersion) return games;
        (LocalVersion, LastCheck) = (0, 0);
        return [];
    }

    /// <summary>Announces the maker's newest game once. A new player is not told, nor is the edition of that very game.</summary>
    public static IEnumerable<Wait> CheckNewGame()
    {
        if (MyPlayerDataSaver.GetInt(PlayerPrefKey.FirstTimeUpdateGame, 1) == 1)
        {
            MyPlayerDataSaver.SetInt(PlayerPrefKey.FirstTimeUpdateGame, 0);
            yield break;
        }
        if (!GameSetting.HaveNewConfig) yield break;
        long request = Request(ServerDataKey.IsolateCurrentNewGame);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(1);
        if (ServerDataManager.HasFailed(request)) yield break;
        int newest = (int)ServerDataManager.GetInt(request, true);
        if (newest == MyPlayerDataSaver.GetInt(PlayerPrefKey.IsolateNewGameItemID, 0)) yield break;
        request = RequestItem(newest);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.2);
        if (PromotedGame.From(ServerDataManager.GetDictionary(request, true)) is not { } game) yield break;
        if (game.Game != Utility.GetCurrentGameType()) IsolateChangeLog.Show(game.Name, game.StoreUrl);
        MyPlayerDataSaver.SetInt(PlayerPrefKey.IsolateNewGameItemID, newest);
    }

    static long Request(string key) => ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.IsolateNewGame, key);

    static long RequestItem(int item) => Request(item.ToString(CultureInfo.InvariantCulture));

    /// <summary>A game without an address gets the picture that the program has of it.</summary>
    static IEnumerable<Wait> FetchPicture(PromotedGame game, string? address)
    {
        if (!string.IsNullOrEmpty(address)) return ImageDownloader.GetInstance().Download(address, game.SavePicture);
        using var own = AssetLoader.Open(Pictures.UriOf($"games/{Utility.GetGameSceneNameFromGameType(game.Game)}"));
        using var file = new MemoryStream();
        own.CopyTo(file);
        game.SavePicture(file.ToArray());
        return [];
    }
}
