namespace Platform.Sound;

/// <summary>Plays one sound at a time; any number of voices sound together.</summary>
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
    public void Play(string name) => _device.Play(_number, name, _volume);

    public void Stop() => _device.Tell(speaker => speaker.Stop(_number));
}
