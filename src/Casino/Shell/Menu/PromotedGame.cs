/*
 * Moves a promoted game between three forms: a record of the remote configuration, numbered
 * entries in MyPlayerDataSaver and a picture file. From reads the first, Stored and Store handle
 * the second, SavePicture and LoadPicture the third. Entries go by the caller's item number but
 * the picture by the game's own, so a game that changes its item keeps its picture.
 */
using System.Globalization;
using Avalonia.Media.Imaging;

namespace Casino.Shell.Menu;

/// <summary>Another of the maker's games, as the remote configuration names it and the store keeps it.</summary>
public sealed record PromotedGame(GameType Game, string Name, string StoreUrl)
{
    /// <summary>Null in a run that keeps no files.</summary>
    public string? PicturePath => Run.Current.Settings.PathOf(Path.Combine(PlayerPrefKey.IsolateNewGameIconPath, ((int)Game).ToString(CultureInfo.InvariantCulture)));

    /// <summary>Null for what is no game's record. The name loses what a dialog would take for marks.</summary>
    public static PromotedGame? From(IReadOnlyDictionary<string, object?>? record) => record?.GetValueOrDefault("name") is string name
        ? new((GameType)Utility.ParseInt(record.GetValueOrDefault("id")), name.Replace("<", "").Replace(">", ""), record.GetValueOrDefault("storeUrl") as string ?? "")
        : null;

    /// <summary>
    /// Missing entries give Game 0 and empty texts, not null, so the caller must know which items
    /// were stored.
    /// </summary>
    public static PromotedGame Stored(int item) => new(
        (GameType)MyPlayerDataSaver.GetInt(Key(item, PlayerPrefKey.IsolateNewGameItemInfoID), 0),
        MyPlayerDataSaver.GetString(Key(item, PlayerPrefKey.IsolateNewGameItemInfoName), ""),
        MyPlayerDataSaver.GetString(Key(item, PlayerPrefKey.IsolateNewGameItemInfoGameStoreUrl), ""));

    public void Store(int item)
    {
        MyPlayerDataSaver.SetInt(Key(item, PlayerPrefKey.IsolateNewGameItemInfoID), (int)Game);
        MyPlayerDataSaver.SetString(Key(item, PlayerPrefKey.IsolateNewGameItemInfoName), Name);
        MyPlayerDataSaver.SetString(Key(item, PlayerPrefKey.IsolateNewGameItemInfoGameStoreUrl), StoreUrl);
        MyPlayerDataSaver.SetString(Key(item, PlayerPrefKey.IsolateNewGameItemInfoAvatarPath), PicturePath ?? "");
    }

    /// <summary>
    /// A failure of the disk or of access rights is logged and goes no further; without a path
    /// nothing is written.
    /// </summary>
    public void SavePicture(byte[] file)
    {
        if (PicturePath is not { } path) return;
        try
        {
            // WriteAllBytes does not make folders, so the folder must be there first.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Write($"Failed To Save Data to: {path}. Error: {e.Message}");
        }
    }

    /// <summary>Null when the file is missing or damaged.</summary>
    public Bitmap? LoadPicture()
    {
        // File.Exists is false for null, so a run that keeps no files ends here too.
        if (!File.Exists(PicturePath)) return null;
        try
        {
            return new Bitmap(PicturePath);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Write($"Failed To Load Data from: {PicturePath}. Error: {e.Message}");
            return null;
        }
    }

    /// <summary>
    /// The invariant culture keeps the key the same whatever the system's language.
    /// </summary>
    static string Key(int item, string field) => string.Create(CultureInfo.InvariantCulture, $"{PlayerPrefKey.IsolateNewGameItemInfo}{item}{field}");
}
