using System.Diagnostics;

namespace Casino.Shell.Scenes;

/// <summary>
/// Finds how often decorations may be drawn while nothing else moves. With a graphics card that is every frame; without
/// one each frame costs as much as the whole window, and a waiting table would take most of a core.
/// </summary>
sealed class DecorationPace
{
    public const double EveryFrame = 1.0 / 60;

    const double ShareOfCore = .15, LongestPause = .125, SampleSeconds = .5;

    long _sampleStart;
    TimeSpan _usedBefore;

    /// <summary>Seconds from one drawing to the next.</summary>
    public double Pause { get; private set; } = EveryFrame;

    /// <summary>What was spent until now was not spent on decorations.</summary>
    public void Restart() => (_sampleStart, _usedBefore) = (Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime);

    /// <summary>Only decorations have moved since the last call.</summary>
    public void Adjust()
    {
        var sample = Stopwatch.GetElapsedTime(_sampleStart);
        if (sample.TotalSeconds < SampleSeconds) return;
        double share = (Environment.CpuUsage.TotalTime - _usedBefore) / sample;
        Pause = Math.Clamp(Pause * share / ShareOfCore, EveryFrame, LongestPause);
        Restart();
    }
}
