/*
 * Keeps the commission in the saved player data and builds the row that changes it. Value reads
 * the store each time, and the slider's handler compares against it, so a movement counts only
 * when it reaches another whole percent.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.PaiGow.Options;

/// <summary>The house's share of a won ante, in whole percent.</summary>
public sealed class CommissionSlider() : Setting("Commission")
{
    const int Most = 10, AtFirst = 5;

    public int Value
    {
        // Clamped on reading, so a stored number outside 0 to 10 still fits the slider.
        get => Math.Clamp(MyPlayerDataSaver.GetInt(PlayerPrefKey.PaigowCommissionOption, AtFirst), 0, Most);
        private set => MyPlayerDataSaver.SetInt(PlayerPrefKey.PaigowCommissionOption, value);
    }

    public override Control MakeRow(Action changed)
    {
        var name = new TextBlock { Text = Caption, FontSize = 18, Foreground = Palette.Get("Ivory90"), VerticalAlignment = VerticalAlignment.Center };
        var percent = new TextBlock
        {
            Text = $"{Value}%",
            FontSize = 17,
            FontWeight = FontWeight.Medium,
            Foreground = Palette.Get("IvoryQuiet"),
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var slider = new StepSlider { Maximum = Most, SmallChange = 1, Value = Value, Margin = new Thickness(130, 0, 72, 0) };
        AutomationProperties.SetName(slider, Caption);
        slider.ValueChanged += (_, _) =>
        {
            // The slider's value is a double. Moving from 5 to 5.3 rounds to 5 again and ends
            // below without sound, saving or callback.
            int chosen = (int)Math.Round(slider.Value);
            if (chosen == Value) return;
            SoundManager.PlayButtonTapSound();
            // Stores the choice within the text, before changed runs, so that a listener reading
            // Value gets the new percent.
            percent.Text = $"{Value = chosen}%";
            changed();
        };
        return new Panel { Height = 49, Children = { name, slider, percent } };
    }
}
