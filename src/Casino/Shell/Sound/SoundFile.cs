using Avalonia;
using Avalonia.Platform;

namespace Casino.Shell.Sound;

/// <summary>The sounds among the assets, by the names of <see cref="AudioName"/>.</summary>
static class SoundFile
{
    /// <summary>Null when there is no such sound, or no toolkit that could open it.</summary>
    public static Stream? Open(string name)
    {
        if (Application.Current is null) return null;
        var address = ResourceDefine.GetUri(name + ".ogg");
        return AssetLoader.Exists(address) ? AssetLoader.Open(address) : null;
    }
}
