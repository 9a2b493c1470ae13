using Avalonia.Controls;

namespace Casino.Games.SlotMachine;

/// <summary>Counts down to the next daily award and gives it. It changes once a second; in between nothing is drawn.</summary>
public sealed class SlotMachineTimeCounterText : SceneControl
{
    readonly TextBlock _text = new() { Classes = { "ticking" } };

    public SlotMachineTimeCounterText() : base(TimeBase.Real) => Content = _text;

    protected override void OnStart() => Play(AnimText());

    IEnumerable<Wait> AnimText()
    {
        while (true)
        {
            double left = SlotMachineTimeCounter.GetTimeSpanLeft().TotalSeconds, shown = Math.Max(0, Math.Round(left));
            _text.Text = TextOf(TimeSpan.FromSeconds(shown));
            yield return Wait.Seconds(left > 0 ? 1 + left - shown : 1); // keeps step with the clock's seconds
            if (left <= 0) SlotMachineTimeCounter.CheckAndReward();
        }
    }

    /// <summary>Hours, however many they are, minutes and seconds.</summary>
    static string TextOf(TimeSpan left) => (left.TotalHours >= 1 ? $"{(int)left.TotalHours}:" : "") + $"{left.Minutes}:{left.Seconds}";
}
