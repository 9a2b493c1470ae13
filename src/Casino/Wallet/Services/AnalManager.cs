/*
 * Turns calls from the game into lines of a log file, each with a UTC time, a name, a parameter
 * and a value parted by tabs. The public methods choose the three texts and Send writes them.
 * Sessions and rounds are measured by storing the game time at the start and subtracting it at the
 * end, so the start method has to be called first. GetNameName supplies the game's name from the
 * current game type at the moment of the call.
 */
using Platform.Store;

namespace Casino.Wallet.Services;

/// <summary>Notes how the program is used, one event a line, in a file beside the player's data. Nothing leaves the machine.</summary>
public sealed partial class AnalManager
{
    /// <summary>
    /// These texts end up in the file, so changing one splits its events from those already
    /// written.
    /// </summary>
    const string Misc = "Misc";
    const string SlotMachine = "SlotMachine";
    /// <summary>
    /// Serves as a parameter, and also as the value for a chat request or a start without a note.
    /// </summary>
    const string StartGame = "StartGame";
    const string StatPanel = "StatPanel";
    const string RatePanel = "RatePanel";

    readonly LogFile _events = new(Run.Current.Settings.PathOf("events.log"));
    /// <summary>
    /// Both are game times and start at 0; an end logged without a start measures from the clock's
    /// zero.
    /// </summary>
    double _startTimePlay, _currentRoundStartTime;

    public static AnalManager GetInstance() => Run.Current.Get<AnalManager>();

    /// <summary>
    /// Durations use the game clock, while the stamp on each line is the UTC time from Send.
    /// </summary>
    static double Now => Run.Current.Clock.GameTime;

    /// <summary>Logged before a scene is left, so it names the game being left.</summary>
    public void LogOpenGame(bool isFromStatPanel) => Send(Misc, "OpenGame", GetNameName());

    public void LogOpenIsolateGame() => Send(Misc, "OpenGameIso", GetNameName());

    public void LogOpenSlotMachine() => Send(Misc, SlotMachine, "Open");

    public void LogWatchAdsReceiveSpinSlotMachine() => Send(Misc, SlotMachine, "Watch ads");

    public void LogChatRequest() => Send(Misc, "Chat request", StartGame);

    /// <summary>
    /// An empty note is replaced by StartGame, so the value is not left blank.
    /// </summary>
    public void LogStartGame(string note) => Send(GetNameName(), StartGame, note == "" ? StartGame : note);

    public void LogSpinSlotMachine(int winMoney) => Send(SlotMachine, StartGame, $"{winMoney}");

    public void LogSessionStart() => _startTimePlay = Now;

    /// <summary>
    /// The value joins whole seconds and the bankroll with a hyphen. The cast cuts off fractions,
    /// so 75.9 seconds are written as 75.
    /// </summary>
    public void LogSessionEnd() =>
        Send(GetNameName(), "Session", $"{(long)(Now - _startTimePlay)}-{Utility.ConvertToKM(UserController.GetInstance().BankRoll, false)}");

    public void LogRoundStart() => _currentRoundStartTime = Now;

    public void LogRoundEnd(GameType type)
    {
        Send(GetNameName(), "RoundTime", $"{(long)(Now - _currentRoundStartTime)}");
        // The next round is measured from here unless LogRoundStart sets a later time, so rounds
        // that follow each other need no new start.
        _currentRoundStartTime = Now;
    }

    /// <summary>
    /// The jackpot's type is the value, and the parameter tells the edition and the game.
    /// </summary>
    public void LogJackPotWin(BlackjackJackPot jackpotType) => Send("BlackjackJackPot", JackpotName, $"{jackpotType}");

    public void LogJackPotWin(PokerJackpotType jackpotType) => Send("PokerJackPot", JackpotName, $"{jackpotType}");

    public void LogShowRatePanel() => Send(RatePanel, "Show", "");

    public void LogClickRatePanel() => Send(RatePanel, "Click", "");

    public void LogClickRefuseRatePanel() => Send(RatePanel, "Cancel", "");

    /// <summary>
    /// Gives AIO or Isolate, a hyphen and the game's name from Utility, which is not the name
    /// GetNameName gives.
    /// </summary>
    static string JackpotName => $"{(Utility.IsAllInOneApp() ? "AIO" : "Isolate")}-{Utility.GetGameName()}";

    /// <summary>
    /// Every event passes through here, so the order of the columns is set in this one place.
    /// </summary>
    void Send(string name, string parameter, string value) =>
        _events.Write($"{Run.Current.Time.GetUtcNow():yyyy-MM-dd HH:mm:ss}\t{name}\t{parameter}\t{value}");

    /// <summary>What the current game is called in events: neither its display name nor its scene's.</summary>
    static string GetNameName() => Utility.GetCurrentGameType() switch
    {
        GameType.VELMARO => "Velmaro",
        GameType.BLACKJACK => "Blackjack",
        GameType.BAN_LUCK => "BanLuck",
        GameType.TEXAS_HOLDEM => "TexasHoldem",
        GameType.SICBO => "Sicbo",
        GameType.BACCARAT => "Baccarat",
        GameType.PAI_GOW_POKER => "PaiGow",
        GameType.THREE_CARD_POKER => "ThreeCardPoker",
        GameType.THREE_CARD_HOLDEM => "ThreeCardHoldem",
        GameType.HIGH_LOW => "HighLow",
        GameType.HORSE_RACE => "HorseRace",
        GameType.LET_IT_RIDE => "LetItRide",
        GameType.WAR => "CasinoWar",
        GameType.MIS_STUD => "MississippiStud",
        GameType.SPANISH21 => "Spanish21",
        GameType.CARIBBEAN_BLACKJACK => "CaribbeanBlackjack",
        GameType.BONUS_SIX => "BonusSix",
        GameType.STUD5 => "Stud5",
        GameType.OMAHA_POKER => "OmahaPoker",
        GameType.RED_DOG => "RedDog",
        GameType.VIDEO_POKER => "VideoPoker",
        GameType.ULTIMATE_TEXAS_HOLDEM => "ultimateTexasHoldem",
        GameType.HIGH_CARD_FLUSH => "highCardFlush",
        GameType.LUCKY_LADY_BLACKJACK => "LuckyLadyBlackjack",
        GameType.BLACKJACK_TRAINER => "BlackjackTrainer",
        GameType.CRAZY_FOUR => "CrazyFour",
        GameType.POKER_WAR => "PokerWar",
        GameType.QUINTOLA => "Quintola",
        GameType.CRISS_CROSS_POKER => "CrissCrossPoker",
        GameType.FOUR_CARD_POKER => "FourCardPoker",
        GameType.BOSTON_5 => "Boston5",
        _ => "CaribbeanStud",
    };
}
