using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Games.PokerTable.Panels;

/// <summary>A row of the set-up: a whole number, chosen by slider, minus and plus.</summary>
public sealed partial class SliderRow : UserControl
{
    bool _isSetting;

    public SliderRow()
    {
        InitializeComponent();
        Slider.ValueChanged += (_, _) => OnSliderMoved();
    }

    /// <summary>The player has chosen another number.</summary>
    public event Action? Changed;

    public string? Label
    {
        get => LabelText.Text;
        set => AutomationProperties.SetName(Slider, LabelText.Text = value);
    }

    /// <summary>What stands in place of the highest number, where that means something else.</summary>
    public string? EndText { get; set; }

    public int Value { get; private set; }

    public bool IsAtEnd => Value == Slider.Maximum;

    /// <summary>A value outside the range rests at its end.</summary>
    public void Set(int least, int most, long value)
    {
        _isSetting = true;
        Value = (int)Math.Clamp(value, least, most);
        (Slider.Minimum, Slider.Maximum, Slider.Value) = (least, most, Value);
        _isSetting = false;
        ShowValue();
    }

    void OnSliderMoved()
    {
        int value = (int)Math.Round(Slider.Value);
        if (_isSetting) return;
        Slider.Value = value;
        if (value == Value) return;
        Value = value;
        SoundManager.PlayChipMove();
        ShowValue();
        Changed?.Invoke();
    }

    void ShowValue() => ValueText.Text = IsAtEnd && EndText is not null ? EndText : $"{Value}";
}
