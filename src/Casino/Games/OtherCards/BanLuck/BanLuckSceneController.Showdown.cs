/*
 * Plays out the settlements that the server has already reckoned, one seat after another.
 * AnimCheckResponse handles a seat revealed alone, while AnimCheckAllResponse and
 * AnimShowResultOfAllCom run through a whole list; they all end up in AnimSettle, the one place
 * here that calls Server.Pay. A result has to pass through it, because the server refuses to start
 * a new hand while a settlement is unpaid. Wins gather in _currentWinMoney until
 * CleanUpAndShowUIAfterGame reports and clears them.
 */
namespace Casino.Games.OtherCards.BanLuck;

// How seats are settled. The money of each moves as its result is shown.
public sealed partial class BanLuckSceneController
{
    /// <summary>Seconds for a seat's winnings to land before it takes them.</summary>
    const double TimeChipMove = .3;

    /// <summary>What the banker has won from seats in this hand; losses to others are not taken off.</summary>
    decimal _currentWinMoney;

    IEnumerable<Wait> AnimCheckResponse(BanLuckAnswer reveal)
    {
        BlackoutAllSeat();
        yield return Play(AnimResultOfSeat(reveal.ListComResult[0]));
        yield return Pause(.5);
        // IsFinish is true once the revealed seat was the last open one, since the server then
        // closes the hand by itself.
        if (reveal.IsFinish) Play(CleanUpAndShowUIAfterGame());
        else ShowFlopButton();
    }

    IEnumerable<Wait> AnimCheckAllResponse(BanLuckAnswer reveal)
    {
        HideRevealButtons();
        // The order matters for money: Pay limits a seat to what the bankroll holds at that
        // moment. From an empty bankroll, a first seat that loses 100 lets a second one that is
        // owed 150 receive 100.
        foreach (var result in reveal.ListComResult) yield return Play(AnimResultOfSeat(result));
        yield return Pause(.5);
        Play(CleanUpAndShowUIAfterGame());
    }

    /// <summary>Against a special hand of the banker every open seat puts its stake up two or three times.</summary>
    IEnumerable<Wait> AnimPlayerSpecialHand(BanLuckAnswer answer)
    {
        int factor = answer.UserHandInfo.Factor;
        if (factor == 1) yield break;
        string name = answer.UserHandInfo.HandRank switch
        {
            BLHandRank.BanBan => "Ban-Ban",
            BLHandRank.BanLuck => "Ban-Luck",
            _ => answer.UserHandInfo.Point == 21 ? "Five Dragons with 21 points" : "Five Dragons",
        };
        Misc.ShowTyped($"Dealer have {name}.\nAll player x{factor} their bet", 3 / Speed, isWin: true);
        yield return Pause(1);
        UserHandRank.Dissmiss();
        yield return Pause(2.72);
        foreach (var seat in answer.ListComResult.Select(result => _listSeat[result.ComID]))
        {
            // Server stakes stay as they were, so the raise is only shown here; EndGame has
            // already put the factor into MoneyChanged. A stake of 150 at factor 3 is shown as
            // 450, and the seat then wins or loses 450, or 0 on a draw.
            decimal stake = Server.GetBetMoneyOfCom(seat.ComID);
            seat.ShowBet(stake * factor);
            seat.DoNormalEffect();
            _chipController.AddChipBetAdditionalComputer(seat, stake, factor);
        }
        yield return Pause(1);
        Misc.Hide();
    }

    IEnumerable<Wait> AnimResultOfSeat(BanLuckComResult comResult)
    {
        yield return Play(AnimSettle(comResult, beforeResult: 1, beforeChips: .5));
        yield return Pause(.2);
        _listSeat[comResult.ComID].DoBlackout();
        yield return Pause(.3);
    }

    IEnumerable<Wait> AnimShowResultOfAllCom(IReadOnlyList<BanLuckComResult> listComResult)
    {
        foreach (var result in listComResult)
        {
            yield return Play(AnimSettle(result, beforeResult: 1.5, beforeChips: .45));
            yield return Pause(1.75);
        }
        yield return Pause(1);
    }

    IEnumerable<Wait> AnimSettle(BanLuckComResult result, double beforeResult, double beforeChips)
    {
        var seat = _listSeat[result.ComID];
        seat.DoNormalEffect();
        seat.Hand.TurnUp();
        yield return Pause(.5);
        seat.ShowHandRank(result.HandInfo);
        yield return Play(seat.ShowSpecialHandItem(result.HandInfo));
        yield return Pause(beforeResult);
        ShowGameResultOfSeat(seat, result.MoneyChanged);
        if (result.MoneyChanged < 0)
        {
            // MoneyChanged is the seat's side, so a loss of 50 is -50 and adds 50 here.
            _currentWinMoney -= result.MoneyChanged;
            yield return Pause(beforeChips);
            Money.ShowReturn(Server.Pay(result));
            _chipController.MoveChipOfSeatToUser(seat);
            yield break;
        }
        // Pay returns the banker's change, zero or below on this path. If a seat is owed 300 and
        // 120 is left, loss is 120, though the result shown above went by the full 300. A draw
        // gives 0 but still has to be paid to clear it from the unpaid list.
        decimal loss = -Server.Pay(result);
        _chipController.AddChipWinComputer(seat, loss);
        yield return Pause(beforeChips + (loss > 0 ? TimeChipMove : 0));
        _chipController.MoveChipOfSeatToOwner(seat);
        Money.ShowStake(loss);
    }

    /// <summary>In the banker's record every seat is a hand of its own.</summary>
    static void ShowGameResultOfSeat(BanLuckComputerSeat seat, decimal seatsGain)
    {
        var record = StatController.BanLuck;
        record.ReportRound(1);
        switch (seatsGain)
        {
            case < 0:
                record.ReportWin(1);
                seat.ShowResult(CardHandCompareResult.Win);
                SoundManager.PlayWinSoundEffect();
                break;
            case > 0:
                record.ReportLose(1);
                seat.ShowResult(CardHandCompareResult.Lose);
                SoundManager.PlayLostSound();
                break;
            default:
                record.ReportDraw();
                seat.ShowResult(CardHandCompareResult.Draw);
                SoundManager.PlayDrawSound();
                break;
        }
    }
}
