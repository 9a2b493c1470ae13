namespace Casino.Shell;

/// <summary>Outside addresses, named by whoever deploys the program. Where one is empty, the button that would open it is hidden.</summary>
public static class UrlDefine
{
    /// <summary>Store page of the all-games program.</summary>
    public static string STORE_APP_LINK => Read("CASINO_STORE_URL");

    /// <summary>A conversation with the maker.</summary>
    public static string MESSAGE_REQUEST => Read("CASINO_CONTACT_URL");

    /// <summary>The maker's page in the store.</summary>
    public static string APP_PAGE => Read("CASINO_MAKER_URL");

    /// <summary>Store page of the Blackjack single-game edition.</summary>
    public static string ISOLATE_BLACKJACK => Read("CASINO_BLACKJACK_URL");

    /// <summary>Store page of the Spanish 21 single-game edition.</summary>
    public static string ISOLATE_SPANISH21 => Read("CASINO_SPANISH21_URL");

    /// <summary>Store page of the single-game edition that is running.</summary>
    public static string ISOLATE_APP_PAGE => Read("CASINO_EDITION_URL");

    /// <summary>The mailbox for questions.</summary>
    public static string SUPPORT_MAIL => Read("CASINO_SUPPORT_MAIL");

    /// <summary>The server by which the program tells whether the network is there.</summary>
    public static string PING_ADDRESS => Read("CASINO_PING_URL");

    static string Read(string variable) => Environment.GetEnvironmentVariable(variable)?.Trim() ?? "";
}
