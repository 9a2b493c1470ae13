using System.Buffers.Binary;

namespace Platform.Sound;

/// <summary>Reads how long an Ogg Vorbis file plays from its first and last page, without decoding it.</summary>
static class OggFile
{
    const int RateOffset = 40;
    const int SamplesOffset = 6;
    const int LongestPage = 65_307;

    /// <summary>Seconds; 0 when this is no such file.</summary>
    public static double Length(Stream file)
    {
        var start = Read(file, RateOffset + sizeof(uint));
        file.Position = Math.Max(0, file.Length - LongestPage);
        var end = Read(file, LongestPage);
        int lastPage = end.LastIndexOf("OggS"u8);
        if (!start.StartsWith("OggS"u8) || start.Length < RateOffset + sizeof(uint) || lastPage < 0) return 0;
        long samples = BinaryPrimitives.ReadInt64LittleEndian(end[(lastPage + SamplesOffset)..]);
        return samples / (double)BinaryPrimitives.ReadUInt32LittleEndian(start[RateOffset..]);
    }

    static ReadOnlySpan<byte> Read(Stream file, int count)
    {
        byte[] bytes = new byte[count];
        return bytes.AsSpan(0, file.ReadAtLeast(bytes, count, throwOnEndOfStream: false));
    }
}
