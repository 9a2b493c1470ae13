/*
 * Shows a stock portrait at once and replaces it only when UpdateImage, played as a coroutine, has
 * obtained the picture behind the url. PhotoID is what the avatar list hands back for the selected
 * item.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Casino.Wallet.Accounts;

/// <summary>An avatar to choose. Until its own picture has come, it shows one of the house's portraits.</summary>
public sealed class UserAvatarScrollviewItem : Button
{
    public const double Side = 88;

    const int Portraits = 7;

    readonly Image _image = new() { Width = 68, Height = 68, Stretch = Stretch.Uniform };

    public UserAvatarScrollviewItem(string photoID, int place)
    {
        PhotoID = photoID;
        (Width, Height, Padding, Content) = (Side, Side, default, _image);
        // Places beyond the last portrait start over: place 9 gives 9 % 7 = 2.
        _image.Source = Pictures.Current.Get($"seats/avatar-{place % Portraits}");
        RenderOptions.SetBitmapInterpolationMode(_image, BitmapInterpolationMode.HighQuality);
        AutomationProperties.SetAutomationId(this, $"avatar-{place}");
    }

    public string PhotoID { get; }

    protected override Type StyleKeyOverride => typeof(Button);

    public IEnumerable<Wait> UpdateImage(string url)
    {
        var downloader = ImageDownloader.GetInstance();
        // An empty url or a picture already held skips the download; if GetImage then gives null,
        // the portrait stays.
        if (url != "" && !downloader.HasImage(url))
            foreach (var wait in downloader.DownloadImage(url)) yield return wait;
        if (downloader.GetImage(url) is { } picture) _image.Source = picture;
    }
}
