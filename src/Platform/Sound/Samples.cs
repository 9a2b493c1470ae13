using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Platform.Sound;

/// <summary>A decoded sound, or a piece of one.</summary>
sealed unsafe record Samples(SDL_AudioSpec Format, float[] Values)
{
    public static Samples Read(VorbisReader reader, double seconds)
    {
        float[] values = new float[(int)(seconds * reader.SampleRate) * reader.Channels];
        int count = 0;
        while (count < values.Length && reader.ReadSamples(values, count, values.Length - count) is > 0 and int read) count += read;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = reader.Channels, freq = reader.SampleRate };
        return new Samples(format, values[..count]);
    }

    /// <summary>The values at another rate, or with other channels.</summary>
    public float[] ConvertTo(SDL_AudioSpec wanted)
    {
        var format = Format;
        byte* converted;
        int length;
        fixed (float* start = Values) SDL_ConvertAudioSamples(&format, (byte*)start, Values.Length * sizeof(float), &wanted, &converted, &length);
        float[] values = new Span<float>(converted, length / sizeof(float)).ToArray();
        SDL_free(converted);
        return values;
    }
}
