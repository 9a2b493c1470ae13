namespace Casino.Shell.Menu;

/// <summary>Tells of the maker's newest game, and leads to its store page if it has one.</summary>
public static class IsolateChangeLog
{
    public static void Show(string gameName, string storeUrl) => DialogManager.Show(
        $"We've just release a new casino game:<b><size=55><color=#ffa500ff>\n{gameName}\n</color></size></b>Please be sure to check it out",
        callback: () => Utility.OpenUrl(storeUrl), isTwoButton: Utility.CanOpen(storeUrl));
}
