using static Casino.Shell.GameType;

namespace Casino.Wallet.Services;

/// <summary>What the ad networks know this program and its ads by. A deployment sets <c>CASINO_AD_</c> and the name; otherwise the name itself is used.</summary>
public static class AdIdentifiers
{
    public static string InterstitialAccount => Read("INTERSTITIAL_ACCOUNT");

    public static string VideoAccount => Read("VIDEO_ACCOUNT");

    public static string Video(bool hasSound) => Read(hasSound ? "VIDEO_SOUND" : "VIDEO_MUTED");

    public static string Interstitial(GameType edition) => Read(HasOwnAds(edition) ? $"INTERSTITIAL_{edition}" : "INTERSTITIAL_DEFAULT");

    static bool HasOwnAds(GameType edition) => edition is ALL_IN_ONE or VELMARO or CARIBEAN_POKER or BLACKJACK or BAN_LUCK
        or TEXAS_HOLDEM or BACCARAT or PAI_GOW_POKER or THREE_CARD_POKER or HIGH_LOW or LET_IT_RIDE or MIS_STUD or SPANISH21
        or CARIBBEAN_BLACKJACK or OMAHA_POKER or RED_DOG or VIDEO_POKER or ULTIMATE_TEXAS_HOLDEM or HIGH_CARD_FLUSH
        or BLACKJACK_TRAINER or CRAZY_FOUR or QUINTOLA or CRISS_CROSS_POKER or FOUR_CARD_POKER or THREE_CARD_RUMMY;

    static string Read(string name) => Environment.GetEnvironmentVariable($"CASINO_AD_{name}") ?? name;
}
