/*
 * Supplies a short and a detailed name for each house way. GetConfigHousewayName is stepped
 * through by its caller and waits between steps; until it has names in force, both getters answer
 * from the built-in table. It takes saved names when the configuration is unchanged, and otherwise
 * asks the server first whether to use its names and then for the names themselves.
 */
using Casino.Games.PaiGow.HouseWays;
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.PaiGow.Options;

/// <summary>What the house ways are called: by their regions, unless the shared configuration names the casinos.</summary>
public sealed class HouseWayNames
{
    /// <summary>
    /// Ways 0 to 9 have a saved name; the simple strategy, number 10, keeps its built-in one.
    /// </summary>
    const int NamedRemotely = 10;

    /// <summary>In the order of <see cref="PaiGowAiType"/>.</summary>
    static readonly (string Short, string Region, string Casino)[] _names =
    [
        ("Minesota", "casinos in Minesota", "Canterbury Park casino in Shakopee, Minnesota"),
        ("Connecticut", "casinos in Connecticut", "Foxwoods casino in Connecticut"),
        ("British Columbia", "casinos in British Columbia, Canada", "casinos in British Columbia, Canada"),
        ("Great Britain", "casinos in Great Britain", "casinos in Great Britain"),
        ("New Mexico", "casinos in New Mexico", "Santa Ana Star casino in New Mexico"),
        ("Atlantic City", "casinos in Atlantic City", "a Boardwalk casino in Atlantic City"),
        ("Las Vegas v1", "casinos in Las Vegas version 1", "Four Queens casino in Las Vegas"),
        ("Las Vegas v2", "casinos in Las Vegas version 2", "Golden Nugget casino in Las Vegas"),
        ("Las Vegas v3", "casinos in Las Vegas version 3", "MGM Grand casino in Las Vegas"),
        ("Las Vegas v4", "casinos in Las Vegas version 4", "Flamingo Hilton casino in Las Vegas"),
        ("Simple Strategy", "Simple strategy", "Simple strategy"),
    ];

    /// <summary>
    /// Null means that the regional names hold. Anything else switches both getters, so the short
    /// and the detailed names change together.
    /// </summary>
    IReadOnlyList<string>? _remote;

    public string GetHouseWayName(PaiGowAiType type) => _remote is null || type == PaiGowAiType.SimpleStrategy
        ? _names[(int)type].Short
        : _remote.ElementAtOrDefault((int)type) is { Length: > 0 } name ? name : _names[0].Short;

    /// <summary>
    /// Only the presence of the configured names counts here; the words come from the table.
    /// </summary>
    public string GetDetailedHouseWayName(PaiGowAiType type) => _remote is null ? _names[(int)type].Region : _names[(int)type].Casino;

    /// <summary>Asks for the names, unless the configuration is still the one that they were stored from.</summary>
    public IEnumerable<Wait> GetConfigHousewayName()
    {
        while (!RemoteConfig.FinishCheckConfigVersion) yield return Wait.Seconds(.1);
        string[] stored = [.. Enumerable.Range(0, NamedRemotely).Select(way => MyPlayerDataSaver.GetString(PaiGowHouseWayName + way, ""))];
        // All three must hold to skip the server: no new configuration, a saved version other than
        // 1, which is also the answer when none is saved, and a first name in store.
        if (!GameSetting.HaveNewConfig && MyPlayerDataSaver.GetInt(ConfigVersion, 1) != 1 && stored[0] != "")
        {
            // Names saved earlier stay unused when the last answer switched them off.
            if (MyPlayerDataSaver.GetBool(PaiGowHouseWayNameUseOnlineConfig, false)) _remote = stored;
            yield break;
        }

        yield return Wait.Seconds(.3);
        long request = Request(ServerDataKey.UseOnlineConfig);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.1);
        // Leaves the saved answer and the names as they were.
        if (ServerDataManager.HasFailed(request)) yield break;
        bool isInForce = ServerDataManager.GetInt(request, true) == 1;
        // Saved before the exit below, so that a refusal is remembered too.
        MyPlayerDataSaver.SetBool(PaiGowHouseWayNameUseOnlineConfig, isInForce);
        MyPlayerDataSaver.Save();
        if (!isInForce) yield break;

        request = Request(ServerDataKey.HousewayName);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.1);
        // Without a list the regional names stay. Interpolation turns a null entry into an empty
        // string, which the getter treats as no name.
        _remote = ServerDataManager.GetList(request)?.Select(name => $"{name}").ToArray();
        // One key for each way, its number at the end, just as they are read above.
        foreach (var (way, name) in (_remote ?? []).Index()) MyPlayerDataSaver.SetString(PaiGowHouseWayName + way, name);
    }

    static long Request(string key) => ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.PaigowPokerConfig, key);
}
