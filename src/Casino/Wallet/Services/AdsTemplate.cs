namespace Casino.Wallet.Services;

/// <summary>One ad network behind the mediator. None of them has rewarded videos, and nobody asks for a banner.</summary>
public abstract class AdsTemplate
{
    const double ReloadSeconds = 3;

    readonly Timeline _reload = new(Run.Current.Clock, TimeBase.Real);

    public bool FinishInit { get; protected set; }

    /// <summary>The result of the last load.</summary>
    public bool IsInterstitialAvailable { get; protected set; }

    protected bool AllowReloadInterstitialAds { get; private set; } = true;

    public void StopReloadAds() => AllowReloadInterstitialAds = false;

    /// <summary>Chooses the ads that belong to an edition.</summary>
    public virtual void SetAdsId(GameType gameType) { }

    public virtual void SetAdsVolume(double volume) { }

    public abstract bool IsInterstitialAdsAvailable();

    public virtual void LoadInterstitialAds() { }

    public abstract void ShowInterstitialAds();

    public virtual bool IsRewardedVideoAvailable() => false;

    public virtual void ShowRewardedVideo(Callback<bool> finishCallBack) { }

    public virtual bool IsBannerAdsAvailable() => true;

    public virtual bool IsBannerAdsShowing() => false;

    public virtual void HideBannerAds() { }

    /// <summary>Wraps what follows a network's answer, which may come on any thread.</summary>
    protected static Action<bool> OnMainThread(Action<bool> then)
    {
        var answers = Run.Current.Answers;
        return result => answers.Post(() => then(result));
    }

    /// <summary>Only the latest failure leads to another try, or every load that was ever asked for would repeat for good.</summary>
    protected void ReloadSoon(Action reload)
    {
        _reload.Stop();
        _reload.After(ReloadSeconds, reload);
    }
}
