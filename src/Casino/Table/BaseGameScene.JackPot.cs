using static Platform.Time.Wait;

namespace Casino.Table;

// The jackpot's bet and its prize.
public abstract partial class BaseGameScene
{
    bool _didBetJackPot;

    /// <summary>
    /// Takes the jackpot bet when the option is on and the chips are there, beside stakes that are still to be taken.
    /// </summary>
    protected void BetJackPot(decimal promised = 0)
    {
        _didBetJackPot = JackpotPanel is not null
            && BaseSettingPanel.Instance is not { EnableJackPot: false }
            && Wallet.CanStake(promised + GameSetting.JackpotBetMoney)
            && Wallet.Stake(GameSetting.JackpotBetMoney);
        if (!_didBetJackPot) return;
        ChipController.BetJackPot();
        JackpotPanel!.BetJackpot();
        Furniture.MoneyPanel.Inc(-GameSetting.JackpotBetMoney);
    }

    /// <summary>Pays the jackpot that the hand has won, when its bet was taken.</summary>
    protected IEnumerable<Wait> AnimWinJackpotPoker()
    {
        var type = Server.GetPokerJackpotType();
        if (!_didBetJackPot || JackpotPanel is null || type == PokerJackpotType.None) yield break;
        long win = JackpotPanel.GetPokerJackpotWinMoney(type);
        Wallet.BankRoll += win;
        bool isRead = false;
        JackpotPanel.ShowWin(type, win, () => isRead = true, Server.GetPokerJackpotCards());
        while (!isRead) yield return Seconds(Speed * .1);
        yield return Until(ChipController.Timeline.Play(ChipController.AddChipJackPot(type, win)));
        JackpotPanel.DoReward(win);
        AnalManager.GetInstance().LogJackPotWin(type);
        var (time, pause) = type switch
        {
            PokerJackpotType.Flush => (1, 0),
            PokerJackpotType.FullHouse => (1.1, .2),
            PokerJackpotType.FourOfKind => (1.2, .4),
            _ => (win >= 1_000_001 ? 9 : win >= 100_001 ? 5 : win / 10_000.0 + 4, 1.3),
        };
        yield return Seconds(Speed * (.5 + pause));
        ChipController.Timeline.Play(ChipController.MoveJackpotChip(time));
        yield return Seconds(Speed * (1 + time));
        Furniture.MoneyPanel.Inc(win);
    }
}
