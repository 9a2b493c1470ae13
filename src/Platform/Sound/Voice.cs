namespace Platform.Sound;

/// <summary>Plays one long sound at a time, decoding it as it goes.</summary>
public sealed class Voice
{
    readonly SoundDevice _device;
    readonly int _number;
    double _volume = 1;

    internal Voice(SoundDevice device, int number) => (_device, _number) = (device, number);

    /// <summary>0 is silent, 1 as recorded. It also holds for what is playing.</summary>
    public double Volume
    {
        get => _volume;
        set
        {
            if (value == _volume) return;
            _volume = value;
            _device.Tell(speaker => speaker.SetVolume(_number, value));
        }
    }

    /// <summary>Plays a sound once from its beginning, in place of what this voice was playing.</summary>
    public void Play(string name)
    {
        double volume = _volume;
        _device.Play(name, volume, (speaker, file) => speaker.Play(_number, file, volume));
    }

    public void Stop() => _device.Tell(speaker => speaker.Stop(_number));
}
