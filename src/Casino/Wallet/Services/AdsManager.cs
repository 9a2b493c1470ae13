/*
 * Keeps the ad services in order of priority, along with the limits and reward settings for ads.
 * The callback in GetInstancce plays Start, which waits half a second, fills Adapters and applies
 * the stored settings; before that, loops over Adapters reach nothing. CheckConfig, which
 * RemoteConfig calls when the version has changed, plays ReadOrder and ReadIntervals side by side.
 * Both store what they receive under the keys that Start reads, so a later run begins with the
 * latest answers.
 */
using static Platform.Time.Wait;

namespace Casino.Wallet.Services;

/// <summary>
/// Decides when an ad may be shown and which service shows it. Whoever offers a reward for watching one grants it
/// whether or not an ad appears.
/// </summary>
public sealed partial class AdsManager
{
    readonly Timeline _timeline = new(Run.Current.Clock);
    /// <summary>
    /// Kept because the game may be set before Start has made the adapters; Start then passes it on
    /// to them.
    /// </summary>
    GameType _adsGame;
    double _interstitialAdsInterval = 120;
    /// <summary>
    /// Holds only until Start, which takes the stored rate or 66.
    /// </summary>
    int _rateShowAdsOnLose = 70;

    /// <summary>Game time of the last ad after a hand and of the last one for chips; 0 before the first was asked for.</summary>
    double _lastTimeShowInterstitialAds, _lastTimeShowInterstitialAdsNotEnoughMoney;

    /// <summary>The services in order of priority.</summary>
    internal OrderedDictionary<AdProvider, AdsTemplate> Adapters { get; private set; } = [];

    /// <summary>Lets ads come after hands too; for developers, until the run ends.</summary>
    public bool ForceShowAds { get; set; }

    public int AdsRewardType { get; private set; }

    public int WinAdRewardInterval { get; private set; } = 3;

    public bool EnableRewardAds { get; private set; }

    public bool EnableSurveyAds { get; private set; }

    public bool EnableVideoReward { get; private set; }

    public static AdsManager GetInstancce() => Run.Current.Get<AdsManager>(x => x._timeline.Play(x.Start()));

    public static void SetAdsId(GameType gameType)
    {
        var manager = GetInstancce();
        manager._adsGame = gameType;
        foreach (var adapter in manager.Adapters.Values) adapter.SetAdsId(gameType);
    }

    /// <summary>Ads are as loud as the softer of the player's two volumes that is not off.</summary>
    public void SetAdsVolume(double sfxVolume, double bgMusicVolume)
    {
        // In the first 5 real seconds the call is put off by 10 and then made again with the same
        // volumes.
        if (Run.Current.Clock.RealTime < 5)
        {
            _timeline.AfterReal(10, () => SetAdsVolume(sfxVolume, bgMusicVolume));
            return;
        }
        // Volumes of 0.3 and 0.8 give 0.3. With 0 and 0.8 the minimum is 0, so the maximum, 0.8,
        // is taken; only two zeros give silence.
        double volume = Math.Min(sfxVolume, bgMusicVolume);
        if (volume == 0) volume = Math.Max(sfxVolume, bgMusicVolume);
        foreach (var adapter in Adapters.Values) adapter.SetAdsVolume(volume);
    }

    public void SetAdsPriority(AdProvider provider)
    {
        // A provider that SetOnlyOneAdsProvider has dropped is not found either, and the order
        // stays as it is.
        if (!Adapters.TryGetValue(provider, out var first)) return;
        // The entry has to go first, since inserting a key that is still present throws.
        Adapters.Remove(provider);
        Adapters.Insert(0, provider, first);
    }

    /// <summary>Drops all others for the rest of the run.</summary>
    public void SetOnlyOneAdsProvider(AdProvider provider)
    {
        // An unknown provider leaves all the services in place. A known one is taken out here, so
        // the loop below stops only the others.
        if (!Adapters.Remove(provider, out var only)) return;
        foreach (var dropped in Adapters.Values) dropped.StopReloadAds();
        Adapters = new() { [provider] = only };
    }

    public void SetInterstitialAdsInterval(double interval)
    {
        // An interval below 1 is ignored and the present one stays.
        if (interval >= 1) _interstitialAdsInterval = interval;
    }

    /// <summary>
    /// The type reads as two decimal digits, tens for surveys and ones for videos: 10 turns on
    /// surveys alone, 11 both. Any other type, such as 2, still enables reward ads but leaves both
    /// switches as they were.
    /// </summary>
    public void ConfigAdReward(int adRewardType, int interval)
    {
        (AdsRewardType, WinAdRewardInterval) = (adRewardType, interval);
        EnableRewardAds = adRewardType != 0;
        (EnableSurveyAds, EnableVideoReward) = adRewardType switch
        {
            0 => (false, false),
            1 => (false, true),
            10 => (true, false),
            11 => (true, true),
            _ => (EnableSurveyAds, EnableVideoReward),
        };
    }

    /// <summary>Takes over the remote settings: the order of the services, the interval and the chance after a lost hand.</summary>
    public void CheckConfig()
    {
        // Neither waits for the other, so a failed order does not hold up the intervals.
        _timeline.Play(ReadOrder());
        _timeline.Play(ReadIntervals());
    }

    IEnumerable<Wait> Start()
    {
        yield return Seconds(.5);
        // VIDEO is put first here, but the default order of 1 below moves INTERSTITIAL ahead of
        // it.
        Adapters = new() { [AdProvider.VIDEO] = new VideoAdsManager(new AdService()), [AdProvider.INTERSTITIAL] = new InterstitialAdsManager(new AdService()) };
        foreach (var adapter in Adapters.Values) adapter.SetAdsId(_adsGame);
        ApplyOrder(MyPlayerDataSaver.GetInt(PlayerPrefKey.AdsPriorityProviderID, 1));
        // If no ad for chips has been noted after 20 real seconds, that moment counts as the last
        // one.
        _timeline.AfterReal(20, () =>
        {
            if (_lastTimeShowInterstitialAdsNotEnoughMoney < 1) _lastTimeShowInterstitialAdsNotEnoughMoney = _timeline.Now;
        });
        _interstitialAdsInterval = GameSetting.GetShowAdsInterval();
        // The key begins with the game's name, so each game keeps a rate of its own; ReadIntervals
        // writes the same key.
        _rateShowAdsOnLose = MyPlayerDataSaver.GetInt(Utility.GetGameName() + PlayerPrefKey.RateShowAdsOnLose, 66);
        ConfigAdReward(MyPlayerDataSaver.GetInt(PlayerPrefKey.RewardAdsWatchType, 0), MyPlayerDataSaver.GetInt(PlayerPrefKey.WinAdRewardInterval, 3));
    }

    IEnumerable<Wait> ReadOrder()
    {
        // The all-in-one edition has one order for all its games, while ReadIntervals asks for the
        // current game.
        var edition = Utility.IsAllInOneApp() ? GameType.ALL_IN_ONE : Utility.GetCurrentGameType();
        var answer = new List<object?>();
        yield return Until(_timeline.Play(Request(answer, ServerDataKey.AdConfig, edition)));
        // A failed read adds nothing to the list, so the stored order stays in force.
        if (answer.Count < 1) yield break;
        // RequestGet adds a boxed long even for typeof(int), and unboxing it straight to int would
        // throw.
        int order = (int)(long)answer[0]!;
        MyPlayerDataSaver.SetInt(PlayerPrefKey.AdsPriorityProviderID, order);
        MyPlayerDataSaver.Save();
        ApplyOrder(order);
    }

    IEnumerable<Wait> ReadIntervals()
    {
        // Game and name are taken before the waits, so the answers are stored for the game they
        // were asked for even if the player moves on.
        var game = Utility.GetCurrentGameType();
        string name = Utility.GetGameName();
        var answer = new List<object?>();
        yield return Until(_timeline.Play(Request(answer, ServerDataKey.AdsInterval, game)));
        if (answer.Count < 1) yield break;
        int interval = (int)(long)answer[0]!;
        MyPlayerDataSaver.SetInt(name + PlayerPrefKey.AdsInterval, interval);
        GameSetting.showAdsIntervalConfig = interval;
        SetInterstitialAdsInterval(interval);

        yield return Until(_timeline.Play(Request(answer, ServerDataKey.RateShowAdsOnLose, game)));
        // The list still holds the interval, so the rate is the second entry. If only this read
        // fails, the new interval stays.
        if (answer.Count < 2) yield break;
        int rate = (int)(long)answer[1]!;
        // A rate of zero or less is replaced by 70, and that is also what gets stored.
        _rateShowAdsOnLose = rate > 0 ? rate : 70;
        MyPlayerDataSaver.SetInt(name + PlayerPrefKey.RateShowAdsOnLose, _rateShowAdsOnLose);
    }

    /// <summary>
    /// Reads Config/setting/number below the root; the D format turns the game into its enum
    /// number, not its name.
    /// </summary>
    static IEnumerable<Wait> Request(List<object?> answer, string setting, GameType game) =>
        ServerDataManager.RequestGet(answer, typeof(int), ServerDataKey.Config, setting, $"{game:D}");

    void ApplyOrder(int order)
    {
        // Orders 1 and 2 only move a service to the front; 3 and 4 drop the other one, so a later
        // 1 or 2 cannot bring it back. Any other number changes nothing.
        if (order == 1) SetAdsPriority(AdProvider.INTERSTITIAL);
        else if (order == 2) SetAdsPriority(AdProvider.VIDEO);
        else if (order == 3) SetOnlyOneAdsProvider(AdProvider.INTERSTITIAL);
        else if (order == 4) SetOnlyOneAdsProvider(AdProvider.VIDEO);
    }
}
