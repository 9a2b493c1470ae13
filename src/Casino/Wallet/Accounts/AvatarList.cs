/*
 * Loads the avatar choices and keeps a copy in the player's local store. InitData is a sequence:
 * it first asks the tree for the version, then takes the pictures either from the store or from
 * the tree, and Photos is complete only once it has run to its end. IdOf names the entries in both
 * places.
 */
using static Casino.Wallet.Services.ServerDataKey;

namespace Casino.Wallet.Accounts;

/// <summary>The avatars to choose from. The list is read once a run, and from the tree only when the stored copy is of another version.</summary>
public sealed class AvatarList
{
    bool _inited;

    public static AvatarList Current => Run.Current.Get<AvatarList>();

    /// <summary>Each avatar's id with the address of its picture.</summary>
    public IReadOnlyList<(string ID, string Url)> Photos { get; private set; } = [];

    public static string IdOf(int index) => $"{PlayerPrefKey.UserPhotoVersion}-{index}";

    public IEnumerable<Wait> InitData()
    {
        if (_inited) yield break;
        long request = ServerDataManager.RequestGetData(User, Config, UserPhoto, ServerDataKey.Version);
        while (ServerDataManager.IsWaitingTransaction(request)) yield return Wait.Seconds(.1);
        bool hasFailed = ServerDataManager.HasFailed(request);
        long version = ServerDataManager.GetLong(request, true);
        // Version 0 never matches, because 0 is also what the store gives when nothing was saved.
        if (version != 0 && version == MyPlayerDataSaver.GetLong(PlayerPrefKey.UserPhotoVersion, 0))
        {
            int count = (int)MyPlayerDataSaver.GetLongCount(PlayerPrefKey.UserPhotoConfigCount);
            Photos = [.. Enumerable.Range(0, count).Select(IdOf).Select(id => (id, MyPlayerDataSaver.GetString(id, "")))];
        }
        else
        {
            request = ServerDataManager.RequestGetData(User, Config, UserPhoto, Mapper);
            while (ServerDataManager.IsWaitingTransaction(request)) yield return Wait.Seconds(.1);
            hasFailed |= ServerDataManager.HasFailed(request);
            Photos = [.. ServerDataManager.GetDictionary(request, true)?.Select(entry => (entry.Key, $"{entry.Value}")) ?? []];
            // Saved only if both reads succeeded, so a lost connection does not overwrite the
            // stored copy.
            if (!hasFailed) SaveDownloadedConfig(version);
        }
        _inited = true;
    }

    void SaveDownloadedConfig(long version)
    {
        // Entries are looked up by id and not by position, as the tree's order may differ. An id
        // that is missing is stored as empty text.
        foreach (string id in Enumerable.Range(0, Photos.Count).Select(IdOf))
            MyPlayerDataSaver.SetString(id, Photos.FirstOrDefault(photo => photo.ID == id).Url ?? "");
        MyPlayerDataSaver.SetLong(PlayerPrefKey.UserPhotoConfigCount, Photos.Count);
        // The version vouches for the entries and the count, so it is written after them.
        MyPlayerDataSaver.SetLong(PlayerPrefKey.UserPhotoVersion, version);
    }
}
