using Avalonia.Platform;

namespace Casino.Shell;

/// <summary>The sounds among the assets, by the names of <see cref="AudioName"/>.</summary>
static class SoundFile
{
    public static Stream? Open(string name)
    {
        var address = ResourceDefine.GetUri(name + ".ogg");
        return AssetLoader.Exists(address) ? AssetLoader.Open(address) : null;
    }
}
