using Avalonia.Media.Imaging;
using SkiaSharp;

namespace Casino.Wallet.Services;

/// <summary>Fetches pictures from the web and keeps them in memory until the program ends. Their addresses come from outside.</summary>
public sealed class ImageDownloader : IDisposable
{
    public const int MostBytes = 4 << 20;

    /// <summary>A small file can unpack into a huge picture, so width and height are bounded too.</summary>
    public const int LongestSide = 2048;

    readonly Dictionary<string, Bitmap> _cachedImage = [];
    readonly HttpClient _web = new() { MaxResponseContentBufferSize = MostBytes, Timeout = TimeSpan.FromSeconds(20) };

    public static ImageDownloader GetInstance() => Run.Current.Get<ImageDownloader>();

    public bool HasImage(string url) => _cachedImage.ContainsKey(url);

    /// <summary>Null for a picture that has not been downloaded.</summary>
    public Bitmap? GetImage(string url) => _cachedImage.GetValueOrDefault(url);

    /// <summary>Downloads a picture for <see cref="GetImage"/>. A failed download changes nothing.</summary>
    public IEnumerable<Wait> DownloadImage(string url) => Download(url, file => _cachedImage[url] = new Bitmap(new MemoryStream(file)));

    /// <summary>Waits for a picture and hands over its file. Anything else, or no answer, is only logged.</summary>
    public IEnumerable<Wait> Download(string url, Action<byte[]> received)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            Log.Write($"{url} is no web address.");
            yield break;
        }
        var download = Task.Run(() => _web.GetByteArrayAsync(address));
        while (!download.IsCompleted) yield return Wait.Seconds(.1);
        if (!download.IsCompletedSuccessfully) Log.Write($"{url} could not be downloaded: {download.Exception?.InnerException?.Message ?? "no answer"}");
        else if (!IsPicture(download.Result)) Log.Write($"{url} is no picture, or too large a one.");
        else received(download.Result);
    }

    public void Dispose() => _web.Dispose();

    static bool IsPicture(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec is not { Info: { Width: <= LongestSide, Height: <= LongestSide } }) return false;
        return codec.GetPixels(out _) == SKCodecResult.Success;
    }
}
