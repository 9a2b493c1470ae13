namespace Casino.Wallet.Services;

/// <summary>Who shows an ad. The numbers are stored and sent: they never change.</summary>
public enum AdProvider
{
    NONE = 0,
    VIDEO = 1,
    SPARE = 2,

    /// <summary>Whoever has one, in order of priority.</summary>
    AUTO = 3,

    INTERSTITIAL = 4,
}
