namespace Casino.Wallet.Services;

/// <summary>Follows the configuration that all running copies share.</summary>
public sealed class RemoteConfig
{
    bool _isChecked;

    /// <summary>True once the version has been compared in this run: tables wait for it before they read their own values.</summary>
    public static bool FinishCheckConfigVersion => Run.Current.Get<RemoteConfig>()._isChecked;

    /// <summary>Asks whether the configuration has changed since this copy last looked.</summary>
    public static IEnumerable<Wait> CheckVersion()
    {
        int known = MyPlayerDataSaver.GetInt(PlayerPrefKey.ConfigVersion, 1);
        long request = ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.ConfigVersion);
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.3);
        long current = ServerDataManager.HasFailed(request) ? known : ServerDataManager.GetLong(request, true);
        GameSetting.HaveNewConfig = known != current;
        Run.Current.Get<RemoteConfig>()._isChecked = true;
        ChangeGamePanelIsolate.InitListGameInfo();
        if (!GameSetting.HaveNewConfig) yield break;
        MyPlayerDataSaver.SetInt(PlayerPrefKey.ConfigVersion, (int)current);
        MyPlayerDataSaver.Save();
        AdsManager.GetInstancce().CheckConfig();
    }
}
