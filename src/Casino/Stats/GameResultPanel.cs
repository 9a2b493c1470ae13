namespace Casino.Stats;

/// <summary>The result banner: tells on the band how a hand ended, and writes it down in the game's record.</summary>
public sealed partial class GameResultPanel(Band band)
{
    string _loseCaption = "You lose";
    double _speed = 1;
    BandLine? _line;

    /// <summary>The banner of a win, a loss or a push, with its sound.</summary>
    /// <inheritdoc cref="ShowWin"/>
    public void Show(GameType gameType, CardHandCompareResult result, decimal winMoney = 0, double timeDelayFade = 0)
    {
        switch (result)
        {
            case CardHandCompareResult.Win:
                SoundManager.PlayWinSoundEffect();
                ShowWin(gameType, winMoney, timeDelayFade);
                break;
            case CardHandCompareResult.Lose:
                SoundManager.PlayLostSound();
                ShowLose(gameType);
                break;
            default:
                SoundManager.PlayDrawSound();
                ShowDraw(gameType);
                break;
        }
    }

    /// <param name="winMoney">The whole amount that comes back; it appears once the banner stands.</param>
    /// <param name="timeDelayFade">How much longer than usual the amount stays.</param>
    public void ShowWin(GameType gameType, decimal winMoney, double timeDelayFade)
    {
        ShowWinLine(winMoney, timeDelayFade);
        Record(gameType, Ending.Win, winMoney);
    }

    /// <param name="text">Replaces the banner's words, also for later hands; empty leaves them.</param>
    public void ShowLose(GameType gameType, string text = "")
    {
        if (text.Length > 0) _loseCaption = text;
        Show(_loseCaption, isWin: false);
        Record(gameType, Ending.Lose);
    }

    public void ShowDraw(GameType gameType)
    {
        Show("Push", isWin: false);
        Record(gameType, Ending.Draw);
    }

    /// <summary>At Baccarat a tie is a draw in the record, whether or not it was bet on.</summary>
    public void ShowBaccaratTie(GameType gameType, decimal winMoney, bool isTieWin)
    {
        if (isTieWin) ShowWinLine(winMoney, 2);
        else Show("Push", isWin: false);
        if (gameType != GameType.BACCARAT) return;
        StatController.Baccarat.ReportDraw();
        StatController.Baccarat.ReportRound(1);
    }

    public void HideAll() => band.Hide(_line, .5 * _speed);

    public void HideAllImmediately() => band.Hide(_line, 0);

    public void SetSpeed(double speed) => _speed = speed;

    void ShowWinLine(decimal winMoney, double timeDelayFade)
    {
        var line = Show("You win", isWin: true);
        line.ShowAmount("+" + Utility.ConvertMoneyNormal(winMoney), .5 * _speed, delay: _speed);
        line.FadeAmount(.85 * _speed, delay: (1.75 + timeDelayFade) * _speed);
    }

    BandLine Show(string text, bool isWin) => _line = band.Show(text, _speed, isWin);
}
