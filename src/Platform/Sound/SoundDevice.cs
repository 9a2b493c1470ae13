using Platform.Threads;

namespace Platform.Sound;

/// <summary>
/// Plays Ogg Vorbis files by name. Opening the device, decoding and mixing happen on a thread of their own:
/// a slow device or none at all is never noticed here.
/// </summary>
public sealed class SoundDevice : IDisposable
{
    static readonly TimeSpan _feedingPace = TimeSpan.FromSeconds(.25);

    readonly Func<string, Stream?> _open;
    readonly Dictionary<string, double> _lengths = [];
    readonly Speaker _speaker = new();
    readonly Worker? _worker;
    int _voices;

    /// <param name="open">Opens the file of a name, or answers null when there is none.</param>
    /// <param name="isSilent">Plays nothing, but behaves and reports as if it did.</param>
    public SoundDevice(Func<string, Stream?> open, bool isSilent = false)
    {
        _open = open;
        if (!isSilent) _worker = new Worker("Sound", _feedingPace, _speaker.Feed);
    }

    /// <summary>A sound begins, with its volume.</summary>
    public event Action<string, double>? Played;

    public Voice CreateVoice() => new(this, _voices++);

    /// <summary>Seconds; 0 when there is no such sound.</summary>
    public double Length(string name)
    {
        if (_lengths.TryGetValue(name, out double known)) return known;
        using var file = _open(name);
        return _lengths[name] = file is null ? 0 : OggFile.Length(file);
    }

    /// <summary>Opens the device and decodes an effect, so that the first one comes in time.</summary>
    public void Prepare(string name)
    {
        if (_worker is not null && _open(name) is { } file) Tell(speaker => speaker.Effects?.Prepare(name, file));
    }

    /// <summary>Plays a short sound once, beside all that is playing. However many meet, they do not clip.</summary>
    public void PlayEffect(string name, double volume) => Play(name, volume, (speaker, file) => speaker.Effects?.Play(name, file, (float)volume));

    public void StopEffects() => Tell(speaker => speaker.StopEffects());

    public void Dispose()
    {
        Tell(speaker => speaker.Close());
        _worker?.Dispose();
    }

    internal void Tell(Action<Speaker> order) => _worker?.Post(() => order(_speaker));

    internal void Play(string name, double volume, Action<Speaker, Stream> play)
    {
        if (Length(name) == 0) return;
        Played?.Invoke(name, volume);
        if (_worker is null) return;
        var file = _open(name)!;
        Tell(speaker => play(speaker, file));
    }
}
