/*
 * Fills a side window with statistics or a text about the game, a row of promoted games and
 * buttons that show only where their target is available. The constructor sets what the
 * surroundings decide, while OnClickShow opens the window and picks the page anew each time.
 * Independently of that, InitListGameInfo starts FillList, which refreshes the promoted games,
 * adds their icons one by one and then starts TriggerRateButton. That one reads a remote value to
 * mark the icons and perhaps reveal the rate button.
 */
using Avalonia.Interactivity;
using Casino.Games;
using Casino.Stats.Pages;
using static Casino.Shell.GameType;

namespace Casino.Shell.Menu;

/// <summary>The side menu of a single-game edition: the game's statistics, the maker's other games, and the ways to reach the maker.</summary>
public sealed partial class ChangeGamePanelIsolate : TableWindow
{
    const double BetweenIcons = .2, BeforeRateButton = .5;

    const string AboutTrainer = """
        # About
        The trainer teaches the basic strategy of blackjack: for every hand and every card of the dealer, the move that loses least in the long run.

        Look a move up in the chart, or practise until you no longer need it.
        """;

    public ChangeGamePanelIsolate()
    {
        InitializeComponent();
        Title = Utility.GetGameName();
        KeepToTheSide();
        BankrollButton.IsVisible = BankrollChoice.IsOffered;
        AllGamesButton.IsVisible = Utility.CanOpen(UrlDefine.APP_PAGE);
        ContactButton.IsVisible = ContactPanel.IsOffered;
        // Comes last because it reads the visibility that the lines above have set.
        FitFoot();
    }

    /// <summary>
    /// Looked up in the current scene at each access, so it must not be read while no scene is
    /// current.
    /// </summary>
    public static ChangeGamePanelIsolate Instance => Run.Current.Scenes.Current!.GetPopup<ChangeGamePanelIsolate>();

    /// <summary>A table has started and has compared the remote configuration. Baccarat promotes nothing.</summary>
    public static void InitListGameInfo()
    {
        if (!Utility.IsAllInOneApp() && !Utility.IsBaccaratIsolate()) Instance.Play(Instance.FillList());
    }

    /// <summary>The game's key among the switches of the rate button; games without one share Blackjack's.</summary>
    public static string GetGameNameInServer(GameType gameType) => gameType switch
    {
        VELMARO => ServerDataKey.Velmaro,
        CARIBEAN_POKER => ServerDataKey.CaribbeanStud,
        BAN_LUCK => ServerDataKey.BanLuck,
        TEXAS_HOLDEM => ServerDataKey.TexasHoldem,
        BACCARAT => ServerDataKey.Baccarat,
        THREE_CARD_POKER => ServerDataKey.ThreeCardPoker,
        HIGH_LOW => ServerDataKey.HighLow,
        LET_IT_RIDE => ServerDataKey.LetItRide,
        MIS_STUD => ServerDataKey.MisStud,
        SPANISH21 => ServerDataKey.Spanih21,
        CARIBBEAN_BLACKJACK => ServerDataKey.CaribbeanBlackjack,
        OMAHA_POKER => ServerDataKey.OmahaPoker,
        VIDEO_POKER => ServerDataKey.VideoPoker,
        ULTIMATE_TEXAS_HOLDEM => ServerDataKey.UltimateTexasHoldem,
        HIGH_CARD_FLUSH => ServerDataKey.HighCardFlush,
        CRAZY_FOUR => ServerDataKey.CrazyFour,
        QUINTOLA => ServerDataKey.Quintola,
        _ => ServerDataKey.Blackjack,
    };

    public void OnClickShow()
    {
        Open();
        var game = Utility.GetCurrentGameType();
        // A game with collection pages shows its statistics. Of the rest, the trainer has a text
        // of its own, and the others take the first sentence of their rules.
        if (CollectionPages.Has(game)) StatPanelIsolateController.Show(Page);
        else Page.Content = new RuleText { Text = game == BLACKJACK_TRAINER ? AboutTrainer : AboutGame() };
    }

    /// <summary>Stands in place of the statistics where a game keeps none.</summary>
    static string AboutGame() => $"""
        # About
        {RuleText.FirstSentence(TableList.ReadText(MySceneManager.GetCurrentSceneName(), "Rules.md") ?? "")}.

        This table keeps no statistics. The button beside the cogwheel opens its rules.
        """;

    IEnumerable<Wait> FillList()
    {
        if (Run.Current.Settings.HasPrompts) yield return Wait.Until(Play(PromotedGames.CheckNewGame()));
        // The update is waited for before Load runs, so the icons are built from what is stored
        // afterwards.
        yield return Wait.Until(Play(PromotedGames.Update()));
        foreach (var (game, picture) in PromotedGames.Load())
        {
            var icon = new PromotedGameIcon();
            icon.InitInfo(game, picture);
            // Must stand before the Add: the count is 0 only while the list is empty, so the first
            // icon is set as new and those after it are not.
            if (Icons.Children.Count == 0) icon.SetNewGame();
            Icons.Children.Add(icon);
            // Set with an icon rather than before the loop, so an empty list does not reveal the
            // section.
            MoreGames.IsVisible = true;
            yield return Wait.Seconds(BetweenIcons);
        }
        // Started after the loop because it goes over the icons present; one added later would
        // miss its mark. It runs for an empty list too, since the rate button does not depend on
        // the icons.
        Play(TriggerRateButton());
    }

    /// <summary>The remote switch: 0 marks the games as advertisements, 1 offers the rate button.</summary>
    IEnumerable<Wait> TriggerRateButton()
    {
        long request = ServerDataManager.RequestGetData(ServerDataKey.Config, ServerDataKey.TriggerRate, GetGameNameInServer(Utility.GetCurrentGameType()));
        while (!ServerDataManager.IsFinish(request)) yield return Wait.Seconds(.1);
        // With 0 the icons get the advertisement mark and the method ends; with 1 they go without
        // it and the rate button may follow; with 2, say, there is neither mark nor button.
        long value = ServerDataManager.GetInt(request, true);
        foreach (var icon in Icons.Children.Cast<PromotedGameIcon>()) icon.SetActiveAdsImage(value == 0);
        if (value != 1) yield break;
        yield return Wait.Seconds(BeforeRateButton);
        RateButton.IsVisible = Utility.CanOpen(UrlDefine.ISOLATE_APP_PAGE);
        FitFoot();
    }

    /// <summary>
    /// Nothing calls this by itself when a button appears or goes, so call it after each change of
    /// visibility in the foot.
    /// </summary>
    void FitFoot() => FootLine.IsVisible = Foot.Children.Any(button => button.IsVisible);

    void OnClickBankroll(object? sender, RoutedEventArgs e)
    {
        // Closing comes first because Close gives back the keyboard; done afterwards, it would do
        // so with the bankroll panel already showing.
        Close();
        BankrollSettingPanel.GetInstance().Show(showCurrentBankroll: true, isShowFirstTime: false);
    }

    void OnClickGameIcon(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.APP_PAGE);

    void OnClickContact(object? sender, RoutedEventArgs e) => ContactPanel.Show();

    void OnClickRate(object? sender, RoutedEventArgs e) => Utility.RequestRate();
}
