using System.Diagnostics;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Platform.Sound;

/// <summary>
/// Short sounds, any number at once, in one stream that never gets too loud. A new sound is added to what is still to
/// be played, so every peak is known before it comes. Limiting in a callback of the device would be shorter, but there
/// each garbage collection would tear a gap into the music.
/// </summary>
sealed unsafe class EffectMixer : IDisposable
{
    /// <summary>No effect is this loud by itself. The rest of the full scale is the music's, which peaks at .38.</summary>
    const float Ceiling = .58f;

    /// <summary>Seconds in which the level could go all the way down before a peak, and up again after it.</summary>
    const float Attack = .003f, Release = .05f;

    /// <summary>A sound that begins this soon after itself is not heard as a second one: it only makes the first louder.</summary>
    static readonly TimeSpan _atOnce = TimeSpan.FromSeconds(.025);

    readonly Dictionary<string, float[]> _effects = [];
    readonly Dictionary<string, long> _lastStarts = [];
    readonly SDL_AudioSpec _format;
    readonly SDL_AudioStream* _stream;
    float[] _mix = [], _gains = [];

    /// <summary>How much of the mix the stream was last given.</summary>
    int _length;

    public EffectMixer(SDL_AudioDeviceID device)
    {
        // At the device's own rate: a stream that has to resample would click when its contents are replaced.
        var format = new SDL_AudioSpec { freq = 44100 };
        SDL_GetAudioDeviceFormat(device, &format, null);
        _format = format = format with { format = SDL_AUDIO_F32, channels = 1 };
        _stream = SDL_CreateAudioStream(&format, &format);
        SDL_BindAudioStream(device, _stream);
    }

    /// <summary>A sound is decoded once, and kept.</summary>
    public float[] Prepare(string name, Stream file)
    {
        using (file)
        {
            if (_effects.TryGetValue(name, out float[]? known)) return known;
            using var reader = new VorbisReader(file);
            return _effects[name] = Samples.Read(reader, reader.TotalTime.TotalSeconds).ConvertTo(_format);
        }
    }

    public void Play(string name, Stream file, float volume)
    {
        float[] effect = Prepare(name, file);
        if (_lastStarts.TryGetValue(name, out long last) && Stopwatch.GetElapsedTime(last) < _atOnce) return;
        if (effect.Length > _mix.Length)
        {
            Array.Resize(ref _mix, effect.Length);
            _gains = new float[effect.Length];
        }
        SDL_LockAudioStream(_stream);
        ForgetWhatWasPlayed();
        _length = Math.Max(_length, effect.Length);
        for (int i = 0; i < effect.Length; i++) _mix[i] += effect[i] * volume;
        Limit();
        SDL_ClearAudioStream(_stream);
        fixed (float* start = _mix) SDL_PutAudioStreamData(_stream, (nint)start, _length * sizeof(float));
        SDL_FlushAudioStream(_stream);
        SDL_UnlockAudioStream(_stream);
        _lastStarts[name] = Stopwatch.GetTimestamp();
    }

    public void Stop() => SDL_ClearAudioStream(_stream);

    public void Dispose() => SDL_DestroyAudioStream(_stream);

    void ForgetWhatWasPlayed()
    {
        int left = SDL_GetAudioStreamQueued(_stream) / sizeof(float);
        _mix.AsSpan(_length - left, left).CopyTo(_mix);
        _mix.AsSpan(left).Clear();
        _length = left;
    }

    /// <summary>Turns the mix down around each peak that is over the ceiling, and leaves all else as it is.</summary>
    void Limit()
    {
        float down = 1 / (Attack * _format.freq), up = 1 / (Release * _format.freq), gain = 1;
        for (int i = _length - 1; i >= 0; i--) _gains[i] = gain = Math.Min(gain + down, Ceiling / Math.Max(Ceiling, Math.Abs(_mix[i])));
        for (int i = 0; i < _length; i++) _mix[i] *= gain = Math.Min(gain + up, _gains[i]);
    }
}
