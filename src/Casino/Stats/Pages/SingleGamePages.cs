/*
 * Builds the same kind of page as CollectionPages, with the wording and choice of rows of the
 * single-game editions. Of keeps the best-hand and low-hand flags from the collection's page and
 * replaces its rows with BasicRows and OwnRows from here. OwnRows lists only the games that differ
 * and passes the others to CollectionPages.OwnRows.
 */
using Casino.Stats.StatReporter;
using static Casino.Shell.GameType;
using static Casino.Stats.Pages.SharedRows;
using static Casino.Stats.Pages.StatRow;

namespace Casino.Stats.Pages;

/// <summary>The statistics pages of the single-game editions.</summary>
public static class SingleGamePages
{
    const string BiggestWinCaption = "Biggest win: ", Fold = "Fold: ", RoyalFlushes = "Royal Flush: ";

    public static StatPage Of(GameType game)
    {
        var inCollection = CollectionPages.Of(game);
        var record = Utility.GetStatReporterFromGameType(game);
        // Sicbo keeps the collection's page unchanged, including its caption for the biggest win.
        return game == SICBO ? inCollection : inCollection with { Rows = [.. BasicRows(record), .. OwnRows(record)] };
    }

    static IEnumerable<StatRow> BasicRows(BaseStatReporter record)
    {
        (string, int) pushes = ("Pushes: ", record.GetDraw()), fold = (Fold, record.GetFold());
        (string, int)[] ends = record.ReporterType switch
        {
            BAN_LUCK or TEXAS_HOLDEM or HIGH_LOW or LET_IT_RIDE or OMAHA_POKER or VIDEO_POKER or QUINTOLA => [],
            BACCARAT => [("Tie: ", record.GetDraw())],
            MIS_STUD => [fold],
            VELMARO or CARIBEAN_POKER or ULTIMATE_TEXAS_HOLDEM or HIGH_CARD_FLUSH or CRISS_CROSS_POKER or FOUR_CARD_POKER
                or NINE_CARD_FORTUNE_FLUSH or THREE_CARD_RUMMY => [pushes, fold],
            _ => [pushes],
        };
        // Hands are a plain number here, with no share of all games, and the biggest loss is added
        // at the end.
        return
        [
            new Amount(record.ReporterType == QUINTOLA ? "Bets: " : "Hands: ", record.GetRound()),
            .. Counts(record.GetContests(), [("Wins: ", record.GetWin()), ("Losses: ", record.GetLose()), .. ends]),
            BiggestWin(BiggestWinCaption, record.GetBiggestWin()),
            new Amount("Biggest lose: ", record.GetBiggestLose(), IsMoney: true),
        ];
    }

    static IEnumerable<StatRow> OwnRows(BaseStatReporter record)
    {
        int hands = record.GetRound();
        // An arm here replaces the collection's rows for that game entirely and is not added to
        // them. Video poker runs from the royal flush down, where the collection reverses it.
        // Ultimate Texas Hold'em drops the last row, the high cards, but its total was summed
        // before that: with 10 high cards among 50 hands the other rows still read out of 50.
        return record switch
        {
            StatReportBanLuck r => Counts(r.GetDealCount(),
                ("Busted: ", r.GetBusted()), ("Ban-Luck: ", r.GetBanLuckCount()), ("Ban-Ban: ", r.GetBanBanCount()), ("Five Dragon: ", r.GetFiveDragon())),
            StatReportTexasHoldem r => Counts(hands, (Fold, r.GetFold()), (RoyalFlushes, r.GetRoyalFlushCount())),
            StatReportOmahaPoker r => Counts(hands,
                (Fold, r.GetFold()), (RoyalFlushes, r.GetRoyalFlushCount()), ("Low Hand Count: ", r.GetLowHandCount())),
            StatReportMisStud r => StudRoyalFlushes(r, RoyalFlushes),
            StatReporterVideoPoker r => PayingHands(r),
            StatReportUltimateTexasHoldem r => AllHandRanks(r).SkipLast(1),
            StatReportCrazyFour or StatReportStud5 => Counts(hands, (Fold, record.GetFold())),
            StatReportCrissCross r => FiveCardBonus(r, BiggestWinCaption),
            _ => CollectionPages.OwnRows(record),
        };
    }
}
