using System.Diagnostics;
using System.Runtime.InteropServices;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Platform.Sound;

/// <summary>The system's audio device, mixing one stream a voice. Only the sound thread knows it.</summary>
sealed unsafe class Speaker
{
    const double SecondsAhead = 2;
    static readonly TimeSpan _lookAgainAfter = TimeSpan.FromMinutes(1);

    /// <summary>Short sounds, decoded: those that end within the first <see cref="SecondsAhead"/>.</summary>
    readonly Dictionary<string, Samples> _short = [];
    readonly Dictionary<int, Channel> _channels = [];
    SDL_AudioDeviceID _device;
    bool _isInitialised;
    long? _lastLook;

    public void Play(int voice, string name, Stream file, double volume)
    {
        if (!IsOpen()) { file.Dispose(); return; }
        if (!_channels.TryGetValue(voice, out var channel)) _channels[voice] = channel = new Channel(_device);
        channel.Stop();
        channel.SetVolume(volume);
        if (_short.TryGetValue(name, out var known)) { file.Dispose(); channel.Put(known, isLast: true); return; }
        var reader = new VorbisReader(file);
        var samples = Samples.Read(reader, SecondsAhead);
        channel.Put(samples, reader.IsEndOfStream);
        if (reader.IsEndOfStream) { _short[name] = samples; reader.Dispose(); }
        else channel.Rest = reader;
    }

    public void Prepare(string name, Stream file)
    {
        using var reader = new VorbisReader(file);
        if (IsOpen()) _short[name] = Samples.Read(reader, SecondsAhead);
    }

    public void SetVolume(int voice, double volume) => _channels.GetValueOrDefault(voice)?.SetVolume(volume);

    public void Stop(int voice) => _channels.GetValueOrDefault(voice)?.Stop();

    /// <summary>Decodes what long sounds need next; false when none is playing.</summary>
    public bool Feed()
    {
        bool isFeeding = false;
        foreach (var channel in _channels.Values) isFeeding |= channel.Feed();
        return isFeeding;
    }

    public void Close()
    {
        foreach (var channel in _channels.Values) channel.Dispose();
        _channels.Clear();
        if (_device != 0) SDL_CloseAudioDevice(_device);
        if (_isInitialised) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        (_device, _isInitialised) = (0, false);
    }

    /// <summary>A device that was missing is looked for again, but not with every sound.</summary>
    bool IsOpen()
    {
        if (_device != 0) return true;
        if (_lastLook is { } last && Stopwatch.GetElapsedTime(last) < _lookAgainAfter) return false;
        _lastLook = Stopwatch.GetTimestamp();
        try
        {
            if (!_isInitialised)
            {
                SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
                _isInitialised = SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO);
            }
            if (_isInitialised) _device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        }
        catch (DllNotFoundException) { }
        return _device != 0;
    }

    sealed record Samples(SDL_AudioSpec Format, float[] Values)
    {
        public static Samples Read(VorbisReader reader, double seconds)
        {
            float[] values = new float[(int)(seconds * reader.SampleRate) * reader.Channels];
            int count = 0;
            while (count < values.Length && reader.ReadSamples(values, count, values.Length - count) is > 0 and int read) count += read;
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = reader.Channels, freq = reader.SampleRate };
            return new Samples(format, values[..count]);
        }
    }

    sealed class Channel : IDisposable
    {
        readonly SDL_AudioStream* _stream;

        public Channel(SDL_AudioDeviceID device)
        {
            var any = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
            _stream = SDL_CreateAudioStream(&any, &any);
            SDL_BindAudioStream(device, _stream);
        }

        /// <summary>What of a long sound is not decoded yet.</summary>
        public VorbisReader? Rest { get; set; }

        public void SetVolume(double volume) => SDL_SetAudioStreamGain(_stream, (float)volume);

        public void Put(Samples samples, bool isLast)
        {
            var format = samples.Format;
            SDL_SetAudioStreamFormat(_stream, &format, null);
            var bytes = MemoryMarshal.AsBytes(samples.Values.AsSpan());
            fixed (byte* start = bytes) SDL_PutAudioStreamData(_stream, (nint)start, bytes.Length);
            if (isLast) SDL_FlushAudioStream(_stream);
        }

        public bool Feed()
        {
            if (Rest is null) return false;
            double queued = SDL_GetAudioStreamQueued(_stream) / (double)(sizeof(float) * Rest.Channels * Rest.SampleRate);
            if (queued >= SecondsAhead / 2) return true;
            var next = Samples.Read(Rest, SecondsAhead / 2);
            Put(next, Rest.IsEndOfStream);
            if (!Rest.IsEndOfStream) return true;
            Rest.Dispose();
            Rest = null;
            return false;
        }

        public void Stop()
        {
            Rest?.Dispose();
            Rest = null;
            SDL_ClearAudioStream(_stream);
        }

        public void Dispose()
        {
            Stop();
            SDL_DestroyAudioStream(_stream);
        }
    }
}
