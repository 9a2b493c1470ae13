using System.Diagnostics;
using System.Runtime.InteropServices;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Platform.Sound;

/// <summary>The system's audio device, mixing one stream a voice and one of all effects. Only the sound thread knows it.</summary>
sealed unsafe class Speaker
{
    const double SecondsAhead = 1;
    static readonly TimeSpan _lookAgainAfter = TimeSpan.FromMinutes(1);

    readonly Dictionary<int, Channel> _channels = [];
    SDL_AudioDeviceID _device;
    EffectMixer? _effects;
    bool _isInitialised;
    long? _lastLook;

    /// <summary>Null without a device.</summary>
    public EffectMixer? Effects => IsOpen() ? _effects ??= new EffectMixer(_device) : null;

    public void Play(int voice, Stream file, double volume)
    {
        if (!IsOpen()) { file.Dispose(); return; }
        if (!_channels.TryGetValue(voice, out var channel)) _channels[voice] = channel = new Channel(_device);
        channel.Stop();
        channel.SetVolume(volume);
        channel.Rest = new VorbisReader(file);
    }

    public void SetVolume(int voice, double volume) => _channels.GetValueOrDefault(voice)?.SetVolume(volume);

    public void Stop(int voice) => _channels.GetValueOrDefault(voice)?.Stop();

    public void StopEffects() => _effects?.Stop();

    /// <summary>Decodes what the voices need next; false when none is playing.</summary>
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
        _effects?.Dispose();
        if (_device != 0) SDL_CloseAudioDevice(_device);
        if (_isInitialised) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        (_device, _effects, _isInitialised) = (0, null, false);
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

    sealed class Channel : IDisposable
    {
        readonly SDL_AudioStream* _stream;

        public Channel(SDL_AudioDeviceID device)
        {
            var any = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
            _stream = SDL_CreateAudioStream(&any, &any);
            SDL_BindAudioStream(device, _stream);
        }

        /// <summary>What of the sound is not decoded yet.</summary>
        public VorbisReader? Rest { get; set; }

        public void SetVolume(double volume) => SDL_SetAudioStreamGain(_stream, (float)volume);

        void Put(Samples samples, bool isLast)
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
            if (queued >= SecondsAhead) return true;
            var next = Samples.Read(Rest, SecondsAhead);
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
