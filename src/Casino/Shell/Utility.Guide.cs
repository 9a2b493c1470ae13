namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>Points the player to the other games, and notes when.</summary>
    public static void ShowMoreGameGuide()
    {
        Run.Current.Scenes.Current!.GetPopup<MoreGameGuidePanel>().Show();
        MyPlayerDataSaver.SetLong(PlayerPrefKey.LastTimeShowMoreGame, DailyClockNow().Ticks);
    }
}
