using Avalonia.Controls;

namespace Casino.Shell.Widgets;

/// <summary>An amount that counts to its new value, with or without the sound of coins: what was won, what the statistics show.</summary>
public sealed class MoneyRunAnimation : SceneControl
{
    const double Duration = .7, BetweenCoins = .05;

    readonly TextBlock _moneyText = new() { Classes = { "ticking" } };
    decimal _currentValue, _nextValue;

    public MoneyRunAnimation() : base(TimeBase.Real) => Content = _moneyText;

    /// <summary>False shows an amount below nothing as 0.</summary>
    public bool AllowNegative { get; set; } = true;

    public decimal GetCurrentMoneyValue() => _currentValue;

    /// <summary>A count under way goes on from where it was heading, not from the figure on the screen.</summary>
    public void UpdateMoneyValue(decimal nextValue, bool playSound = false)
    {
        Timeline.Stop();
        if (!AllowNegative) nextValue = Math.Max(0, nextValue);
        (_currentValue, _nextValue) = (_nextValue, nextValue);
        if (_currentValue == _nextValue || !IsEffectivelyVisible) ShowFinal(nextValue);
        else Play(Utility.RunAnimMoney(_currentValue, _nextValue, Duration * Utility.GetGameSpeed(), playSound ? WithCoins(ShowStep) : ShowStep, () => ShowFinal(_nextValue)));
    }

    /// <summary>Shows an amount at once.</summary>
    public void UpdateMoneyNoAnim(decimal nextValue)
    {
        Timeline.Stop();
        ShowFinal(nextValue);
    }

    public void Inc(decimal increasedValue) => UpdateMoneyValue(_nextValue + increasedValue);

    public void IncNoAnim(decimal increasedValue) => UpdateMoneyNoAnim(_nextValue + increasedValue);

    /// <summary>Where the next count starts.</summary>
    public void SetCurrent(decimal current) => _currentValue = _nextValue = current;

    /// <summary>Writes a text in place of the amount; the next count starts where it would have.</summary>
    public void SetText(string text) => _moneyText.Text = text;

    void ShowStep(decimal value)
    {
        _currentValue = value;
        _moneyText.Text = $"{Math.Round(value):0}";
    }

    void ShowFinal(decimal value)
    {
        _currentValue = _nextValue = Math.Round(value);
        _moneyText.Text = Utility.ConvertMoneyNormal(_currentValue);
    }

    Action<decimal> WithCoins(Action<decimal> show)
    {
        double last = Timeline.Now;
        return value =>
        {
            show(value);
            if (Timeline.Now - last <= BetweenCoins) return;
            last = Timeline.Now;
            SoundManager.PlaySoundEffect(AudioName.COIN);
        };
    }
}
