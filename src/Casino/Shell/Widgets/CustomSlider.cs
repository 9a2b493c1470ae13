using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Shell.Widgets;

/// <summary>Chooses an amount of chips, whole and exact however large it is, and shows it.</summary>
public sealed class CustomSlider : UserControl
{
    const int Steps = 20;

    /// <summary>Runs from 0 to 1: a slider cannot count as far as a bankroll goes.</summary>
    readonly StepSlider _slider = new() { Maximum = 1 };
    readonly TextBlock _currentBetMoneyText = new()
    {
        Width = 170,
        FontSize = 28,
        FontWeight = FontWeight.SemiBold,
        Foreground = Palette.Get("GoldLight"),
        TextAlignment = TextAlignment.Right,
        VerticalAlignment = VerticalAlignment.Center,
    };

    decimal _least, _most, _value;

    public CustomSlider()
    {
        AutomationProperties.SetName(_slider, "chips");
        DockPanel.SetDock(_currentBetMoneyText, Dock.Right);
        Content = new DockPanel { Children = { _currentBetMoneyText, _slider } };
        _slider.ValueChanged += (_, _) => OnSliderValueChange();
    }

    /// <summary>The player has chosen another amount.</summary>
    public event Action? Changed;

    public decimal GetCurrentValue() => _value;

    /// <param name="minValue">The least amount.</param>
    /// <param name="maxValue">The greatest; a step of − and + is a twentieth of it.</param>
    /// <param name="defaultValue">Where it stands at first; 0 is half-way.</param>
    public void InitThenShow(decimal minValue, decimal maxValue, decimal defaultValue = 0)
    {
        (_least, _most) = (minValue, Math.Max(minValue, maxValue));
        decimal room = Math.Max(1, _most - _least), value = defaultValue == 0 ? (_least + _most) / 2 : Math.Clamp(defaultValue, _least, _most);
        _slider.SmallChange = (double)(Utility.GetStepValue(_most, Steps) / room);
        _slider.Value = (double)((value - _least) / room);
        Show(value);
        IsVisible = true;
    }

    void OnSliderValueChange()
    {
        Show(_least + ((_most - _least) * (decimal)_slider.Value));
        SoundManager.PlaySoundEffect(AudioName.KEYBOARD_TYPING2);
        Changed?.Invoke();
    }

    void Show(decimal value)
    {
        _value = Math.Round(value);
        _currentBetMoneyText.Text = Utility.ConvertToKM(_value, false);
    }
}
