/*
 * Pairs a stake slider with a suit's picture; the owning panel reads the amount and sets a new
 * maximum whenever the bankroll or another stake changes.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Games.HorseRace;

/// <summary>The stake on one of several horses, with its suit and odds.</summary>
public sealed partial class HorseRaceMultibetPanelBetSlider : UserControl
{
    const int Steps = 10;

    public HorseRaceMultibetPanelBetSlider()
    {
        InitializeComponent();
        Stake.Format = amount => $"{amount:0}";
    }

    public CardSuit Suit
    {
        get;
        set
        {
            field = value;
            SuitPicture.Source = Pictures.Current.Get(HorseRaceImageHolder.Icon(value));
            AutomationProperties.SetName(Stake, $"{value}");
        }
    }

    public decimal GetMoneyOfSlider() => Stake.GetCurrentValue();

    public void UpdateBetSlider(decimal maximum)
    {
        // A negative remainder becomes an empty range from 0 to 0.
        Stake.SetRange(0, Math.Max(0, maximum));
        // Taken from the new maximum, so SetRange has to come first.
        Stake.Step = Stake.Maximum / Steps;
    }
}
