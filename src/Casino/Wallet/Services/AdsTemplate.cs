namespace Casino.Wallet.Services;

/// <summary>
/// One ad service behind the mediator. This program has none built in: a service is ready at once and never has
/// an ad, unless it says otherwise.
/// </summary>
public abstract class AdsTemplate
{
    public virtual bool FinishInit => true;

    /// <summary>Chooses the ads that belong to an edition.</summary>
    public virtual void SetAdsId(GameType gameType) { }

    public virtual void SetAdsVolume(double volume) { }

    public virtual bool IsInterstitialAdsAvailable() => false;

    public virtual void LoadInterstitialAds() { }

    public virtual void ShowInterstitialAds() { }

    public virtual bool IsRewardedVideoAvailable() => false;

    public virtual void ShowRewardedVideo(Callback<bool> finishCallBack) { }

    public virtual bool IsBannerAdsAvailable() => false;

    public virtual bool IsBannerAdsShowing() => false;

    public virtual void HideBannerAds() { }
}
