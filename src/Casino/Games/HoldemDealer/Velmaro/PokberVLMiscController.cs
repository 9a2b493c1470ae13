/*
 * Shows two kinds of line on the band, one for money won and one for the outcome of a side bet,
 * and keeps a reference to each so it can be hidden later. Bonus and C5 share the second line
 * through ShowSideBet. Reset clears both at once, without a fade.
 */
namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>Tells on the band what the side bets came to.</summary>
public sealed class PokberVLMiscController(Band band)
{
    const double Fade = .5, Count = .7;

    BandLine? _winPanel, _sideBet;
    /// <summary>
    /// Multiplies the durations, so a larger value is slower: at 2 the fade lasts 1 and the count
    /// 1.4.
    /// </summary>
    double _speed = 1;

    public void SetSpeed(double speed) => _speed = speed;

    public void Reset()
    {
        band.Hide(_winPanel, 0);
        band.Hide(_sideBet, 0);
        _winPanel = _sideBet = null;
    }

    /// <summary>Shows what a side bet has won, counting up.</summary>
    public void ShowWinPanel(decimal money)
    {
        _winPanel = band.Show("You win", Fade * _speed, isWin: true);
        _winPanel.CountTo(money, Count * _speed);
    }

    public void HideWinPanel() => band.Hide(_winPanel, Fade * _speed);

    /// <summary>Says what the two hole cards have won with.</summary>
    public void ShowWinBonusBet(PokerLVBonusBetWinType type, IReadOnlyList<int> listCard) => ShowSideBet(NameOf(type, listCard), isWin: true);

    public void ShowWinC5Bet() => ShowSideBet("C5 Win", isWin: true);

    public void HideWinSideBet() => band.Hide(_sideBet, Fade * _speed);

    public void ShowNoWinBonusBet(bool isActive) => ShowNoWin("No Bonus Win", isActive);

    public void ShowNoWinC5Bet(bool isActive) => ShowNoWin("No C5 Win", isActive);

    public static string NameOf(PokerLVBonusBetWinType type, IReadOnlyList<int> listCard)
    {
        // Only the two AqAj arms use this; a queen among the cards tells ace-queen from ace-jack.
        // The last arm names a pair by its first card, and Loss would land there as well, so call
        // this for wins.
        string second = CardUtils.HasCardRank(CardRankNumber.Queen, listCard) ? "AQ" : "AJ";
        return type switch
        {
            PokerLVBonusBetWinType.PlayerAA_DealerAA => "Player has AA \n& Dealer has AA",
            PokerLVBonusBetWinType.AA => "Player has AA",
            PokerLVBonusBetWinType.AkSuited => "Player has A-K suited",
            PokerLVBonusBetWinType.AqAjSuited => $"{second} suited",
            PokerLVBonusBetWinType.AkUnsuited => "Player has A-K unsuited",
            PokerLVBonusBetWinType.AqAjUnsuited => $"{second} unsuited",
            _ => $"Pair of {CardUtils.GetCardRankName(listCard[0])}",
        };
    }

    void ShowNoWin(string text, bool isActive)
    {
        // An inactive bet gets no message; the side-bet line shown last is faded out instead.
        if (isActive) ShowSideBet(text, isWin: false);
        else HideWinSideBet();
    }

    void ShowSideBet(string text, bool isWin) => _sideBet = band.Show(text, Fade * _speed, isWin);
}
