/*
 * Gives one place to reach the record of each casino game and to work out figures over many of
 * them. The class holds no records itself: each property asks Run.Current for the record by its
 * type, so Run.Current must be set before anything here is used. The totals and SaveStat walk
 * Utility.GetListReporter, while work on one game goes through
 * Utility.GetStatReporterFromGameType. Records load their stored values when they are built and
 * count in memory, and SaveStat writes them back at the end.
 */
using System.Globalization;
using Casino.Stats.StatReporter;

namespace Casino.Stats;

/// <summary>The records of all games.</summary>
public static class StatController
{
    /// <summary>
    /// Its values are stored under the name StatReportBanBan, not under the name of the class.
    /// </summary>
    public static StatReportBanLuck BanLuck => Run.Current.Get<StatReportBanLuck>();

    /// <summary>
    /// The record of GameType.WAR; GameType.POKER_WAR has a separate one, PokerWar.
    /// </summary>
    public static StatReportCasinoWar CasinoWar => Run.Current.Get<StatReportCasinoWar>();

    public static StatReportPokerWar PokerWar => Run.Current.Get<StatReportPokerWar>();

    public static StatReportSicbo Sicbo => Run.Current.Get<StatReportSicbo>();

    public static StatReportBlackjack Blackjack => Run.Current.Get<StatReportBlackjack>();

    public static StatReportSpanish21 Spanish21 => Run.Current.Get<StatReportSpanish21>();

    public static StatReportCaribbeanBlackjack CaribbeanBlackjack => Run.Current.Get<StatReportCaribbeanBlackjack>();

    public static StatReportThreeCardBlackjack ThreeCardBlackjack => Run.Current.Get<StatReportThreeCardBlackjack>();

    public static StatReporterThreeCardRummy ThreeCardRummy => Run.Current.Get<StatReporterThreeCardRummy>();

    public static StatReportLuckyLadyBlackjack LuckyLadyBlackjack => Run.Current.Get<StatReportLuckyLadyBlackjack>();

    public static StatReportPaiGowPoker PaiGowPoker => Run.Current.Get<StatReportPaiGowPoker>();

    public static StatReporterThreeCardPoker ThreeCardPoker => Run.Current.Get<StatReporterThreeCardPoker>();

    public static StatReporterBonusSix BonusSix => Run.Current.Get<StatReporterBonusSix>();

    public static StatReporterRedDog RedDog => Run.Current.Get<StatReporterRedDog>();

    public static StatReportThreeCardHoldem ThreeCardHoldem => Run.Current.Get<StatReportThreeCardHoldem>();

    public static StatReportCrazyFour CrazyFour => Run.Current.Get<StatReportCrazyFour>();

    public static StatReportFourCardPoker FourCardPoker => Run.Current.Get<StatReportFourCardPoker>();

    public static StatReporterHighLow HighLow => Run.Current.Get<StatReporterHighLow>();

    /// <summary>
    /// The record of GameType.VELMARO, which the property name does not show.
    /// </summary>
    public static StatReportPokerLV PokerLV => Run.Current.Get<StatReportPokerLV>();

    public static StatReportQuintola Quintola => Run.Current.Get<StatReportQuintola>();

    public static StatReportUltimateTexasHoldem UltimateTexasHoldem => Run.Current.Get<StatReportUltimateTexasHoldem>();

    public static StatReportHighCardFlush HighCardFlush => Run.Current.Get<StatReportHighCardFlush>();

    public static StatReportNineCardFortuneFlush NineCardFortuneFlush => Run.Current.Get<StatReportNineCardFortuneFlush>();

    public static StatReportCaribeanStud CaribeanStud => Run.Current.Get<StatReportCaribeanStud>();

    public static StatReportBaccarat Baccarat => Run.Current.Get<StatReportBaccarat>();

    public static StatReporterVideoPoker VideoPoker => Run.Current.Get<StatReporterVideoPoker>();

    public static StatReporterLetItRide LetItRide => Run.Current.Get<StatReporterLetItRide>();

    public static StatReportStud5 Stud5 => Run.Current.Get<StatReportStud5>();

    public static StatReportTexasHoldem TexasHoldem => Run.Current.Get<StatReportTexasHoldem>();

    public static StatReportOmahaPoker OmahaPoker => Run.Current.Get<StatReportOmahaPoker>();

    public static StatReportMisStud MisStud => Run.Current.Get<StatReportMisStud>();

    public static StatReportCrissCross CrissCrossPoker => Run.Current.Get<StatReportCrissCross>();

    public static StatReporterHorseRace HorseRace => Run.Current.Get<StatReporterHorseRace>();

    /// <summary>Stores what the records keep in memory; called when the program ends.</summary>
    public static void SaveStat()
    {
        // A single-game edition writes only its own record and returns before the list is walked.
        if (Run.Current.Settings.SingleGame is { } game)
        {
            Utility.GetStatReporterFromGameType(game).Save();
            return;
        }
        // Save writes every counter and amount, including the late ones that Count and Keep leave
        // in memory. Without this pass those would be lost at the end of the program.
        foreach (var reporter in Utility.GetListReporter()) reporter.Save();
        // These two are saved by name, whatever the list holds. Save only writes the values in
        // memory, so saving a record twice stores the same numbers again.
        OmahaPoker.Save();
        PaiGowPoker.Save();
    }

    /// <summary>Hands of the whole collection, or of one game where it is counted alone.</summary>
    public static int GetTotalRound(GameType gameType) => gameType switch
    {
        GameType.ALL_IN_ONE => Utility.GetListReporter().Sum(reporter => reporter.GetRound()),
        GameType.CARIBEAN_POKER or GameType.BLACKJACK or GameType.TEXAS_HOLDEM or GameType.THREE_CARD_POKER or GameType.THREE_CARD_HOLDEM
            or GameType.LET_IT_RIDE or GameType.WAR or GameType.MIS_STUD or GameType.SPANISH21 or GameType.CARIBBEAN_BLACKJACK
            or GameType.BONUS_SIX or GameType.OMAHA_POKER or GameType.RED_DOG or GameType.VIDEO_POKER or GameType.ULTIMATE_TEXAS_HOLDEM
            or GameType.HIGH_CARD_FLUSH or GameType.LUCKY_LADY_BLACKJACK or GameType.THREE_CARD_BLACKJACK or GameType.CRAZY_FOUR
            or GameType.POKER_WAR or GameType.QUINTOLA or GameType.FOUR_CARD_POKER => Utility.GetStatReporterFromGameType(gameType).GetRound(),
        _ => 0,
    };

    /// <summary>
    /// Sums over the same list as the ALL_IN_ONE case of GetTotalRound. Wins, losses and draws need
    /// not add up to the rounds, because folds have a counter of their own and only some games
    /// count them as lost too.
    /// </summary>
    public static int GetTotalWin() => Utility.GetListReporter().Sum(reporter => reporter.GetWin());

    public static int GetTotalLose() => Utility.GetListReporter().Sum(reporter => reporter.GetLose());

    public static int GetTotalDraw() => Utility.GetListReporter().Sum(reporter => reporter.GetDraw());

    /// <summary>Notes when a record with few wins was last looked at. The record itself holds only what was played.</summary>
    public static void CheckStats(GameType gameType)
    {
        var reporter = Utility.GetStatReporterFromGameType(gameType);
        // The first test also keeps a record with no rounds away from the division. 100.0 keeps
        // the fraction: 8 wins in 20 rounds give exactly 40 and go on, while 17 in 42 give about
        // 40.5 and return, where whole numbers would give 40.
        if (reporter.GetRound() < 20 || reporter.GetWin() * 100.0 / reporter.GetRound() > 40) return;
        // The invariant culture keeps the text the same whatever calendar the player's system
        // uses. The parts are not padded with zeros, except the year.
        string now = Utility.DailyClockNow().ToString("yyyy,M,d,H,m,s", CultureInfo.InvariantCulture);
        MyPlayerDataSaver.SetString(PlayerPrefKey.LastTimeCheckStats, now);
    }
}
