/*
 * Plays the settlement of the Bonus and C5 bets as iterators of waits, with outcomes that are
 * already decided when they arrive. AnimBonusBet and AnimC5Bet leave early when the stake is below
 * 1; otherwise they branch on WinMoney into PaySideBet or LoseSideBet. Those two take the spot and
 * the chip movement as arguments, so both bets share one order: announce, take up the stake, move
 * the chips.
 */
using static Platform.Time.Wait;

namespace Casino.Games.HoldemDealer.Velmaro;

// How the two side bets are settled before the player's eyes.
public sealed partial class VlSceneController
{
    IEnumerable<Wait> AnimBonusBet(VelmaroBonusResult bonus)
    {
        if (Bonus.Amount < 1) yield break;
        if (bonus.WinMoney > 0)
        {
            Payouts.ShowHightLightBonusBet(bonus.WinType);
            _misc.ShowWinBonusBet(bonus.WinType, _server.GetListUserCard());
            yield return Seconds(Speed * 1.5);
            yield return Finished(Chips.AddChipWinBonus(bonus.WinMoney, bonus.Payout));
            _misc.HideWinSideBet();
            yield return Finished(PaySideBet(Bonus, bonus.WinMoney, Chips.MoveBonusChipTo));
        }
        else yield return Finished(LoseSideBet(Bonus, _misc.ShowNoWinBonusBet, Chips.MoveBonusChipTo));
        Payouts.ResetHightLight();
    }

    /// <summary>After a fold without a Bonus bet, this is what turns the board up.</summary>
    IEnumerable<Wait> AnimC5Bet(bool willShowCommunityCard)
    {
        yield return Seconds(Speed * .125);
        // The result is requested before the stake is checked, so the call is made even when no C5
        // bet lies on the table.
        var c5 = _server.RequestC5Result();
        if (C5.Amount < 1) yield break;
        _misc.Reset();
        if (willShowCommunityCard)
        {
            yield return Until(Cards.ShowCommunityCard());
            yield return Seconds(Speed * 1.5);
        }
        else
        {
            Furniture.ResultPanel.HideAll();
            yield return Seconds(Speed * .5);
        }
        Cards.ShowHighestCardPlayer(c5.Hand, c5.WinMoney > 0);
        yield return Seconds(Speed * .75);
        UserHandRank.ShowPokerHandRank(c5.Hand, GameType.VELMARO, isMyUserRank: true, isThreeCard: false);
        yield return Seconds(Speed * 1.25);
        Payouts.ShowHightLightC5Bet(c5.Hand);
        if (c5.WinMoney > 0)
        {
            _misc.ShowWinC5Bet();
            yield return Seconds(Speed * 1.5);
            _misc.HideWinSideBet();
            yield return Finished(Chips.AddChipWinC5(c5.WinMoney, c5.Payout));
            yield return Seconds(Speed * .5);
            yield return Finished(PaySideBet(C5, c5.WinMoney, Chips.MoveC5ChipTo));
        }
        else yield return Finished(LoseSideBet(C5, _misc.ShowNoWinC5Bet, Chips.MoveC5ChipTo));
        Cards.MoveAllCardToPot();
        UserHandRank.Dissmiss();
        Payouts.ResetHightLight();
    }

    IEnumerable<Wait> PaySideBet(BetSpot spot, decimal winMoney, Func<bool, IEnumerable<Wait>> moveChipTo)
    {
        _misc.ShowWinPanel(winMoney);
        yield return Seconds(Speed * 2.25);
        // The stake has to be kept here, because taking it up clears it from the spot's side of
        // the sum: a stake of 10 that won 60 raises the money panel by 70.
        decimal stake = TakeUp(spot);
        yield return Finished(moveChipTo(true));
        _misc.HideWinPanel();
        yield return Seconds(Speed * 1.5);
        Furniture.MoneyPanel.Inc(stake + winMoney);
    }

    IEnumerable<Wait> LoseSideBet(BetSpot spot, Action<bool> showNoWin, Func<bool, IEnumerable<Wait>> moveChipTo)
    {
        showNoWin(true);
        yield return Seconds(Speed * 1.5);
        TakeUp(spot);
        // The chips are started on the timeline without being waited for, so they move during the
        // next pause; PaySideBet waits for them, since the money may only rise after they arrive.
        Chips.Timeline.Play(moveChipTo(false));
        yield return Seconds(Speed);
        showNoWin(false);
        yield return Seconds(Speed);
    }
}
