/*
 * Holds one slider for each horse and keeps their ranges tied together. Any change of a stake
 * recalculates all the ranges from the last bankroll given, and a new race zeroes the stakes and
 * rewrites the odds.
 */
using Avalonia.Controls;

namespace Casino.Games.HorseRace;

/// <summary>A stake on each horse. Every slider ends where the others leave off, so together they fit the bankroll.</summary>
public sealed class HorseRaceMultiBetPanel : StackPanel
{
    static readonly CardSuit[] _orderOfBets = [CardSuit.Spades, CardSuit.Hearts, CardSuit.Clubs, CardSuit.Diamonds];

    readonly HorseRaceMultibetPanelBetSlider[] _sliders = [.. HorseRaceServer.Horses.Select(suit => new HorseRaceMultibetPanelBetSlider { Suit = suit })];
    decimal _bankRoll;

    public HorseRaceMultiBetPanel()
    {
        Children.AddRange(_sliders);
        foreach (var slider in _sliders) slider.Stake.Changed += () => ReUpdateBetMoneySlider(_bankRoll);
    }

    public void UpdatePanel(HorseRaceDeal race)
    {
        foreach (var slider in _sliders)
        {
            slider.Stake.SetAmount(0);
            slider.Payout.Text = $"{race.GetPayoutOfSuit(slider.Suit)}:1";
        }
    }

    public void ReUpdateBetMoneySlider(decimal bankRoll)
    {
        _bankRoll = bankRoll;
        // The slider's own stake is added back, as the total includes it: with 100 and stakes of
        // 30 and 20, the first may reach 80.
        foreach (var slider in _sliders) slider.UpdateBetSlider(bankRoll - GetCurrentTotalBet() + slider.GetMoneyOfSlider());
    }

    /// <summary>
    /// Indexing by suit needs Horses to follow the numeric order of CardSuit.
    /// </summary>
    public IEnumerable<(CardSuit Suit, decimal Stake)> GetListBet() => _orderOfBets.Select(suit => (suit, _sliders[(int)suit].GetMoneyOfSlider()));

    decimal GetCurrentTotalBet() => _sliders.Sum(slider => slider.GetMoneyOfSlider());
}
