namespace Casino.Shell;

/// <summary>Numbers that the whole program shares.</summary>
public static class GameSetting
{
    public const decimal OneQuintillion = 1_000_000_000_000_000_000;
    public const decimal OneQuadrillion = 1_000_000_000_000_000;
    public const long OneTrillion = 1_000_000_000_000;
    public const long OneBillion = 1_000_000_000;
    public const long OneMillion = 1_000_000;
    public const long OneThousand = 1_000;

    /// <summary>Seconds between two looks for newly announced games in a single-game edition.</summary>
    public const long IsolateCheckNewGameInterval = 259200;

    /// <summary>Stake of the progressive jackpot.</summary>
    public const long JackpotBetMoney = 2;

    public const int DefaultDialogItemFontSize = 45;

    /// <summary>Seconds between the chips of a won jackpot.</summary>
    public const float WinJackpotChipInterval = .3f;

    /// <summary>Version of this build; the change log shows once for each.</summary>
    public const int currentAppVersionCode = 96;

    public const int BAN_LUCK_MAX_COM = 6;

    /// <summary>Name of the standard card back.</summary>
    public const string DEFAULT_CARD_BACK_NAME = "-1";

    public const int DEFAULT_MONEY = 2345;
    public const int DEFAULT_BET_MONEY = 44;

    /// <summary>Free refills a day.</summary>
    public const int DEFAULT_REFILL_TIME = 20;

    public const int DEFAULT_BANKROLL_OPTION = 4;

    public const int STUD5_MAX_CARD = 5;
    public const int STUD5_MAX_PLAYER = 5;
    public const int STUD5_MAX_STAKE = 700;
    public const int STUD5_MAX_TURN_DURATION = 45;
    public const int STUD5_DEFAULT_PLAYER = 5;
    public const int STUD5_DEFAULT_STAKE = 10;
    public const int STUD5_DEFAULT_TURN_DURATION = 30;
    public const int TEXAS_HOLDEM_MAX_RAISE = 7;
    public const int OMAHA_POKER_MAX_RAISE = 7;

    /// <summary>Most players at Omaha and at Texas Hold'em.</summary>
    public const int OMAHA_MAX_PLAYER = 7;

    /// <summary>Seconds until a dialog that only informs goes by itself.</summary>
    public const float DEFAULT_TIME_AUTO_HIDE_DIALOG = 5;

    /// <summary>What the size of every refill is reckoned from.</summary>
    public const decimal DEFAULT_ADS_MONEY = 3109;

    public const int SLOT_MACHINE_DAILY_FREE_TICKETS = 30;
    public const int SLOT_MACHINE_ADS_TICKET = 3;

    /// <summary>Names of computer players.</summary>
    public static IReadOnlyList<string> LIST_PLAYER_NAME { get; } =
    [
        "Windy", "Presley", "Harley", "Miley", "Riley", "Ashley", "Marley",
        "Everly", "Stormy", "Cloudy", "Sunny", "Foggy", "Icy", "Rainy",
    ];

    /// <summary>The remote configuration has changed since it was last applied; set at every start of a table.</summary>
    public static bool HaveNewConfig
    {
        get => Run.Current.Get<Latest>().HaveNewConfig;
        set => Run.Current.Get<Latest>().HaveNewConfig = value;
    }

    /// <summary>The interval between ads that was last read or received; 0 leaves it to the game.</summary>
    public static int showAdsIntervalConfig
    {
        get => Run.Current.Get<Latest>().ShowAdsInterval;
        set => Run.Current.Get<Latest>().ShowAdsInterval = value;
    }

    /// <summary>Seconds between two ads in the current game.</summary>
    public static int GetShowAdsInterval()
    {
        showAdsIntervalConfig = MyPlayerDataSaver.GetInt(Utility.GetGameName() + PlayerPrefKey.AdsInterval, 0);
        if (showAdsIntervalConfig > 0) return showAdsIntervalConfig;
        return Utility.GetCurrentGameType() switch
        {
            GameType.VELMARO => 155,
            GameType.TEXAS_HOLDEM => 160,
            GameType.SICBO => 130,
            GameType.STUD5 => 144,
            GameType.OMAHA_POKER => 170,
            _ => 145,
        };
    }

    sealed class Latest
    {
        public bool HaveNewConfig { get; set; }

        public int ShowAdsInterval { get; set; }
    }
}
