using Avalonia;

namespace Casino.Games.Flush.Rush;

/// <summary>Shows a hand of Flush Rush from its deal to its last card. How it ends, with its own side bets, each table tells.</summary>
public abstract class BaseFlushRushScene : BaseDealerScene
{
    /// <summary>How All or Nothing is settled at both tables; each adds its own pauses.</summary>
    protected static readonly BetShow AllOrNothingShow = new()
    {
        LostText = "Lose All or Nothing bet",
        Between = .7,
        BeforeCollect = 1.15,
        AfterCollect = .75,
    };

    protected abstract override BaseFlushRushServer Server { get; }

    protected abstract FlushRushPlaces Rush { get; }

    /// <summary>True when a side bet is settled first: the finished hand is then not named as the seventh card is turned.</summary>
    protected virtual bool NamesFinishedHandLater => false;

    /// <summary>Has the server settle the hand at once, and tells how that is shown.</summary>
    protected abstract IEnumerable<Wait> EndFlushRush(bool isFold);

    /// <summary>The rule line, and the places beside a hand of four cards.</summary>
    protected void LayFlushRush()
    {
        Furniture.RuleLine = "Four or more cards of one suit win";
        Furniture.ButtonsAt = new Point(1328, 802);
        Rush.Caption.EndsAt = new Point(585, 802);
    }

    protected IEnumerable<Wait> AnimDealFlushRush(FlushRushDeal deal, double interval, double pause)
    {
        Trail.MoveToPos(Rush.Raise1);
        yield return Rush.Hand.Deal(deal.Cards.Take(Rush.Hand.Count), interval);
        yield return Rush.Board.Deal(deal.Cards.Skip(Rush.Hand.Count), interval);
        yield return Pause(.2);
        yield return Rush.Hand.TurnUp();
        yield return Pause(pause);
    }

    protected IEnumerable<Wait> AnimAllOrNothingResult(MisStudFlushRushAllOrNothingResult result, double beforeLight, BetShow show)
    {
        if (result.Stake == 0) yield break;
        Trail.MoveToPos(Rush.AllOrNothing);
        yield return Pause(beforeLight);
        yield return Cards.AnimShowFlush(result.IsWin ? Rush.Hand.Ids : [], isWin: true, Rush.Hand);
        string text = result.WinType == MisStudAllOrNothingWinType.All ? "All same suit" : "Nothing same suit";
        yield return Croupier.ShowBet(Rush.AllOrNothing, result, show with { WinText = text });
        Payouts.ResetHightLight();
        Trail.MoveToPos(Rush.Raise1);
    }

    /// <summary>Lights the cards that count, then names them.</summary>
    protected IEnumerable<Wait> AnimShowFlushRushHand(MisStudFlushRushResult hand, bool isWin, double beforeName = 0)
    {
        yield return Cards.AnimShowFlush(hand.ListHighestCardId, isWin, Rush.Hand, Rush.Board);
        yield return Pause(beforeName);
        Rush.Caption.ShowFlushRushRank(hand.WinType, hand.ListHighestCardId.Count);
    }

    protected virtual void AskForFlushRush()
    {
        var spot = Server.FlushRushRaises == 0 ? Rush.Raise1 : Rush.Raise2;
        Trail.MoveToPos(spot);
        Ask(new("Fold", () => Answer(EndFlushRush(isFold: true))), new("Raise", () => OnClickRaiseFlushRush(spot), Server.Ante, IsGold: true));
    }

    /// <summary>An ante beside each of the three bets; the rest of the ante's win goes to the win places.</summary>
    protected IEnumerable<Wait> AnimAddChipWinFlushRush(FlushRushBets bets)
    {
        foreach (var spot in new[] { Rush.Ante, Rush.Raise1, Rush.Raise2 }) yield return Croupier.LayBeside(spot, spot.Amount);
        yield return Croupier.LayOutStacks(Rush.Ante, bets.Ante.Stake, (int)bets.Ante.Row.Payout - 1);
    }

    protected void CollectFlushRush(FlushRushBets bets)
    {
        Croupier.Collect(bets.Ante, Rush.Ante);
        Croupier.Collect(bets.Raises, Rush.Raise1, Rush.Raise2);
    }

    void OnClickRaiseFlushRush(BetSpot spot) => AnswerRaise(Server.RequestRaiseFlushRush(), spot, Server.Ante, () =>
        Server.CanRaiseFlushRush ? AnimBetStreetFlushRush(isLast: false) : AnimBetStreetFlushRush(isLast: true).Concat(EndFlushRush(isFold: false)));

    IEnumerable<Wait> AnimBetStreetFlushRush(bool isLast)
    {
        var hand = Server.SeenFlushRushHand;
        yield return Pause(.73);
        yield return Rush.Board.TurnUp(isLast ? .. : ..2, .3);
        yield return Pause(.23);
        if (isLast && NamesFinishedHandLater) Rush.Caption.Dissmiss();
        else
        {
            yield return Play(AnimShowFlushRushHand(hand, hand.IsWin));
            yield return Pause(.3);
        }
        if (isLast) Trail.Dissmiss();
        else AskForFlushRush();
    }
}
