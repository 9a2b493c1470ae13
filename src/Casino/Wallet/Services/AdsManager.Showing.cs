using static Platform.Time.Wait;

namespace Casino.Wallet.Services;

public sealed partial class AdsManager
{
    /// <summary>Loads an ad beforehand, if wanted once the services are ready.</summary>
    public void LoadInterstitialAds(bool waitForInit, AdProvider provider)
    {
        if (!Utility.IsAllInOneApp()) _timeline.Play(Load());

        IEnumerable<Wait> Load()
        {
            for (int i = 0; i < 10 && waitForInit && Adapters.Values.Any(adapter => !adapter.FinishInit); i++) yield return Seconds(2);
            foreach (var adapter in Find(provider)) adapter.LoadInterstitialAds();
        }
    }

    public bool CanShowInterstitial() => Adapters.Values.Any(adapter => adapter.IsInterstitialAdsAvailable());

    /// <summary>After a hand: at most one ad an interval, and after a lost hand only by chance.</summary>
    public void CheckAndShowInterstitialAds(bool isLose)
    {
        if (!ForceShowAds || isLose && Run.Current.Decoration.Number(0, 100) > _rateShowAdsOnLose) return;
        if (IsDue(ref _lastTimeShowInterstitialAds, _interstitialAdsInterval, firstAge: 79)) ShowInterstitialAds(AdProvider.AUTO);
    }

    /// <summary>Before chips are granted for watching an ad.</summary>
    public void CheckAndShowInterstitialAdsNotEnoughMoney()
    {
        if (IsDue(ref _lastTimeShowInterstitialAdsNotEnoughMoney, 15, firstAge: 69)) ShowInterstitialAds(AdProvider.AUTO);
    }

    public void ForceShowInterstitialAds(AdProvider adProvider) => ShowInterstitialAds(adProvider);

    /// <summary>Lets the time between two ads begin, if it has not.</summary>
    public void InitAdsStartTime()
    {
        if (_lastTimeShowInterstitialAds == 0) _lastTimeShowInterstitialAds = _timeline.Now - 60;
    }

    public bool IsVideoAdsAvailable(AdProvider provider) => Find(provider).Any(adapter => adapter.IsRewardedVideoAvailable());

    public void ShowRewardedVideo(Callback<bool> finishCallBack, AdProvider provider) =>
        Find(provider).FirstOrDefault(adapter => adapter.IsRewardedVideoAvailable())?.ShowRewardedVideo(finishCallBack);

    public bool CanShowBanner() => Adapters.Values.Any(adapter => adapter.IsBannerAdsAvailable());

    public bool IsBannerAdsShowing(AdProvider provider) => Find(provider).Any(adapter => adapter.IsBannerAdsShowing());

    public void HideBannerAds(AdProvider provider)
    {
        foreach (var adapter in Find(provider)) adapter.HideBannerAds();
    }

    /// <summary>In the all-games edition nobody sees an ad while free refills are left.</summary>
    void ShowInterstitialAds(AdProvider provider)
    {
        if (Utility.IsAllInOneApp() && UserController.GetInstance().TimeRefillMoney > 1) return;
        Find(provider).FirstOrDefault(adapter => adapter.IsInterstitialAdsAvailable())?.ShowInterstitialAds();
    }

    /// <summary>The first question only starts the clock, as if the last ad had been <paramref name="firstAge"/> seconds ago.</summary>
    bool IsDue(ref double last, double interval, double firstAge)
    {
        double now = _timeline.Now;
        if (last == 0)
        {
            last = now - firstAge;
            return false;
        }
        if (now - last < interval) return false;
        last = now;
        return true;
    }

    IEnumerable<AdsTemplate> Find(AdProvider provider) =>
        provider == AdProvider.AUTO ? Adapters.Values : Adapters.TryGetValue(provider, out var adapter) ? [adapter] : [];
}
