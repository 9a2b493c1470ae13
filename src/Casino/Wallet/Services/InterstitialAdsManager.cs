namespace Casino.Wallet.Services;

public sealed class InterstitialAdsManager : AdsTemplate;
