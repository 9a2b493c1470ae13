/*
 * Loads and shows interstitial video ads through an AdService, with the ad chosen by the current
 * sound flag. Its answers pass through OnMainThread before they set the flags that decide
 * availability.
 */
namespace Casino.Wallet.Services;

/// <summary>The network of video ads. It has no volume, only ads with sound and ads without.</summary>
public sealed class VideoAdsManager : AdsTemplate
{
    readonly AdService _service;
    bool _hasSound = true;

    public VideoAdsManager(AdService service)
    {
        _service = service;
        service.Init(AdIdentifiers.VideoAccount, OnMainThread(isReady => FinishInit = isReady));
    }

    public override void SetAdsVolume(double volume)
    {
        // Only crossing zero matters: 0.8 to 0.3 does nothing, 0.3 to 0 loads an ad of the other
        // kind.
        if (_hasSound == volume > 0) return;
        _hasSound = volume > 0;
        LoadInterstitialAds();
    }

    public override bool IsInterstitialAdsAvailable() => FinishInit && IsInterstitialAvailable;

    public override void LoadInterstitialAds() => _service.Load(AdIdentifiers.Video(_hasSound), OnMainThread(isLoaded =>
    {
        IsInterstitialAvailable = isLoaded;
        if (!isLoaded) ReloadSoon(LoadInterstitialAds);
    }));

    public override void ShowInterstitialAds() => _service.Show(AdIdentifiers.Video(_hasSound), OnMainThread(_ => LoadInterstitialAds()));
}
