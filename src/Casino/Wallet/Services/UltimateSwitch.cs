namespace Casino.Wallet.Services;

/// <summary>The remote switch that lets Ultimate Texas Hold'em be offered. It is read once in a run, and is off until then.</summary>
public sealed class UltimateSwitch
{
    bool? _isOn;

    public static bool IsOn => Current._isOn == true;

    static UltimateSwitch Current => Run.Current.Get<UltimateSwitch>();

    public static IEnumerable<Wait> Read()
    {
        if (Current._isOn is not null) yield break;
        long request = ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.AioShowUlti);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.1);
        Current._isOn = ServerDataManager.HasFailed(request) || ServerDataManager.GetInt(request, true) == 1; // a server that is away costs no table
    }
}
