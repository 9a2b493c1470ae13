using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Casino.Shell.Widgets;

/// <summary>
/// The wager slider: chooses whole chips, exact however many and never above its maximum. As it comes it fills the place
/// of the chip tray; with the class "bare" it is only a thin line, for a panel that shows the amount itself.
/// </summary>
public sealed partial class CustomSlider : UserControl
{
    const int Steps = 20;
    const double BetweenSounds = .1;

    decimal _value;
    double _lastSound = double.NegativeInfinity;
    bool _isPlacingKnob;

    public CustomSlider()
    {
        InitializeComponent();
        CallBy("chips");
        Less.Click += OnClickMinus;
        More.Click += OnClickPlus;
        Line.AddHandler(KeyDownEvent, OnKey, RoutingStrategies.Tunnel);
        Line.ValueChanged += (_, _) => OnSliderValueChange();
        SetAmount(0);
    }

    /// <summary>The player has chosen another amount.</summary>
    public event Action? Changed;

    /// <summary>A word or a control at the left end. Hand files call the slider by the word, or by its automation name.</summary>
    public object? Label
    {
        get => Caption.Content;
        set
        {
            Caption.Content = value;
            if (value is string word && AutomationProperties.GetName(this) is null) CallBy(word);
        }
    }

    /// <summary>How far the line begins from the left edge.</summary>
    public double LineLeft
    {
        get => Contents.ColumnDefinitions[0].Width.Value;
        set => Contents.ColumnDefinitions[0].Width = new GridLength(value);
    }

    /// <summary>How far the line ends from the right edge.</summary>
    public double LineRight
    {
        get => Contents.ColumnDefinitions[2].Width.Value;
        set => Contents.ColumnDefinitions[2].Width = new GridLength(value);
    }

    public bool HasMinusAndPlus
    {
        get => More.IsVisible;
        set => (Less.IsVisible, More.IsVisible, AmountRoom.Margin) = (value, value, new Thickness(value ? 84 : 32, 0, 32, 0));
    }

    /// <summary>How the amount is written.</summary>
    public Func<decimal, string> Format { get; set; } = amount => Utility.ConvertToKM(amount, false);

    /// <summary>Heard while the player moves it.</summary>
    public string Sound { get; set; } = AudioName.KEYBOARD_TYPING2;

    public decimal Minimum { get; private set; }

    public decimal Maximum { get; private set; }

    /// <summary>What minus, plus and the arrow keys move; <see cref="InitThenShow"/> makes it a twentieth of the maximum.</summary>
    public decimal Step { get; set; } = 1;

    public decimal GetCurrentValue() => _value;

    /// <param name="minValue">The least amount.</param>
    /// <param name="maxValue">The greatest.</param>
    /// <param name="defaultValue">Where it stands at first; 0 is half-way.</param>
    public void InitThenShow(decimal minValue, decimal maxValue, decimal defaultValue = 0)
    {
        SetRange(minValue, maxValue);
        Step = Utility.GetStepValue(Maximum, Steps);
        SetAmount(defaultValue == 0 ? (Minimum + Maximum) / 2 : defaultValue);
        Show();
    }

    public void Show() => IsVisible = true;

    /// <summary>The amount stays where it still fits. A maximum below the minimum is all that can be chosen.</summary>
    public void SetRange(decimal minValue, decimal maxValue)
    {
        Maximum = Math.Floor(maxValue);
        Minimum = Math.Min(Math.Ceiling(minValue), Maximum);
        SetAmount(_value);
    }

    /// <summary>Moves the knob without a sound and without <see cref="Changed"/>.</summary>
    public void SetAmount(decimal amount)
    {
        _value = Math.Clamp(Math.Floor(amount), Minimum, Maximum);
        Amount.Text = Format(_value);
        Amount.Classes.Set("nothing", _value == 0);
        // The line runs from 0 to 1: a double cannot count every chip of a large bankroll.
        _isPlacingKnob = true;
        Line.Value = (double)((_value - Minimum) / Math.Max(1, Maximum - Minimum));
        _isPlacingKnob = false;
    }

    /// <summary>Moves the knob as the player does.</summary>
    public void Choose(decimal amount)
    {
        decimal before = _value;
        SetAmount(amount);
        if (_value == before) return;
        double now = Run.Current.Clock.RealTime;
        if (now - _lastSound > BetweenSounds)
        {
            _lastSound = now;
            SoundManager.PlaySoundEffect(Sound);
        }
        Changed?.Invoke();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == AutomationProperties.NameProperty && change.NewValue is string name) CallBy(name);
    }

    decimal WholeStep => Math.Max(1, Math.Round(Step));

    void OnSliderValueChange()
    {
        if (!_isPlacingKnob) Choose(Minimum + Math.Round((Maximum - Minimum) * (decimal)Line.Value));
    }

    void OnClickMinus(object? sender, RoutedEventArgs e) => Choose(_value - WholeStep);

    void OnClickPlus(object? sender, RoutedEventArgs e) => Choose(_value + WholeStep);

    /// <summary>Left and right move by a step, up and down by one chip.</summary>
    void OnKey(object? sender, KeyEventArgs e)
    {
        decimal? amount = e.Key switch
        {
            Key.Left or Key.PageDown => _value - WholeStep,
            Key.Right or Key.PageUp => _value + WholeStep,
            Key.Down => _value - 1,
            Key.Up => _value + 1,
            Key.Home => Minimum,
            Key.End => Maximum,
            _ => null,
        };
        if (amount is null) return;
        Choose(amount.Value);
        e.Handled = true;
    }

    void CallBy(string name)
    {
        AutomationProperties.SetName(Line, name);
        AutomationProperties.SetName(Less, $"Less {name}");
        AutomationProperties.SetName(More, $"More {name}");
    }
}
