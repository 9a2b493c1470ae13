namespace Casino.Shell;

public static class NetworkSetting
{
    /// <summary>Seconds an answer of the shared database may take before the player is told that there is no connection.</summary>
    public const float TimeOutRequest = 10;
}
