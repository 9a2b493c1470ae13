using Casino.Stats.StatReporter;

namespace Casino.Games.BlackjackFamily;

/// <summary>How a hand is named, and what of it is written down.</summary>
public static class BlackjackCaptions
{
    /// <summary>Null for a hand that is told by its total.</summary>
    public static string? WordFor(BlackjackHandRank rank) => rank.IsBlackjack ? "Blackjack" : rank.IsBust ? "Bust" : null;

    /// <summary>Counts the player's natural or bust: once for each hand.</summary>
    public static void Report(BlackjackHandRank rank, GameType gameType)
    {
        var record = (StatReportBlackjack)Utility.GetStatReporterFromGameType(gameType);
        if (rank.IsBlackjack) record.ReportBlackjack();
        else if (rank.IsBust) record.ReportBusted();
    }

    public static void ShowBlackjackRank(this HandRankItem caption, BlackjackHandRank rank)
    {
        if (WordFor(rank) is { } word) caption.ShowCustom(word);
        else caption.ShowTotal(rank.Point);
    }
}
