using Avalonia.Controls;

namespace Casino.Games.HorseRace;

/// <summary>Where the bets are chosen: one stake on one horse, or a stake on each. The tab that is open counts.</summary>
public sealed partial class HorseRaceChooseHorsePanel : UserControl
{
    const int LeastForMultiBet = 12, LeastForSingleBet = 3;

    public HorseRaceChooseHorsePanel()
    {
        InitializeComponent();
        Tabs.SelectionChanged += (_, _) => OnTabChanged();
    }

    static decimal BankRoll => UserController.GetInstance().BankRoll;

    /// <summary>A new race: its odds, and the stakes as they are at first. A player with few chips is offered more.</summary>
    public void UpdatePanel(HorseRaceDeal race)
    {
        WagerSelector.CheckBankroll(LeastForMultiBet);
        WagerSelector.CheckBankroll(LeastForSingleBet);
        Tabs.SelectedIndex = 0;
        MultiBet.UpdatePanel(race);
        SingleBet.UpdatePanel(race);
        ReUpdateBetMoney();
    }

    /// <summary>The single stake stands at half of the bankroll.</summary>
    public void ReUpdateBetMoney()
    {
        FitRanges();
        SingleBet.Stake.SetAmount(BankRoll / 2);
    }

    /// <summary>The sliders reach as far as the bankroll does; their amounts stay where they fit.</summary>
    public void FitRanges()
    {
        MultiBet.ReUpdateBetMoneySlider(BankRoll);
        SingleBet.UpdateBetMoneySlider(BankRoll);
    }

    /// <summary>The horses that have a stake.</summary>
    public Dictionary<CardSuit, decimal> GetListBet() =>
        (SingleBet.IsVisible ? [SingleBet.GetBet()] : MultiBet.GetListBet()).Where(bet => bet.Stake > 0).ToDictionary();

    void OnTabChanged()
    {
        if (IsVisible) SoundManager.PlaySoundTap();
        MultiBet.IsVisible = Tabs.SelectedIndex == 1;
        SingleBet.IsVisible = !MultiBet.IsVisible;
    }
}
