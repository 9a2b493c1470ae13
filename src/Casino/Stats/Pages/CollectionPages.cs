/*
 * Builds the list of rows for a game's statistics page from its record, without touching any
 * control. Of joins BasicRows, the figures common to most games, with OwnRows, which goes by the
 * type of the record; Sicbo gets a short list of its own. GamePage shows the result, while
 * SingleGamePages takes over the hand flags and falls back on OwnRows for games it does not treat
 * differently. A change to OwnRows can therefore show in both kinds of edition.
 */
using Casino.Stats.StatReporter;
using static Casino.Shell.GameType;
using static Casino.Stats.Pages.SharedRows;
using static Casino.Stats.Pages.StatRow;
using static Casino.Stats.StatController;

namespace Casino.Stats.Pages;

/// <summary>The statistics pages of the edition with all games.</summary>
public static class CollectionPages
{
    const string BiggestWinCaption = "Biggest Win: ", Folded = "Folded: ", RoyalFlushes = "Royal Flush count: ";

    /// <summary>Boston 5 counts nothing, and the trainer shows its own figures.</summary>
    public static bool Has(GameType game) => game is not (BOSTON_5 or BLACKJACK_TRAINER);

    public static StatPage Of(GameType game)
    {
        var record = Utility.GetStatReporterFromGameType(game);
        // Leaves early, so Sicbo has no rows for wins, losses or pushes, and neither a best nor a
        // low hand.
        if (record is StatReportSicbo dice)
        {
            return new([
                new Amount("Hands: ", dice.GetRound()),
                new Amount("Biggest Bet: ", dice.GetBiggestBet(), IsMoney: true),
                BiggestWin(BiggestWinCaption, dice.GetBiggestWin())]);
        }
        return new([.. BasicRows(record), .. OwnRows(record)],
            HasBestHand: game is VELMARO or CARIBEAN_POKER or STUD5 or TEXAS_HOLDEM or ULTIMATE_TEXAS_HOLDEM or MIS_STUD or BONUS_SIX
                or OMAHA_POKER or FOUR_CARD_POKER,
            HasLowHand: game is OMAHA_POKER);
    }

    /// <summary>What follows the rows that all games have.</summary>
    internal static IEnumerable<StatRow> OwnRows(BaseStatReporter record)
    {
        int hands = record.GetRound();
        // The first matching arm wins. The Caribbean, three-card and Lucky Lady records are
        // blackjack records too, as Naturals accepts them, so their arms must stand above the one
        // for StatReportBlackjack. The total given to Counts differs from game to game: it is what
        // the percentages refer to, such as deals for Ban-Luck and Lucky Lady bets for that side
        // bet. A record without an arm adds no rows.
        return record switch
        {
            StatReportCaribbeanBlackjack r => [Naturals(r), Busts(r)],
            StatReportThreeCardBlackjack r => [Naturals(r)],
            StatReportLuckyLadyBlackjack r =>
            [
                Naturals(r), Busts(r), Surrenders(r),
                .. Counts(r.GetLuckyLadyBetCount(),
                    ("Queen hearts & dealer BJ", r.GetQheartDealerBJCount()), ("Queen hearts", r.GetQheartCount()),
                    ("Matched 20", r.GetMatch20Count()), ("Suited 20", r.GetSuit20Count()), ("Unsuited 20", r.GetUnSuit20Count())),
            ],
            StatReportBlackjack r => [Naturals(r), Surrenders(r), Busts(r)],
            StatReportBanLuck r => Counts(r.GetDealCount(),
                ("Ban-Luck: ", r.GetBanLuckCount()), ("Ban-Ban: ", r.GetBanBanCount()), ("Five Dragon: ", r.GetFiveDragon()), ("Busted: ", r.GetBusted())),
            StatReportStud5 or StatReportTexasHoldem => Counts(hands, (Folded, record.GetFold())),
            StatReportOmahaPoker r => Counts(hands,
                (Folded, r.GetFold()), (RoyalFlushes, r.GetRoyalFlushCount()), ("Low Hand Count: ", r.GetLowHandCount())),
            StatReporterHighLow r => [new Amount("Highest Streak: ", r.GetHighestStreak())],
            StatReporterVideoPoker r => PayingHands(r).Reverse(),
            StatReportUltimateTexasHoldem r => AllHandRanks(r),
            StatReportMisStud r => StudRoyalFlushes(r, RoyalFlushes),
            StatReportHighCardFlush r => Flushes(r),
            StatReporterRedDog r => Counts(hands,
                ("4+ spread win", r.GetSpreadCount(4)), ("3 spread win", r.GetSpreadCount(3)), ("2 spread win", r.GetSpreadCount(2)),
                ("1 spread win", r.GetSpreadCount(1)), ("3 cards match", r.Get3CardMatch())),
            // A surrendered hand is not among the hands, and one hand can have two ties.
            StatReportCasinoWar r => [new Counted("Surrender: ", r.GetSurrenderCount(), hands + r.GetSurrenderCount()), new Amount("Tie: ", r.GetTieCount())],
            StatReporterBonusSix r => Counts(Unfolded(r), ("Insurrance: ", r.GetInsurrance()), (RoyalFlushes, r.GetRoyalFlushCount())),
            StatReportPaiGowPoker r => FortuneHands(r),
            StatReportCrissCross r => FiveCardBonus(r, BiggestWinCaption),
            _ => [],
        };
    }

    static Counted Naturals(StatReportBlackjack record) => new("Blackjack: ", record.GetBlackjackCount(), record.GetRound());

    static Counted Surrenders(StatReportBlackjack record) => new("Surrender: ", record.GetSurrenderCount(), record.GetRound());

    /// <summary>
    /// Measured against the played hands, unlike blackjacks and surrenders, which are measured
    /// against the rounds.
    /// </summary>
    static Counted Busts(StatReportBlackjack record) => new("Busted: ", record.GetBusted(), record.GetPlayedHands());

    /// <summary>
    /// Makes the rows for hands, wins, losses, the other endings and the biggest win. Hands are set
    /// against the total of all games, but the endings against GetContests of this record, so the
    /// two kinds of percentage have different bases.
    /// </summary>
    static IEnumerable<StatRow> BasicRows(BaseStatReporter record)
    {
        int hands = record.GetRound();
        (string, int) push = ("Push: ", record.GetDraw());
        (string, int)[] ends = record.ReporterType switch
        {
            BAN_LUCK or TEXAS_HOLDEM or HIGH_LOW or HORSE_RACE or LET_IT_RIDE or WAR or CARIBBEAN_BLACKJACK or BONUS_SIX or OMAHA_POKER
                or VIDEO_POKER => [],
            BACCARAT => [("Tie: ", record.GetDraw())],
            VELMARO or CARIBEAN_POKER or MIS_STUD or ULTIMATE_TEXAS_HOLDEM or HIGH_CARD_FLUSH or CRISS_CROSS_POKER or FOUR_CARD_POKER
                or NINE_CARD_FORTUNE_FLUSH => [push, (Folded, record.GetFold())],
            _ => [push],
        };
        // A game that the total of all hands leaves out has no share of it.
        bool isInTotal = Utility.GetListReporter().Contains(record);
        // With 40 hands out of 200 in all games the first row is a Counted of 40/200, or 20%.
        // Outside the total it is a plain 40.
        return
        [
            isInTotal ? new Counted("Hands: ", hands, GetTotalRound(ALL_IN_ONE)) : new Amount("Hands: ", hands),
            .. Counts(record.GetContests(), [("Wins: ", record.GetWin()), ("Losses: ", record.GetLose()), .. ends]),
            BiggestWin(BiggestWinCaption, record.GetBiggestWin()),
        ];
    }
}
