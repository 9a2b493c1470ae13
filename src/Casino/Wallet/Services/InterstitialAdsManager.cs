/*
 * Loads a full-screen ad, shows it on request and loads the next at once. A failed load is tried
 * again through ReloadSoon until StopReloadAds forbids it. Answers from the service come back
 * through OnMainThread before they touch any state.
 */
namespace Casino.Wallet.Services;

/// <summary>The network of full-screen ads: keeps one ad loaded, and shows none right after the program's start.</summary>
public sealed class InterstitialAdsManager : AdsTemplate
{
    const double QuietSeconds = 20;

    readonly AdService _service;
    /// <summary>
    /// Read when an ad is loaded, so a new id applies from the next load on.
    /// </summary>
    string _adsIDInterstitial = "";
    Interstitial? _interstitial;
    int _countShowFail;

    public InterstitialAdsManager(AdService service)
    {
        _service = service;
        service.Init(AdIdentifiers.InterstitialAccount, OnMainThread(_ => FinishInit = true));
    }

    public override void SetAdsId(GameType gameType) => _adsIDInterstitial = AdIdentifiers.Interstitial(gameType);

    public override void SetAdsVolume(double volume) => _service.Volume = volume;

    public override bool IsInterstitialAdsAvailable()
    {
        // An ad that is not loaded is asked for again, but before the first load there is none and
        // nothing is requested.
        if (_interstitial is { IsLoaded: false }) LoadInterstitialAds();
        return _interstitial is { IsLoaded: true };
    }

    public override void LoadInterstitialAds()
    {
        // The local variable ties the answer to this ad, so a late one cannot mark its successor
        // as loaded.
        var ad = _interstitial = new Interstitial(_adsIDInterstitial);
        _service.Load(ad.ID, OnMainThread(isLoaded =>
        {
            IsInterstitialAvailable = ad.IsLoaded = isLoaded;
            if (!isLoaded) ReloadSoon(Reload);
        }));
    }

    public override void ShowInterstitialAds()
    {
        if (_interstitial is not { IsLoaded: true } ad)
        {
            // Only the first miss in a row starts a load; the count returns to 0 once an ad is
            // shown.
            if (++_countShowFail == 1) LoadInterstitialAds();
            return;
        }
        // The loaded ad is kept for a later call.
        if (Run.Current.Clock.GameTime < QuietSeconds) return;
        _service.Show(ad.ID, _ => { });
        _countShowFail = 0;
        LoadInterstitialAds();
    }

    void Reload()
    {
        // Checked when the retry comes due, so a stop also cancels one that is already waiting.
        if (AllowReloadInterstitialAds) LoadInterstitialAds();
    }

    sealed class Interstitial(string id)
    {
        public string ID => id;

        public bool IsLoaded { get; set; }
    }
}
