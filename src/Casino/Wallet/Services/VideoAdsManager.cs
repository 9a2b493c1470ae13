namespace Casino.Wallet.Services;

public sealed class VideoAdsManager : AdsTemplate;
