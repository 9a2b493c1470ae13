using Casino.Stats.StatReporter;

namespace Casino.Games.SmallPoker.CrissCross;

/// <summary>What the statistics hear of a hand.</summary>
static class CrissCrossPokerRecord
{
    static StatReportCrissCross Record => StatController.CrissCrossPoker;

    /// <summary>Four rounds: the two antes as one, which goes by the odds of both hands together, and each street.</summary>
    public static void ReportHand(CrissCrossPokerResult result)
    {
        int across = RateOf(result.Across), down = RateOf(result.Down);
        foreach (int rate in new[] { across + down, across, down, RateOf(result.Middle) })
        {
            Record.ReportRound(1);
            if (rate > 0) Record.ReportWin(1);
            else if (rate < 0) Record.ReportLose(1);
            else Record.ReportDraw();
        }
        ReportFiveCard(result.FiveCard);

        static int RateOf(BetResult bet) => CrissCrossPokerServer.GetBasicPayRate(bet.Hand!.HandRank);
    }

    /// <summary>A folded round for the antes, and one for each street that was bet.</summary>
    public static void ReportFold(int streets, BetResult fiveCard)
    {
        for (int round = 0; round <= streets; round++) Record.ReportFoldedRound(isLoss: false);
        ReportFiveCard(fiveCard);
    }

    static void ReportFiveCard(BetResult bonus)
    {
        if (bonus.Stake == 0) return;
        Record.ReportRound5Card(1);
        if (bonus.IsLost) Record.ReportLose5Card(1);
        else
        {
            Record.ReportWin5Card(1);
            Record.ReportBiggestWin5Card(bonus.Win);
        }
    }
}
