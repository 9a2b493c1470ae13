using Avalonia.Interactivity;

namespace Casino.Wallet;

/// <summary>The developers' hidden panel: asks either ad network for an ad, without waiting for its interval.</summary>
public sealed partial class AdTestPanel : DialogWindow
{
    public AdTestPanel() => InitializeComponent();

    public static void Show() => Run.Current.Scenes.Current!.GetPopup<AdTestPanel>().Open();

    void OnClickInterstitial(object? sender, RoutedEventArgs e) => AdsManager.GetInstancce().ForceShowInterstitialAds(AdProvider.INTERSTITIAL);

    void OnClickVideo(object? sender, RoutedEventArgs e) => AdsManager.GetInstancce().ForceShowInterstitialAds(AdProvider.VIDEO);

    void OnClickClose(object? sender, RoutedEventArgs e) => Close();
}
