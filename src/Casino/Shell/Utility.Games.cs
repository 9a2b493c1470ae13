/*
 * Ties each game to its scene and to the name the player reads, and finds the way back from a
 * scene to its game. The current game is not stored anywhere here: it is looked up from the active
 * scene's name at each call, and GetGameName and IsBaccaratIsolate build on that. The SingleGame
 * setting tells the all-games program from a single-game edition, which also decides one of the
 * readable names. The daily clock runs seven hours ahead of UTC, so its day begins at 17:00 UTC.
 */
namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>
    /// The one place where a game and its scene are paired; the reverse table is derived from it.
    /// It has to stand above that table, because static fields are initialised in the order of the
    /// text and the other would otherwise be built from null. A new game with a table of its own
    /// needs a line here and one in the name switch below.
    /// </summary>
    static readonly Dictionary<GameType, string> _scenes = new()
    {
        [GameType.VELMARO] = SceneName.Velmaro,
        [GameType.CARIBEAN_POKER] = SceneName.StudPoker,
        [GameType.BLACKJACK] = SceneName.BlackJack,
        [GameType.BAN_LUCK] = SceneName.BanLuck,
        [GameType.TEXAS_HOLDEM] = SceneName.TexasHoldem,
        [GameType.SICBO] = SceneName.Sicbo,
        [GameType.BACCARAT] = SceneName.Baccarat,
        [GameType.PAI_GOW_POKER] = SceneName.PaiGowPoker,
        [GameType.THREE_CARD_POKER] = SceneName.ThreeCardPoker,
        [GameType.THREE_CARD_HOLDEM] = SceneName.ThreeCardHoldem,
        [GameType.HIGH_LOW] = SceneName.HiLo,
        [GameType.HORSE_RACE] = SceneName.HorseRace,
        [GameType.LET_IT_RIDE] = SceneName.LetItRide,
        [GameType.WAR] = SceneName.CasinoWar,
        [GameType.MIS_STUD] = SceneName.MisStud,
        [GameType.SPANISH21] = SceneName.Spanish21,
        [GameType.CARIBBEAN_BLACKJACK] = SceneName.CaribbeanBlackjack,
        [GameType.BONUS_SIX] = SceneName.BonusSix,
        [GameType.STUD5] = SceneName.Stud5,
        [GameType.OMAHA_POKER] = SceneName.OmahaPoker,
        [GameType.RED_DOG] = SceneName.RedDog,
        [GameType.VIDEO_POKER] = SceneName.VideoPoker,
        [GameType.ULTIMATE_TEXAS_HOLDEM] = SceneName.UltimateTexasHoldem,
        [GameType.HIGH_CARD_FLUSH] = SceneName.HighCardFlush,
        [GameType.LUCKY_LADY_BLACKJACK] = SceneName.LuckyLadyBlackjack,
        [GameType.BLACKJACK_TRAINER] = SceneName.BlackjackTrainer,
        [GameType.THREE_CARD_BLACKJACK] = SceneName.ThreeCardBlackjack,
        [GameType.CRAZY_FOUR] = SceneName.CrazyFourPoker,
        [GameType.POKER_WAR] = SceneName.PokerWar,
        [GameType.QUINTOLA] = SceneName.Quintola,
        [GameType.CRISS_CROSS_POKER] = SceneName.CrissCrossPoker,
        [GameType.FOUR_CARD_POKER] = SceneName.FourCardPoker,
        [GameType.NINE_CARD_FORTUNE_FLUSH] = SceneName.NineCardFortuneFlush,
        [GameType.THREE_CARD_RUMMY] = SceneName.ThreeCardRummy,
        [GameType.BOSTON_5] = SceneName.Boston5,
    };

    /// <summary>
    /// Scene names are matched without regard to case. Each scene may belong to one game only: a
    /// second game with the same scene name, even in other capitals, makes ToDictionary throw while
    /// the class is initialised, and then every use of Utility fails, not just the lookup of games.
    /// </summary>
    static readonly Dictionary<string, GameType> _games = _scenes.ToDictionary(x => x.Value, x => x.Key, StringComparer.OrdinalIgnoreCase);

    /// <summary>The name that the player reads and that the game's preferences are kept under: it never changes.</summary>
    public static string GetGameNameFromGameType(GameType gameType) => gameType switch
    {
        GameType.VELMARO => "Texas Hold'em Bonus",
        GameType.CARIBEAN_POKER => "Caribbean Stud",
        GameType.BLACKJACK => "Blackjack",
        GameType.BAN_LUCK => "Chinese Blackjack",
        GameType.TEXAS_HOLDEM => "Texas Hold'em",
        GameType.SICBO => "Sicbo",
        GameType.BACCARAT => "Baccarat",
        GameType.PAI_GOW_POKER => "Pai Gow Poker",
        GameType.THREE_CARD_POKER => "Three Card Poker",
        GameType.THREE_CARD_HOLDEM => "Three Card Holdem",
        GameType.HIGH_LOW => "Casino Hi-Lo",
        GameType.HORSE_RACE => "Horse Race",
        GameType.LET_IT_RIDE => "Let'em Ride",
        GameType.WAR => "Casino War",
        GameType.MIS_STUD => "Mississippi Stud",
        GameType.SPANISH21 => "Spanish 21",
        GameType.CARIBBEAN_BLACKJACK => "Caribbean Blackjack",
        GameType.BONUS_SIX => "Bonus Six",
        GameType.STUD5 => "Five Card Stud",
        GameType.OMAHA_POKER => "Omaha Poker",
        GameType.RED_DOG => "Red Dog",
        GameType.VIDEO_POKER => "Video Poker",
        GameType.ULTIMATE_TEXAS_HOLDEM => IsAllInOneApp() ? "Ultimate Poker" : "Ultimate Texas Holdem",
        GameType.HIGH_CARD_FLUSH => "High Card Flush",
        GameType.LUCKY_LADY_BLACKJACK => "Lucky Lady Blackjack",
        GameType.BLACKJACK_TRAINER => "Blackjack Trainer",
        GameType.THREE_CARD_BLACKJACK => "Three Card Blackjack",
        GameType.CRAZY_FOUR => "Crazy Four",
        GameType.POKER_WAR => "Poker War",
        GameType.QUINTOLA => "Roulette Poker",
        GameType.CRISS_CROSS_POKER => "Criss Cross Poker",
        GameType.FOUR_CARD_POKER => "Four Card Poker",
        GameType.NINE_CARD_FORTUNE_FLUSH => "Nine Card Fortune Flush",
        GameType.THREE_CARD_RUMMY => "Three Card Rummy",
        GameType.BOSTON_5 => "Boston 5",
        GameType.FLUSH_RUSH => "Flush Rush",
        _ => "TexasHoldem",
    };

    /// <summary>The name of the game being played.</summary>
    public static string GetGameName() => GetGameNameFromGameType(GetCurrentGameType());

    /// <summary>
    /// A game without an entry gets the Texas Hold'em scene instead of an exception, so the answer
    /// does not prove that the game has a table. The way back can therefore end at another game:
    /// FLUSH_RUSH leads to the TexasHoldem scene, and that scene leads to TEXAS_HOLDEM.
    /// </summary>
    public static string GetGameSceneNameFromGameType(GameType gameType) => _scenes.GetValueOrDefault(gameType, SceneName.TexasHoldem);

    /// <summary>The game that a scene is the table of; null when it is no table's.</summary>
    public static GameType? GetGameTypeFromSceneName(string name) => _games.TryGetValue(name, out var game) ? game : null;

    /// <summary>The game of the active scene; outside a table it is Caribbean Stud.</summary>
    public static GameType GetCurrentGameType() => _games.GetValueOrDefault(MySceneManager.GetCurrentSceneName(), GameType.CARIBEAN_POKER);

    /// <summary>
    /// Read from the settings at each call: null means all games, any named game means a
    /// single-game edition.
    /// </summary>
    public static bool IsAllInOneApp() => Run.Current.Settings.SingleGame is null;

    /// <summary>
    /// Asks for the edition and the active scene together. In a baccarat edition it is still false
    /// while a scene without a table is active, since the current game then falls back to Caribbean
    /// Stud.
    /// </summary>
    public static bool IsBaccaratIsolate() => !IsAllInOneApp() && GetCurrentGameType() == GameType.BACCARAT;

    /// <summary>The clock of everything that happens once a day.</summary>
    public static DateTime DailyClockNow() => Run.Current.Time.GetUtcNow().DateTime.AddHours(7);
}
