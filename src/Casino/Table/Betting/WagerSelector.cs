using Avalonia;
using Avalonia.Controls;

namespace Casino.Table.Betting;

/// <summary>
/// The wager of a table without a tray: a slider on the rail, from one chip to a twelfth of the bankroll. It opens at
/// the share of that range which the player chose last, but never below the middle.
/// </summary>
public sealed class WagerSelector : Decorator
{
    const int WagersInBankroll = 12;

    decimal _lastWagerPercent;

    public WagerSelector()
    {
        Child = Slider;
        IsEnabled = false;
        FramePanel.SetCentre(this, new Point(960, 1027));
        FramePanel.SetEdge(this, FrameEdge.Foot);
        Slider.Changed += () => _lastWagerPercent = GetCurrentWagerAmount() / Slider.Maximum;
    }

    public object? Label { get => Slider.Label; set => Slider.Label = value; }

    /// <inheritdoc cref="CustomSlider.LineLeft"/>
    public double LineLeft { get => Slider.LineLeft; set => Slider.LineLeft = value; }

    /// <summary>The fewest chips with which the table can be played.</summary>
    public decimal LeastBankroll { get; set; } = WagersInBankroll;

    public bool IsOpen => IsEnabled;

    static decimal Most => Math.Max(1, Math.Floor(UserController.GetInstance().BankRoll / WagersInBankroll));

    CustomSlider Slider { get; } = new();

    decimal OpeningAmount => Math.Max((1 + Most) / 2, Math.Round(_lastWagerPercent * Most));

    /// <summary>False when the player has fewer chips than that; more are offered then, unless the table is being left.</summary>
    public static bool CheckBankroll(decimal least)
    {
        if (UserController.GetInstance().BankRoll >= least) return true;
        DialogManager.ShowNotEnoughMoney(least);
        return false;
    }

    public decimal GetCurrentWagerAmount() => Slider.GetCurrentValue();

    /// <summary>
    /// Takes its range from the bankroll; if it was open already, the amount stays. With too few chips it is closed
    /// instead, and more are offered.
    /// </summary>
    public bool Open()
    {
        decimal amount = IsOpen ? GetCurrentWagerAmount() : OpeningAmount;
        IsEnabled = CheckBankroll(LeastBankroll);
        if (IsOpen) Slider.InitThenShow(1, Most, amount);
        return IsOpen;
    }

    /// <summary>An open slider stands as if it had just been opened.</summary>
    public void Reset()
    {
        if (IsOpen) Slider.InitThenShow(1, Most, OpeningAmount);
    }

    /// <summary>The wager stays in sight, dimmed.</summary>
    public void Close() => IsEnabled = false;
}
