namespace Casino.Table.Captions;

/// <summary>What a table says on the band beside the result of a hand: how side bets have fared, and what they have won.</summary>
public sealed class BaseMiscController(Band band) : BaseUiController
{
    const double Fade = .5, QuickFade = .15, Count = .7, TempWinStays = 2.25;

    BandLine? _line, _winPanel;

    /// <summary>Says that something has won.</summary>
    public void ShowTextWin(string text) => Say(text, isWin: true);

    /// <summary>Says that something has lost or pushed, or anything else that is no win.</summary>
    public void ShowNoWinObject(string text) => Say(text, isWin: false);

    /// <summary>Types a text, faster with a larger <paramref name="speedFactor"/>.</summary>
    public void ShowTyped(string text, double speedFactor, bool isWin = false) => (_line = band.Show(text, QuickFade * Speed, isWin)).Type(speedFactor / Speed);

    /// <summary>What was said last shrinks away from both ends.</summary>
    public void HideTyped(double speedFactor)
    {
        if (_line is { } line) line.Shrink(speedFactor / Speed, then: () => band.Hide(line, QuickFade * Speed));
    }

    public void ShowPokerHand(CardHand hand, bool isWin, bool isFiveCard) => Say(Utility.GetRankStringFromInt(hand.HandRank, isFiveCard), isWin);

    /// <summary>Counts up to a won amount; while it is in sight, on from the amount that it shows.</summary>
    public void ShowWinPanel(decimal money)
    {
        if (_winPanel is null || !band.Carries(_winPanel)) _winPanel = Say("You win", isWin: true);
        _winPanel.CountTo(money, Count * Speed);
    }

    /// <summary>A won amount behind some words; it stays until it is hidden.</summary>
    public void ShowWinObject(decimal money, string text) => Say(text, isWin: true).ShowAmount("+" + Utility.ConvertMoneyNormal(money), 0);

    /// <summary>A won amount that goes again by itself.</summary>
    public void ShowTempWinObject(decimal money, string text = "You win")
    {
        ShowWinObject(money, text);
        var line = _line;
        Timeline.After(TempWinStays * Speed, () => band.Hide(line, Fade * Speed));
    }

    /// <summary>Lets what was said last fade.</summary>
    public void Hide() => band.Hide(_line, Fade * Speed);

    /// <summary>Takes it away at once.</summary>
    public void Reset() => band.Hide(_line, 0);

    BandLine Say(string text, bool isWin) => _line = band.Show(text, Fade * Speed, isWin);
}
