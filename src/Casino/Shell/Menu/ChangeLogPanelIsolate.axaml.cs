/*
 * Decides whether a game's news is due and builds its text from what the game has. CheckAndShow
 * compares the number from GetVersion with the one saved for the game, saves the new one and opens
 * the popup through Show. Section and IsInSettings choose lines of the news and also decide
 * whether CheckButton appears and where it leads.
 */
using Avalonia.Interactivity;
using static Casino.Shell.GameType;

namespace Casino.Shell.Menu;

/// <summary>What is new in a single-game edition, shown once for each version of its game.</summary>
public sealed partial class ChangeLogPanelIsolate : DialogWindow
{
    public ChangeLogPanelIsolate() => InitializeComponent();

    /// <summary>The section of the table's variants that tells the news; null where they are not there.</summary>
    static int? Section => Utility.GetCurrentGameType() switch
    {
        SPANISH21 => 0,
        CARIBEAN_POKER or MIS_STUD => 1,
        HIGH_CARD_FLUSH => 2,
        THREE_CARD_POKER => 3,
        PAI_GOW_POKER => 4,
        ULTIMATE_TEXAS_HOLDEM => 5,
        _ => null,
    };

    /// <summary>
    /// None of these games has a Section as well. If one had both, both lines would appear, but the
    /// button would lead to the variants.
    /// </summary>
    static bool IsInSettings =>
        Utility.GetCurrentGameType() is VELMARO or BLACKJACK or TEXAS_HOLDEM or LET_IT_RIDE or CRAZY_FOUR or QUINTOLA or CRISS_CROSS_POKER or FOUR_CARD_POKER;

    /// <summary>0 for a game that has no news.</summary>
    public static int GetVersion() => Utility.GetCurrentGameType() switch
    {
        TEXAS_HOLDEM or OMAHA_POKER => 1,
        VELMARO or BLACKJACK_TRAINER or QUINTOLA => 2,
        CRAZY_FOUR or FOUR_CARD_POKER => 3,
        CARIBEAN_POKER or BLACKJACK or LET_IT_RIDE => 4,
        THREE_CARD_POKER => 7,
        MIS_STUD or CRISS_CROSS_POKER => 9,
        HIGH_CARD_FLUSH => 10,
        SPANISH21 => 14,
        PAI_GOW_POKER => 23,
        ULTIMATE_TEXAS_HOLDEM => 24,
        _ => 0,
    };

    public static void CheckAndShow()
    {
        string key = Utility.GetGameName() + PlayerPrefKey.AppVersionCode;
        // A missing entry reads as 0, so a game of version 0 shows nothing. With 3 saved and
        // version 4 the news appears; with 4 saved it does not.
        if (MyPlayerDataSaver.GetInt(key, 0) >= GetVersion()) return;
        // Saved before the window opens, so the news counts as shown however the window is left.
        MyPlayerDataSaver.SetInt(key, GetVersion());
        Run.Current.Scenes.Current!.GetPopup<ChangeLogPanelIsolate>().Show();
    }

    void Show()
    {
        List<string> lines = [$"# {Utility.GetGameName()}, version {GetVersion()}"];
        if (Section is not null) lines.Add("- **More ways to play.** Read what tells the variants apart, and choose one in the settings.");
        if (IsInSettings) lines.Add("- **Make the table your own.** The settings have its options, the card backs and the music.");
        if (BankrollChoice.IsOffered) lines.Add("- **Bring only a part of your chips.** The rest stays off the table and cannot be lost.");
        lines.Add(Utility.GetCurrentGameType() == BLACKJACK_TRAINER
            ? "- **Learn, then practise.** The menu has the rules, the strategy charts and a calculator for the house edge."
            : "- **The rules are at hand.** The button beside the cogwheel opens them.");
        News.Text = string.Join('\n', lines);
        CheckButton.IsVisible = Section is not null || IsInSettings;
        // Without CheckButton the gold passes to OkButton, as for OMAHA_POKER, which has neither a
        // Section nor a place in IsInSettings.
        OkButton.Classes.Set("gold", !CheckButton.IsVisible);
        Open();
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => Close();

    void OnClickCheckNewVersion(object? sender, RoutedEventArgs e)
    {
        Close();
        // The test is for null, not for 0, because 0 is a real section, that of SPANISH21.
        if (Section is { } section) TextPanelWithToggleTabItem.ShowVariants(section);
        else BaseSettingPanel.Instance!.Show();
    }
}
