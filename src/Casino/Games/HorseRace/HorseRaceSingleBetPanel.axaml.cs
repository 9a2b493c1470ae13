/*
 * Lets the player pick one horse by its button and set one stake. A click stores the suit and
 * moves the highlight, and GetBet joins that suit with the slider's current value.
 */
using Avalonia.Controls;

namespace Casino.Games.HorseRace;

/// <summary>One stake on one horse.</summary>
public sealed partial class HorseRaceSingleBetPanel : UserControl
{
    const int Steps = 39;

    CardSuit _chosen;

    public HorseRaceSingleBetPanel()
    {
        InitializeComponent();
        foreach (var horse in Horses) horse.Button.Click += (_, _) => OnClickChooseCardButton(horse.Suit);
    }

    IEnumerable<HorseRaceHorseButton> Horses => Choices.Children.Cast<HorseRaceHorseButton>();

    public void UpdatePanel(HorseRaceDeal race)
    {
        foreach (var horse in Horses) horse.Payout.Text = $"{race.GetPayoutOfSuit(horse.Suit)}:1";
        // Each race starts with Spades chosen, so GetBet has a horse even if no button is clicked,
        // and an earlier choice does not carry over.
        OnClickChooseCardButton(CardSuit.Spades);
    }

    /// <summary>The slider reaches to the whole bankroll.</summary>
    public void UpdateBetMoneySlider(decimal bankRoll)
    {
        Stake.SetRange(1, bankRoll);
        Stake.Step = Stake.Maximum / Steps;
    }

    public (CardSuit Suit, decimal Stake) GetBet() => (_chosen, Stake.GetCurrentValue());

    void OnClickChooseCardButton(CardSuit suit)
    {
        _chosen = suit;
        foreach (var horse in Horses) horse.Button.ToggleHiglLight(horse.Suit == suit);
    }
}
