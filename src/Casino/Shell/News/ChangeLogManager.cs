namespace Casino.Shell.News;

/// <summary>The news of the all-games edition, shown once for each version.</summary>
public static class ChangeLogManager
{
    /// <summary>A new player gets to the first table undisturbed, and reads the news at the second.</summary>
    public static void CheckAndShow()
    {
        if (!Utility.IsAllInOneApp()) return;
        if (MyPlayerDataSaver.GetInt(PlayerPrefKey.FirstTimeUpdateGame, 1) == 1)
        {
            MyPlayerDataSaver.SetInt(PlayerPrefKey.FirstTimeUpdateGame, 0);
            return;
        }
        if (MyPlayerDataSaver.GetInt(PlayerPrefKey.AppVersionCode, 0) >= GameSetting.currentAppVersionCode) return;
        ForceShow();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.AppVersionCode, GameSetting.currentAppVersionCode);
        MyPlayerDataSaver.Save();
    }

    public static void ForceShow() => Run.Current.Scenes.Current!.GetPopup<ChangeLogPanel>().Show();
}
