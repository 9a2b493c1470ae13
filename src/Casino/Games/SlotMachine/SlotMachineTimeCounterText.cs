using Avalonia.Controls;

namespace Casino.Games.SlotMachine;

/// <summary>Counts down to the next daily award and gives it. It changes once a second; in between nothing is drawn.</summary>
public sealed class SlotMachineTimeCounterText : SceneControl
{
    readonly TextBlock _text = new() { Classes = { "ticking" } };

    public SlotMachineTimeCounterText() : base(TimeBase.Real) => Content = _text;

    /// <summary>An award that is due comes at once: a table may offer a poor player a refill as it opens.</summary>
    protected override void OnStart()
    {
        if (SlotMachineTimeCounter.GetTimeSpanLeft() <= TimeSpan.Zero) SlotMachineTimeCounter.CheckAndReward();
        Play(AnimText());
    }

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
