namespace Casino.Shell.News;

/// <summary>What comes up by itself at a table: the news, the question for a rating, the guide to the other games.</summary>
public static class Prompts
{
    public static void AtTableStart()
    {
        if (Run.Current.Settings.HasPrompts) ChangeLogManager.CheckAndShow();
    }

    public static void AfterHand(bool isWin)
    {
        if (!Run.Current.Settings.HasPrompts) return;
        RatePanel.IncreaseCounter();
        if (isWin) RatePanel.RequestShow();
        if (IsGuideDue()) Utility.ShowMoreGameGuide();
    }

    /// <summary>The guide waits for a hand at whose end nothing else lies over the table.</summary>
    static bool IsGuideDue()
    {
        var user = UserController.GetInstance();
        return Utility.IsAllInOneApp() && Utility.GetCurrentGameType() == GameType.VELMARO
            && !user.DidPlayOtherGame() && user.CanShowMoreGameGuide()
            && !Run.Current.Scenes.Current!.IsCovered;
    }
}
