using System.Runtime.InteropServices;
using NVorbis;
using Platform.Sound;
using static SDL.SDL3;

namespace Casino.Tests.Foundation;

/// <summary>Sound is played in real time and would have gaps beside the hand files, which take every core.</summary>
[CollectionDefinition(nameof(SoundDeviceTests), DisableParallelization = true)]
[Collection(nameof(SoundDeviceTests))]
public class SoundDeviceTests
{
    static readonly string _sounds = Path.Combine(Root(), "src/Casino/Assets/Sounds");

    static string Root()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Casino.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }

    static Stream? Open(string name) =>
        File.Exists($"{_sounds}/{name}.ogg") ? File.OpenRead($"{_sounds}/{name}.ogg") : null;

    [Theory]
    [InlineData("button_tap", .06)]
    [InlineData("win", 1.6)]
    [InlineData("music_0", 101.843)]
    [InlineData("no such sound", 0)]
    public void LengthsAreKnownWithoutADevice(string name, double seconds)
    {
        using var device = new SoundDevice(Open, isSilent: true);
        Assert.Equal(seconds, device.Length(name), .001);
    }

    /// <summary>Played into a file in place of a loudspeaker, twice as fast: music beyond what is decoded at once, then an effect.</summary>
    [Fact]
    public void VoicesPlayAtTheirVolumes()
    {
        string file = Path.GetTempFileName();
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_TIMESCALE, "0.5"u8);
        short[] Heard()
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            byte[] bytes = new byte[stream.Length / 4 * 4];
            stream.ReadExactly(bytes);
            return MemoryMarshal.Cast<byte, short>(bytes).ToArray();
        }
        using (var device = new SoundDevice(Open))
        {
            var music = device.CreateVoice();
            music.Volume = .5;
            music.Play("music_0");
            short[] expected = Decode("music_0", seconds: 3).Select(v => (short)(v * .5f * short.MaxValue)).SkipWhile(v => Math.Abs(v) < 500).ToArray();
            short[] heard = [];
            WaitFor(() => (heard = Heard().SkipWhile(v => v == 0).ToArray()).Length > 4 * 88_200);
            bool IsHeardAt(int start, int count) => expected.Take(count).Zip(heard.Skip(start)).All(pair => Math.Abs(pair.First - pair.Second) <= 2);
            int start = Enumerable.Range(0, 88_200).First(i => IsHeardAt(i, 100));
            Assert.True(IsHeardAt(start, expected.Length));

            music.Volume = 0;
            WaitFor(() => Heard().TakeLast(10_000).All(v => v == 0));
            device.CreateVoice().Play("win");
            WaitFor(() => Heard().TakeLast(10_000).Any(v => v > 500));
        }
        File.Delete(file);
    }

    static float[] Decode(string name, int seconds)
    {
        using var reader = new VorbisReader(Open(name)!);
        float[] values = new float[seconds * reader.SampleRate * reader.Channels];
        for (int read = 0; read < values.Length;) read += reader.ReadSamples(values, read, values.Length - read);
        return values;
    }

    static void WaitFor(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromSeconds(10)));
}
