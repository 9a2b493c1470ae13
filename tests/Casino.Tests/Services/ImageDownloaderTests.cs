/*
 * Serves hand-made HTTP answers from a local listener and checks which of them ImageDownloader
 * keeps as a picture. Each case downloads to the end and then compares the width of the stored
 * picture, which is null when nothing was kept.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using HandPlayer;
using SkiaSharp;

namespace Casino.Tests.Services;

public class ImageDownloaderTests
{
    [Theory]
    [InlineData("200 OK", 8, 0, true)]
    [InlineData("404 Not Found", 8, 0, false)]
    [InlineData("200 OK", 0, 100, false)]
    [InlineData("200 OK", 8, ImageDownloader.MostBytes, false)]
    [InlineData("200 OK", ImageDownloader.LongestSide + 1, 0, false)]
    public void KeepsOnlyPicturesOfBoundedSize(string status, int width, int padding, bool isKept)
    {
        // Port 0 lets the system pick a free one, which LocalEndpoint then tells.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        // Padding follows a valid PNG, so the case with MostBytes of it exceeds the limit by the
        // size of the PNG alone. Width 0 sends nothing but zero bytes, which are no picture.
        byte[] body = [.. width > 0 ? Png(width) : [], .. new byte[padding]];
        _ = Task.Run(() => Answer(server, status, body), TestContext.Current.CancellationToken);
        Assert.Equal(isKept ? width : null, WidthOfDownloaded($"http://{server.LocalEndpoint}/picture"));
    }

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("")]
    [InlineData("http://127.0.0.1:9/nobody-listens")]
    public void OtherAddressesGiveNoPicture(string url) => Assert.Null(WidthOfDownloaded(url));

    static int? WidthOfDownloaded(string url) => Headless.Run(() =>
    {
        using var run = new Run(new RunSettings());
        // The download advances only as its steps are enumerated, so the loop drives it to its
        // end.
        foreach (var _ in ImageDownloader.GetInstance().DownloadImage(url)) Thread.Yield();
        return ImageDownloader.GetInstance().GetImage(url)?.PixelSize.Width;
    });

    static byte[] Png(int width)
    {
        // One pixel high, so the width is the longest side.
        using var picture = new SKBitmap(width, 1);
        return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    static void Answer(TcpListener server, string status, byte[] body)
    {
        using var client = server.AcceptSocket();
        client.Receive(new byte[4096]);
        client.Send([.. Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {body.Length}\r\n\r\n"), .. body]);
    }
}
