using System.Diagnostics;
using Avalonia.Automation;
using static HandPlayer.Measure.Visitor;

namespace HandPlayer.Measure;

/// <summary>Plays a hand at each of the three busiest tables, and times the frames in which something moves.</summary>
sealed class FrameMeasure(Visitor visitor)
{
    public void Run()
    {
        visitor.Open(SceneName.Sicbo);
        visitor.Tap("chip-1");
        visitor.Tap(Do(SlotsOfSicBo));
        Count("Sic Bo, chips on all slots", "Start");

        Do(() => MyPlayerDataSaver.SetInt(PlayerPrefKey.VideoPokerHandIndex, 3));
        visitor.Open(SceneName.VideoPoker);
        visitor.Tap("OK");
        Count("Video Poker, ten hands", "Deal", "Draw");

        visitor.Open(SceneName.OmahaPoker);
        Count("Omaha, seven seats", "Start", "Check", "Call");
    }

    string[] SlotsOfSicBo() =>
        [.. new Screen(visitor.Window).Pressables.Select(AutomationProperties.GetAutomationId).OfType<string>().Where(name => name.Length > 2 && !name.Any(char.IsLower))];

    /// <param name="what">Heads the line.</param>
    /// <param name="opening">Begins the hand.</param>
    /// <param name="answers">Are pressed for as long as it lasts.</param>
    void Count(string what, string opening, params string[] answers)
    {
        List<double> frames = [];
        TimeSpan used = default;
        (long Time, TimeSpan Used)? last = null;
        bool isCounting = true;
        void OnFrame(TimeSpan _)
        {
            var now = (Time: Stopwatch.GetTimestamp(), Used: Environment.CpuUsage.TotalTime);
            if (!isCounting) return;
            if (last is { } before)
            {
                frames.Add(Stopwatch.GetElapsedTime(before.Time, now.Time).TotalMilliseconds);
                used += now.Used - before.Used;
            }
            last = Casino.Run.Current.Clock.IsMoving ? now : null;
            visitor.Window.RequestAnimationFrame(OnFrame);
        }

        visitor.Tap(opening);
        Do(() => visitor.Window.RequestAnimationFrame(OnFrame));
        do
        {
            Wait(1);
            // Looking for a button takes a frame's time: only while nothing moves.
            Do(() => Casino.Run.Current.Clock.IsMoving || visitor.TryTap(answers));
        }
        while (Do(() => isCounting = BaseGameScene.Instance!.IsGamePlaying));
        frames.Sort();
        Console.WriteLine($"{what}: {1000 / frames.Average():0} frames a second; 95 % of {frames.Count} within {frames[frames.Count * 95 / 100]:0} ms; {used.TotalMilliseconds / frames.Count:0} ms of processor time each");
    }
}
