namespace Casino.Games.FourCard;

/// <summary>What the four-card tables show alike: the deal, the decision, the dealer's hand, a fold and the end of a hand.</summary>
public abstract class BaseFourCardScene : BaseDealerScene
{
    protected abstract override BaseFourCardServer Server { get; }

    protected abstract FourCardLayout Layout { get; }

    /// <summary>The table's pauses and amounts for the Six Card Bonus.</summary>
    protected abstract SixCardShow SixCardShow { get; }

    /// <summary>How these tables pay a side bet: the amount with its stake first, then the chips.</summary>
    protected static BetShow SideBet { get; } =
        new() { CountsStake = true, IsAmountFirst = true, BeforeWin = 0, Between = 2, BeforeCollect = 1.55, AfterLoss = .85 };

    protected static BetShow SixCardBet { get; } =
        SideBet with { AmountText = "Six Card Bonus Win", LostText = "No Six Card Bonus Win", BeforeCollect = 2.95 };

    /// <summary>A played hand, from the dealer's named hand until Ante, Play and bonus have left the table.</summary>
    protected abstract IEnumerable<Wait> AnimResult(FourCardResult result);

    /// <summary>Records a fold. Other results are recorded by their banner, which a fold does not show.</summary>
    protected abstract void ReportFold(FourCardResult result);

    protected override bool LogsStart(bool isAutomatic) => false;

    /// <summary>Ends as the last of the player's cards lies face up.</summary>
    protected IEnumerable<Wait> AnimStartGame(FourCardDeal deal)
    {
        Trail.Dissmiss();
        yield return Layout.Hand.Deal(deal.UserCards, Cards.TimeCardMove / 2);
        yield return Layout.Dealer.Deal(deal.DealerCards, Cards.TimeCardMove / 2);
        yield return Pause(.5);
        yield return Layout.Hand.TurnUp(.3);
        yield return Pause(.3);
    }

    /// <summary>The jackpot, then the player's best four cards and their name.</summary>
    protected IEnumerable<Wait> AnimUserHand(CardHand hand, bool isWin = true)
    {
        yield return AnimWinJackpotPoker();
        Layout.Hand.Light(hand.GetListCardID(), isWin);
        yield return Pause(1);
        Layout.UserHandRank.ShowCrazyFourPokerRank(hand);
        yield return Pause(1.25);
    }

    protected void AskForPlay()
    {
        Trail.MoveToPos(Layout.Play);
        Buttons.ShowMultiples([new("Fold", OnClickFold), .. Multiples("Play", Layout.Ante.Amount, OnClickBetFlop, Server.MostAntes)], isBlock: true);
    }

    /// <summary>Hands of one value are decided by their other cards, which takes the player a moment to see.</summary>
    protected Wait PauseToCompare(FourCardResult result) => Pause(result.UserHand.HandRank == result.DealerHand.HandRank ? 2.35 : 0);

    protected IEnumerable<Wait> AnimCollect(FourCardResult result)
    {
        yield return Croupier.Collect((Layout.Ante, result.Ante), (Layout.Play, result.Play));
        yield return Pause(1);
    }

    void OnClickBetFlop(int betCount) =>
        AnswerRaise(Server.RequestRaise(betCount), Layout.Play, betCount * Layout.Ante.Amount, result => HandleEndGame(result, AnimPlay(result)), betCount, between: .2);

    void OnClickFold()
    {
        if (Server.RequestFold() is { } result) Answer(HandleEndGame(result, AnimFold(result)));
    }

    IEnumerable<Wait> HandleEndGame(FourCardResult result, IEnumerable<Wait> mainBets)
    {
        Trail.Dissmiss();
        yield return Play(mainBets);
        var sixCardShow = SixCardShow with { BeforeLight = .85, BeforeName = .5, Swept = [.. Layout.Dealer.Cards], Caption = Layout.UserHandRank };
        yield return ShowSixCardBonus(Layout.SixCard, result.SixCard, Layout.Hand, sixCardShow);
        yield return SweepTable();
        FinishHand(beforeRebet: .75);
    }

    IEnumerable<Wait> AnimPlay(FourCardResult result)
    {
        yield return Pause(1.55);
        yield return Play(AnimDealerHand(result.DealerHand));
        yield return Play(AnimResult(result));
    }

    IEnumerable<Wait> AnimFold(FourCardResult result)
    {
        Croupier.Forfeit([.. Furniture.Spots.Where(spot => spot != Layout.SixCard)]);
        yield return Pause(1);
        ReportFold(result);
        if (!Settings.EnableShowCardAfterFold) yield break;
        yield return Play(AnimDealerHand(result.DealerHand));
        yield return Pause(1.5);
    }

    IEnumerable<Wait> AnimDealerHand(CardHand hand)
    {
        yield return Layout.Dealer.TurnUp();
        yield return Pause(1.2);
        Layout.Dealer.Light(hand.GetListCardID(), isWin: false);
        yield return Pause(1);
        Layout.DealerHandRank.ShowCrazyFourPokerRank(hand);
    }
}
