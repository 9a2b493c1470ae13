/*
 * Tests the interstitial and video adapters against a network that records each request and
 * answers from a switch. The adapters' waiting runs on the clock of a Run, which After moves on
 * second by second before it returns the requests made since the last look. Loading, showing and
 * retrying can thus be checked as exact lists.
 */
namespace Casino.Tests.Services;

public sealed class AdAdapterTests : IDisposable
{
    readonly Run _run = new(new RunSettings());
    readonly Network _network = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void AnInterstitialWaitsTwentySecondsAndTheNextIsLoadedAtOnce()
    {
        // Two early requests cause one load and no show. At 19 seconds a request is still too
        // early; at 20 it shows the ad already loaded, under the default name, and the next load
        // uses the name of the game set by then.
        var adapter = new InterstitialAdsManager(_network);
        adapter.SetAdsId(GameType.SICBO);
        adapter.ShowInterstitialAds();
        adapter.ShowInterstitialAds();
        Assert.Equal(["load INTERSTITIAL_DEFAULT"], After(19));
        adapter.ShowInterstitialAds();
        Assert.Empty(After(1));
        adapter.SetAdsId(GameType.RED_DOG);
        adapter.ShowInterstitialAds();
        Assert.Equal(["show INTERSTITIAL_DEFAULT", "load INTERSTITIAL_RED_DOG"], After(1));
        Assert.True(adapter.IsInterstitialAdsAvailable());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void FailedLoadsAreRepeatedOnceEveryThreeSeconds(bool isVideo, int afterStop)
    {
        // Two failed loads must not start two series of retries: nine seconds bring three more
        // loads, not six. Stopping ends the retries of the interstitial, while the video goes on
        // with two in six seconds.
        _network.HasAds = false;
        AdsTemplate adapter = isVideo ? new VideoAdsManager(_network) : new InterstitialAdsManager(_network);
        adapter.LoadInterstitialAds();
        adapter.LoadInterstitialAds();
        Assert.Equal(2, After(0).Length);
        Assert.Equal(3, After(9).Length);
        adapter.StopReloadAds();
        Assert.Equal(afterStop, After(6).Length);
        Assert.False(adapter.IsInterstitialAdsAvailable());
    }

    [Fact]
    public void VideosFollowTheVolumeAcrossZero()
    {
        var adapter = new VideoAdsManager(_network);
        // A load follows when the volume reaches zero or leaves it. The repeated zero causes none,
        // and neither does the first value.
        foreach (double volume in (double[])[.4, 0, 0, .7]) adapter.SetAdsVolume(volume);
        // The network has answered, but the answer takes effect when After drains the queue.
        Assert.False(adapter.IsInterstitialAdsAvailable());
        Assert.Equal(["load VIDEO_MUTED", "load VIDEO_SOUND"], After(1));
        Assert.True(adapter.IsInterstitialAdsAvailable());
        adapter.ShowInterstitialAds();
        Assert.Equal(["show VIDEO_SOUND", "load VIDEO_SOUND"], After(1));
    }

    /// <summary>What the network was asked since the last look, once some time has passed.</summary>
    string[] After(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            // Answers are delivered before the clock moves, so a wait that begins with an answer
            // gets the full second. With 0 seconds nothing is delivered and the list is just read.
            _run.Answers.Drain();
            _run.Clock.Advance(1);
        }
        // Copied, because the list is cleared before it is returned.
        string[] calls = [.. _network.Calls];
        _network.Calls.Clear();
        return calls;
    }

    sealed class Network : AdService
    {
        public bool HasAds { get; set; } = true;

        public List<string> Calls { get; } = [];

        public override void Load(string adID, Action<bool> finished) => Answer($"load {adID}", finished);

        public override void Show(string adID, Action<bool> finished) => Answer($"show {adID}", finished);

        void Answer(string call, Action<bool> finished)
        {
            // Recorded even when the answer is a failure, so retries can be counted.
            Calls.Add(call);
            finished(HasAds);
        }
    }
}
