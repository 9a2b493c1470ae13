namespace Casino.Games.Carnival.MisStud;

// The end of a hand, as far as it is the same in both variants.
public sealed partial class MisStudGameController
{
    IEnumerable<Wait> AnimBeforeResult(decimal mainWin, MisStudBonuses bonuses)
    {
        Trail.Dissmiss();
        StatController.MisStud.ReportBiggestWin(Math.Max(0, mainWin) + bonuses.Winnings);
        yield return Pause(2);
        yield return AnimWinJackpotPoker();
    }

    /// <summary>The lit row and the banner. The higher a win, the longer it stays in sight.</summary>
    /// <param name="bet">The bet that was settled by the pay table.</param>
    /// <param name="back">All that comes back for the ante and the raises.</param>
    IEnumerable<Wait> AnimMainResult(BetResult bet, decimal back, IEnumerable<Wait> layWins)
    {
        Payouts.HightLight(bet);
        yield return Pause(1.05);
        if (!bet.IsWin)
        {
            ResultPanel.Show(Game, bet.IsPush ? CardHandCompareResult.Draw : CardHandCompareResult.Lose);
            yield return Pause(bet.IsPush ? .95 : .5);
            yield break;
        }
        double longer = Math.Min((double)(back / Server.Ante) * .15, 4);
        UserHandRank.Dissmiss();
        yield return Play(layWins);
        ResultPanel.Show(Game, CardHandCompareResult.Win, back, longer / 2);
        yield return Pause(longer);
    }

    IEnumerable<Wait> AnimAfterResult(MisStudBonuses bonuses)
    {
        yield return Pause(bonuses.IsAnyMade ? 2 : .5);
        yield return Play(AnimBonusesAndReset(bonuses));
    }

    /// <param name="showHand">Lights and names the cards, once they all lie face up.</param>
    IEnumerable<Wait> AnimEndGameFold(MisStudBonuses bonuses, IEnumerable<Wait> showHand)
    {
        StatController.MisStud.ReportFoldedRound(isLoss: true);
        Trail.Dissmiss();
        UserHandRank.Dissmiss();
        yield return Pause(.2);
        Croupier.Forfeit([.. Furniture.Spots.Where(spot => !spot.IsSideBet)]);
        if (bonuses.IsAnyMade || Settings.EnableShowCardAfterFold)
        {
            yield return Pause(bonuses.IsAnyMade ? 1.25 : .25);
            yield return Board.TurnUp(.5);
            yield return Pause(.5);
            yield return Play(showHand);
            yield return Pause(.75);
        }
        yield return AnimWinJackpotPoker();
        yield return Play(AnimBonusesAndReset(bonuses));
    }

    IEnumerable<Wait> AnimBonusesAndReset(MisStudBonuses bonuses)
    {
        if (bonuses.IsAnyMade) Furniture.HideResult();
        if (bonuses.ThreeCard.Stake > 0) Trail.MoveToPos(ThreeCard);
        if (bonuses.ThreeCard.IsWin) StatController.MisStud.ReportBiggestWin(bonuses.ThreeCard.Win);
        yield return ShowThreeCardBonus(ThreeCard, bonuses.ThreeCard, _threeCardShow);
        yield return ShowSixCardBonus(SixCard, bonuses.SixCard, Hand, IsFlushRush ? _sixCardShow with { BeforeLight = 0 } : _sixCardShow);
        yield return Pause(.55);
        yield return SweepTable();
        FinishHand(beforeRebet: .05);
    }
}
