/*
 * Maps a game to the analytics call for its statistics page and makes that call at once. A new
 * game is not reported until it has an arm here.
 */
using static Casino.Shell.GameType;

namespace Casino.Stats.Pages;

/// <summary>Tells the analytics which page was opened; some pages go by a name of their own there, some are not told.</summary>
static class PageEvents
{
    public static void Log(GameType game)
    {
        var analytics = AnalManager.GetInstance();
        // The switch only selects a delegate; nothing is sent until the Invoke below. The games in
        // the last group share one general call that takes the game as its argument, while the
        // others have a method each.
        Action? log = game switch
        {
            ALL_IN_ONE => analytics.LogOpenStatPanelOverAll,
            VELMARO => analytics.LogOpenStatPanelVelmaro,
            CARIBEAN_POKER => analytics.LogOpenStatPanelCaribbeanStud,
            BLACKJACK => analytics.LogOpenStatPanelBlackjack,
            SPANISH21 => analytics.LogOpenStatPanelSpanish21,
            BAN_LUCK => analytics.LogOpenStatPanelBanLuck,
            STUD5 => analytics.LogOpenStatPanelStud5,
            TEXAS_HOLDEM => analytics.LogOpenStatPanelTexasHoldem,
            SICBO => analytics.LogOpenStatPanelSicbo,
            BACCARAT => analytics.LogOpenStatPanelBaccarat,
            HIGH_LOW => analytics.LogOpenStatPanelHighLow,
            LET_IT_RIDE => analytics.LogOpenStatPanelLetItRide,
            THREE_CARD_POKER => analytics.LogOpenStatPanel3CardPoker,
            HORSE_RACE => analytics.LogOpenStatPanelHorseRace,
            HIGH_CARD_FLUSH => analytics.LogOpenStatPanelHighCardFlush,
            CARIBBEAN_BLACKJACK or RED_DOG or THREE_CARD_HOLDEM or LUCKY_LADY_BLACKJACK or THREE_CARD_BLACKJACK or CRAZY_FOUR =>
                () => analytics.LogOpenStatPanel(game),
            _ => null,
        };
        // Null for games without an arm, such as OMAHA_POKER, and then nothing is called.
        log?.Invoke();
    }
}
