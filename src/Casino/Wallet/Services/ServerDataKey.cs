/*
 * Names the path segments that the ad settings, the configuration check and the jackpots share.
 * RealtimeDataConnector joins them with slashes below the root chosen by Init. Since nameof makes
 * each value, renaming a constant also changes the path and leaves the data stored under the old
 * name unread. Games drives the seeding of the jackpots, so a game added there gets a starting
 * value as well.
 */
namespace Casino.Wallet.Services;

/// <summary>Segments of the realtime tree's paths. They are stored: each is its own name, odd spelling included.</summary>
public static class ServerDataKey
{
    /// <summary>
    /// Init picks this root or Test for all paths of a run; the seeded values lie only under this
    /// one.
    /// </summary>
    public const string Production = nameof(Production);
    public const string Test = nameof(Test);

    /// <summary>
    /// Settings for one game lie at Config/setting/number, where the number is that of its
    /// GameType; an AdsInterval for game 7 would be Config/AdsInterval/7.
    /// </summary>
    public const string Config = nameof(Config);
    public const string Jackpot = nameof(Jackpot);
    public const string User = nameof(User);

    /// <summary>
    /// The jackpots lie at Jackpot/Current/game, and here the game is one of the names below, not a
    /// number.
    /// </summary>
    public const string Current = nameof(Current);
    /// <summary>
    /// Stands beside the games under Current, but is seeded with JackpotController.StartingValue
    /// where they get 0.
    /// </summary>
    public const string Overall = nameof(Overall);
    public const string Max = nameof(Max);
    public const string EnableLiveJackpot = nameof(EnableLiveJackpot);

    /// <summary>
    /// Each name from here to Baccarat is also listed once in Games. A name listed twice would make
    /// the seeding throw, as its dictionary takes a key only once.
    /// </summary>
    public const string Velmaro = nameof(Velmaro);
    public const string ThreeCardPoker = nameof(ThreeCardPoker);
    public const string LetItRide = nameof(LetItRide);
    public const string OmahaPoker = nameof(OmahaPoker);
    public const string MisStud = nameof(MisStud);
    public const string VideoPoker = nameof(VideoPoker);
    public const string CaribbeanStud = nameof(CaribbeanStud);
    public const string UltimateTexasHoldem = nameof(UltimateTexasHoldem);
    public const string ThreeCardHoldem = nameof(ThreeCardHoldem);
    public const string BanLuck = nameof(BanLuck);
    public const string HighCardFlush = nameof(HighCardFlush);
    public const string HighLow = nameof(HighLow);
    public const string CrazyFour = nameof(CrazyFour);
    public const string FourCardPoker = nameof(FourCardPoker);
    public const string Blackjack = nameof(Blackjack);
    public const string TexasHoldem = nameof(TexasHoldem);
    public const string Spanih21 = nameof(Spanih21);
    public const string CaribbeanBlackjack = nameof(CaribbeanBlackjack);
    public const string LuckyLadyBlackjack = nameof(LuckyLadyBlackjack);
    public const string BonusSix = nameof(BonusSix);
    public const string Quintola = nameof(Quintola);
    public const string Baccarat = nameof(Baccarat);

    /// <summary>
    /// RemoteConfig compares this number with the stored one and has the ad settings read again
    /// only when they differ. Both begin at 1, so a fresh copy on a fresh tree sees no change.
    /// </summary>
    public const string ConfigVersion = nameof(ConfigVersion);
    /// <summary>
    /// Holds the order of the ad services as a number from 1 to 4, stored for each edition.
    /// </summary>
    public const string AdConfig = nameof(AdConfig);
    /// <summary>
    /// A value below 1 does not replace the interval in use.
    /// </summary>
    public const string AdsInterval = nameof(AdsInterval);
    /// <summary>
    /// A value of zero or less is taken as 70.
    /// </summary>
    public const string RateShowAdsOnLose = nameof(RateShowAdsOnLose);
    /// <summary>
    /// Seeded with 1 directly under Config, with no game number after it.
    /// </summary>
    public const string AioShowUlti = nameof(AioShowUlti);
    public const string PaigowPokerConfig = nameof(PaigowPokerConfig);
    public const string HousewayName = nameof(HousewayName);
    public const string UseOnlineConfig = nameof(UseOnlineConfig);
    public const string TriggerRate = nameof(TriggerRate);
    public const string IsolateNewGame = nameof(IsolateNewGame);
    public const string IsolateNewGameVersion = nameof(IsolateNewGameVersion);
    public const string IsolateCurrentNewGame = nameof(IsolateCurrentNewGame);

    public const string Count = nameof(Count);
    public const string Info = nameof(Info);
    public const string Basic = nameof(Basic);
    public const string Security = nameof(Security);
    public const string Mapper = nameof(Mapper);
    public const string UserName = nameof(UserName);
    public const string PassWord = nameof(PassWord);
    public const string Email = nameof(Email);
    public const string PhotoID = nameof(PhotoID);
    public const string UserPhoto = nameof(UserPhoto);
    public const string Version = nameof(Version);
    public const string NickName = nameof(NickName);
    public const string Money = nameof(Money);
    public const string HighestMoney = nameof(HighestMoney);
    public const string LastSeen = nameof(LastSeen);
    public const string JoinDate = nameof(JoinDate);

    /// <summary>The games that have a jackpot and settings of their own.</summary>
    public static IReadOnlyList<string> Games { get; } =
    [
        Velmaro, ThreeCardPoker, LetItRide, OmahaPoker, MisStud, VideoPoker, CaribbeanStud,
        UltimateTexasHoldem, ThreeCardHoldem, BanLuck, HighCardFlush, HighLow, CrazyFour, Blackjack,
        TexasHoldem, Spanih21, CaribbeanBlackjack, LuckyLadyBlackjack, BonusSix, Quintola, Baccarat, FourCardPoker,
    ];
}
