using Avalonia.Controls;
using Avalonia.Platform;
using Avalonia.Platform.Surfaces;

namespace HandPlayer;

/// <summary>
/// Keeps a window from being painted until a picture is wanted. Its frames are still laid out and composed, which is
/// all that clicks need; the pixels would take two thirds of a hand's time.
/// </summary>
sealed class Shutter : IFramebufferPlatformSurface, IFramebufferRenderTarget
{
    readonly IFramebufferRenderTarget _pixels;

    /// <param name="window">One that has not been shown yet.</param>
    public Shutter(Window window)
    {
        var surfaces = window.PlatformImpl!.Surfaces;
        _pixels = ((IFramebufferPlatformSurface)surfaces[0]).CreateFramebufferRenderTarget();
        surfaces[0] = this;
    }

    public bool IsOpen { get; set; }

    public PlatformRenderTargetState State => IsOpen ? PlatformRenderTargetState.Ready : PlatformRenderTargetState.NotReadyTryLater;

    public IFramebufferRenderTarget CreateFramebufferRenderTarget() => this;

    public ILockedFramebuffer Lock(IRenderTarget.RenderTargetSceneInfo sceneInfo, out FramebufferLockProperties properties) => _pixels.Lock(sceneInfo, out properties);

    public void Dispose() => _pixels.Dispose();
}
