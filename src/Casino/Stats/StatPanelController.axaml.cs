/*
 * Joins the list of games, the tabs and the page area of the statistics window. Every change goes
 * through ShowPage: opening the window, choosing a game in the list, or switching the tab. It
 * stores the game in _currentGameType, reads the selected tab, and sets from these two what is
 * visible. The tab handler and the Play Now button later work from that stored game.
 */
using Avalonia.Input;
using Avalonia.Interactivity;
using Casino.Games;
using Casino.Stats.Pages;
using static Casino.Shell.GameType;

namespace Casino.Stats;

/// <summary>The window with every game's statistics and rules, and the charts over all of them.</summary>
public sealed partial class StatPanelController : TableWindow
{
    const double TimeDialog = 5;
    const int CheatTaps = 8;

    /// <summary>
    /// Set by ShowPage only, and read when the tab changes or Play Now is clicked.
    /// </summary>
    GameType _currentGameType;
    int _cheatCount;

    public StatPanelController()
    {
        InitializeComponent();
        Games.Chosen += ShowPage;
        PageTabs.SelectionChanged += (_, _) =>
        {
            SoundManager.PlayButtonTapSound();
            // The game stays and only the tab differs, so the same page is built again for the new
            // tab.
            ShowPage(_currentGameType);
        };
        Contact.IsVisible = Utility.CanOpen(UrlDefine.MESSAGE_REQUEST);
        Rate.IsVisible = Utility.CanOpen(Utility.RateAddress);
    }

    /// <summary>Opens the window on the game being played, or closes it when it is open.</summary>
    public static void OnClickShow(BarButton button)
    {
        var panel = Run.Current.Scenes.Current!.GetPopup<StatPanelController>();
        panel.BarButton = button;
        if (panel.IsOpen) panel.Close();
        else panel.ShowGame(Utility.GetCurrentGameType());
    }

    public void ShowGame(GameType gameType)
    {
        AnalManager.GetInstance().LogOpenStatPanel();
        Open();
        // Refreshes the hand counts on each opening and marks the current game. This raises no
        // Chosen, so ShowPage has to be called as well.
        Games.Show(gameType);
        ShowPage(gameType);
    }

    /// <summary>Over its rules some games go by another of their names.</summary>
    static string TitleOf(GameType game, bool isRules) => (game, isRules) switch
    {
        (ALL_IN_ONE, _) => "All Game",
        (SICBO, _) => "Sicbo - The Three Dice Game",
        (VELMARO, true) => "Velmaro",
        (BAN_LUCK, true) => "Ban-Luck",
        (CARIBEAN_POKER, true) => "Carribean Stud",
        (STUD5, true) => "Five Card Stud (HongKong Poker)",
        (TEXAS_HOLDEM, true) => "Texas Holdem",
        (HIGH_LOW, true) => "High Low",
        (ULTIMATE_TEXAS_HOLDEM, true) => "Ultimate Texas Holdem",
        _ => Utility.GetGameNameFromGameType(game),
    };

    void ShowPage(GameType game)
    {
        _currentGameType = game;
        // The second tab, index 1, holds the rules. As the tab is read here and not set, choosing
        // another game keeps the player on the same tab.
        bool isAll = game == ALL_IN_ONE, isRules = PageTabs.SelectedIndex == 1;
        // Read on the statistics tab too, because the line under the title is the first sentence
        // of the rules. A game without a rules text gets an empty string.
        string rules = isAll ? HouseRules.Text : TableList.ReadText(Utility.GetGameSceneNameFromGameType(game), "Rules.md") ?? "";
        PageTitle.Text = TitleOf(game, isRules);
        About.Text = isAll ? "One purse for all tables" : RuleText.FirstSentence(rules);
        GameIcon.Game = game;
        GameIcon.IsVisible = PlayNow.IsVisible = !isAll;
        ContactPanel.IsVisible = isAll;
        RuleScroll.IsVisible = isRules;
        Charts.IsVisible = !isRules && isAll;
        // On the statistics tab a single game shows either Page or NoPage, as CollectionPages.Has
        // decides; on the rules tab both are hidden.
        Page.IsVisible = !isRules && !isAll && CollectionPages.Has(game);
        NoPage.IsVisible = !isRules && !CollectionPages.Has(game);
        NoPage.Text = game == BLACKJACK_TRAINER ? "The trainer keeps its own statistics: you find them in its menu." : "No statistics are kept of this game.";

        if (isRules)
        {
            Rules.Text = rules;
            // The scroll area is shared by all games, so without this the next rules could open
            // halfway down.
            RuleScroll.ScrollToHome();
            return;
        }
        // Reached on the statistics tab only, so reading rules logs no page event.
        PageEvents.Log(game);
        if (Charts.IsVisible) Charts.Show();
        if (Page.IsVisible) Page.Show(game);
    }

    void OnClickPlayNow(object? sender, RoutedEventArgs e)
    {
        if (_currentGameType == Utility.GetCurrentGameType()) DialogManager.Show("You are currently playing this game", TimeDialog);
        else LeaveFor(_currentGameType);
    }

    void OnClickContact(object? sender, RoutedEventArgs e) => Utility.MessageRequest();

    void OnClickRate(object? sender, RoutedEventArgs e) => Utility.RequestRate();

    /// <summary>A hidden switch for whoever tests the ads: eight taps on the page's title.</summary>
    void OnClickCheat(object? sender, PointerPressedEventArgs e)
    {
        // Acts on taps 8, 16, 24 and so on. The count is not reset, so taps add up over pages for
        // as long as this window object lives.
        if (++_cheatCount % CheatTaps != 0) return;
        AdsManager.GetInstancce().ForceShowAds = true;
        DialogManager.Show("force show ads", TimeDialog);
        if (Utility.CanOpen(Utility.RateAddress)) RatePanel.ForceShow();
    }
}
