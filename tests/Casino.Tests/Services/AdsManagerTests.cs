/*
 * Tests when the ads manager shows an ad, in which order it asks its providers, and how the test
 * panel opens. The real adapters are replaced by ones that have an ad at any time and write their
 * provider into a shared list, so its length and order tell what was shown. Time is the run's own
 * clock, moved by hand.
 */
using HandPlayer;

namespace Casino.Tests.Services;

public sealed class AdsManagerTests : IDisposable
{
    /// <summary>
    /// Field initialisers run from top to bottom: the run has to exist before the manager is
    /// fetched.
    /// </summary>
    readonly Run _run = new(new RunSettings { SingleGame = GameType.LET_IT_RIDE, Seed = 1 });
    readonly List<string> _shown = [];
    readonly AdsManager _ads = AdsManager.GetInstancce();

    public AdsManagerTests()
    {
        ServerDataManager.Init(false);
        _run.Clock.Advance(.5);
        // The keys are copied first, because the loop replaces entries of the collection it would
        // otherwise be reading.
        foreach (var provider in _ads.Adapters.Keys.ToArray()) _ads.Adapters[provider] = new FullService(provider, _shown);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>Shows how many ads had come by each of the given times, when one is asked for at each.</summary>
    int[] AskAt(Action ask, params double[] times) => [.. times.Select(time =>
    {
        // Times are points on the game clock, not pauses, so they must ascend.
        _run.Clock.Advance(time - _run.Clock.GameTime);
        ask();
        return _shown.Count;
    })];

    [Fact]
    public void AfterHandsAdsKeepTheirInterval()
    {
        Assert.Equal([0, 0], AskAt(() => _ads.CheckAndShowInterstitialAds(false), 100, 199));
        _ads.ForceShowAds = true;
        // The requests at 265 and 266 stand on either side of the first moment an ad is due. The
        // next comes 145 seconds later, at 411, and not yet at 410.
        Assert.Equal([0, 0, 1, 1, 2], AskAt(() => _ads.CheckAndShowInterstitialAds(false), 200, 265, 266, 410, 411));
    }

    [Fact]
    public void WhoNeedsChipsSeesAnAdMoreOften() =>
        Assert.Equal([0, 0, 1, 1, 2], AskAt(_ads.CheckAndShowInterstitialAdsNotEnoughMoney, 10, 21, 36, 50, 51));

    [Fact]
    public void TheAllGamesEditionShowsNoneWhileRefillsAreLeft()
    {
        // This run names no single game, unlike the one in the field. With the refill count at 2
        // the request is ignored; at 1 it is granted.
        using var run = new Run(new RunSettings());
        UserController.GetInstance().TimeRefillMoney = 2;
        var ads = AdsManager.GetInstancce();
        ads.Adapters[AdProvider.VIDEO] = new FullService(AdProvider.VIDEO, _shown);
        ads.ForceShowInterstitialAds(AdProvider.AUTO);
        Assert.Empty(_shown);
        UserController.GetInstance().TimeRefillMoney = 1;
        ads.ForceShowInterstitialAds(AdProvider.AUTO);
        Assert.Single(_shown);
    }

    [Fact]
    public void TheRemoteOrderAndIntervalsAreTakenOverAndKept()
    {
        Assert.Equal([AdProvider.INTERSTITIAL, AdProvider.VIDEO], _ads.Adapters.Keys);
        int[] orders = [2, 0, 4, 1];
        // Runs when the assertion below walks through it, and the saved values compared after that
        // depend on it; the two assertions can't change places.
        var seen = orders.Select(order =>
        {
            ServerDataManager.SetData(order, "Config", "AdConfig", "2");
            ServerDataManager.SetData(200, "Config", "AdsInterval", "2");
            _ads.CheckConfig();
            // Gives the configuration check three rounds of waiting tasks, answers and time to
            // finish before the order is read.
            for (int i = 0; i < 3; i++)
            {
                _run.Tree.Settle();
                _run.Answers.Drain();
                _run.Clock.Advance(1);
            }
            return string.Join(' ', _ads.Adapters.Keys);
        });
        // Order 2 puts the video first, 0 leaves that as it is, and 4 and 1 leave the video alone.
        Assert.Equal(["VIDEO INTERSTITIAL", "VIDEO INTERSTITIAL", "VIDEO", "VIDEO"], seen);
        Assert.Equal((1, 200, 70), (
            MyPlayerDataSaver.GetInt(PlayerPrefKey.AdsPriorityProviderID, 0),
            GameSetting.GetShowAdsInterval(),
            MyPlayerDataSaver.GetInt(Utility.GetGameName() + PlayerPrefKey.RateShowAdsOnLose, 0)));
    }

    [Fact]
    public void ElevenQuickTapsBesideTheMoneyOpenTheTestPanel() => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false, HasPrompts = false });
        player.Open(SceneName.Velmaro);
        player.Wait(2);
        // With refills left, this edition would show no ads from the panel.
        UserController.GetInstance().TimeRefillMoney = 0;
        var adapters = AdsManager.GetInstancce().Adapters;
        foreach (var provider in adapters.Keys.ToArray()) adapters[provider] = new FullService(provider, _shown);

        // Ten slow taps and then ten quick ones don't open the panel, but one more quick one does.
        // The slow taps can't have counted, or the panel would have opened during the quick ones.
        Assert.False(OpensAfter(10, apart: 1.05));
        Assert.False(OpensAfter(10, apart: .5));
        Assert.True(OpensAfter(1, apart: .5));
        player.Tap("Video");
        player.Tap("Interstitial");
        Assert.Equal(["VIDEO", "INTERSTITIAL"], _shown);

        bool OpensAfter(int taps, double apart)
        {
            for (int tap = 0; tap < taps; tap++)
            {
                // The place is given in units of the table's frame and scaled to the window.
                player.Click(new Avalonia.Point(20, 1025) * player.Screen.Unit);
                player.Wait(apart);
            }
            return player.Screen.Shows("Test ads");
        }
    });

    /// <summary>
    /// Has an ad ready whenever asked, so what is shown depends on the manager's timing and order
    /// alone. Services that share a list reveal the order across providers.
    /// </summary>
    sealed class FullService(AdProvider provider, List<string> shown) : AdsTemplate
    {
        public override bool IsInterstitialAdsAvailable() => true;

        public override void ShowInterstitialAds() => shown.Add($"{provider}");
    }
}
