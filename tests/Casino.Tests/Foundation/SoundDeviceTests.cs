/*
 * Checks the sound device by letting SDL write its output to a file and comparing that with the
 * decoded sounds. A test opens the device, plays something and polls the file until enough has
 * been written, then compares the samples. Lengths are checked on a silent device, without any
 * output. The device is disposed at the end of each test, before Dispose deletes the file.
 */
using System.Runtime.InteropServices;
using NVorbis;
using Platform.Sound;
using static SDL.SDL3;

namespace Casino.Tests.Foundation;

/// <summary>Sound is played in real time and would have gaps beside the hand files, which take every core.</summary>
[CollectionDefinition(nameof(SoundDeviceTests), DisableParallelization = true)]
[Collection(nameof(SoundDeviceTests))]
public sealed class SoundDeviceTests : IDisposable
{
    /// <summary>Values, of both channels.</summary>
    const int Second = 88_200;

    static readonly string _sounds = Path.Combine(Root(), "src/Casino/Assets/Sounds");

    readonly string _file = Path.GetTempFileName();

    static string Root()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Casino.slnx"))) folder = Path.GetDirectoryName(folder)!;
        // Climbs from the folder of the built tests to the one with the solution, since the sounds
        // are read from the source tree.
        return folder;
    }

    /// <summary>
    /// Null stands for an unknown sound, for which a length of 0 is expected.
    /// </summary>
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

    /// <summary>Music beyond what is decoded at once.</summary>
    [Fact]
    public void AVoicePlaysAtItsVolume()
    {
        using var device = OpenIntoFile();
        var music = device.CreateVoice();
        music.Volume = .5;
        music.Play("music_0");
        // One second more than is compared, because AssertHeard stops at the shorter of the two
        // and would pass on too little output.
        WaitFor(() => Heard().Length > 4 * Second);
        AssertHeard(Decode("music_0", seconds: 3).Select(v => v * .5f));

        music.Volume = 0;
        // Sound from before the change stays in the file, so only its newest values, about a ninth
        // of a second, are looked at.
        WaitFor(() => Heard().TakeLast(10_000).All(v => v == 0));
    }

    /// <summary>A silent one joins it on the way, and must leave no seam.</summary>
    [Fact]
    public void TheLoudestEffectIsPlayedAsItIs()
    {
        using var device = OpenIntoFile();
        device.PlayEffect("Genera_DealCard", 1);
        // The silent effect must join while the first is already sounding.
        WaitFor(() => Heard().Length > 0);
        device.PlayEffect("win", 0);
        WaitFor(() => Heard().Length > Second);
        // This sound has one channel, so each value is expected twice, left and right.
        AssertHeard(Decode("Genera_DealCard", seconds: 1).SelectMany(v => new[] { v, v }));
    }

    [Fact]
    public void AllEffectsAtOnceLeaveRoomForTheMusic()
    {
        using var device = OpenIntoFile();
        string[] effects = [.. Directory.GetFiles(_sounds).Select(file => Path.GetFileNameWithoutExtension(file)).Where(name => !name.StartsWith("music", StringComparison.Ordinal))];
        WaitFor(() =>
        {
            // The effects are started again on every poll, so that they keep overlapping for the
            // whole two seconds.
            foreach (string effect in effects) device.PlayEffect(effect, 1);
            return Heard().Length > 2 * Second;
        });
        // The cast to int matters: Math.Abs of the lowest short would overflow.
        Assert.InRange(Heard().Max(v => Math.Abs((int)v)) / (double)short.MaxValue, .5, .6);
    }

    public void Dispose() => File.Delete(_file);

    /// <summary>Plays into a file in place of a loudspeaker, twice as fast.</summary>
    SoundDevice OpenIntoFile()
    {
        // The hints have to be set before the device is opened, as the driver is chosen then.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, _file);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_TIMESCALE, "0.5"u8);
        return new SoundDevice(Open);
    }

    /// <summary>From the first sound on.</summary>
    short[] Heard()
    {
        // The device is still writing, so the file must be opened for sharing. Its length is cut
        // to whole frames of four bytes, two channels of 16 bits.
        using var stream = new FileStream(_file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] bytes = new byte[stream.Length / 4 * 4];
        stream.ReadExactly(bytes);
        return MemoryMarshal.Cast<byte, short>(bytes).TrimStart((short)0).ToArray();
    }

    void AssertHeard(IEnumerable<float> values)
    {
        // Quiet values at the start are skipped, as they are poor marks for finding the place.
        short[] heard = Heard(), expected = [.. values.Select(v => (short)(v * short.MaxValue)).SkipWhile(v => Math.Abs(v) < 500)];
        bool IsHeardAt(int start, int count) => expected.Take(count).Zip(heard.Skip(start)).All(pair => Math.Abs(pair.First - pair.Second) <= 2);
        // The first 100 values serve to find the place within the first second heard, then the
        // whole length must match there. Two steps of difference are allowed for rounding.
        Assert.True(IsHeardAt(Enumerable.Range(0, Second).First(start => IsHeardAt(start, 100)), expected.Length));
    }

    static float[] Decode(string name, int seconds)
    {
        using var reader = new VorbisReader(Open(name)!);
        float[] values = new float[seconds * reader.SampleRate * reader.Channels];
        // ReadSamples may return fewer values than asked for. A sound shorter than the wanted time
        // leaves zeros, that is silence, at the end.
        for (int read = 0; read < values.Length && !reader.IsEndOfStream;) read += reader.ReadSamples(values, read, values.Length - read);
        return values;
    }

    static void WaitFor(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromSeconds(10)));
}
