/*
 * Fills a window with the icons of the chosen tab's offered games. Show recounts the tabs, fills
 * the list through OnClickTabItems and opens the window; a change of tab runs the same refill.
 * Icons are made on first need and kept in _icons, while the chosen tab lives in the run's
 * LastChoice, from which the constructor restores it.
 */
using Avalonia.Interactivity;

namespace Casino.Shell.Chooser;

/// <summary>The window with all games, under four tabs. A click on one leads to its table.</summary>
public sealed partial class ChangeGamePanelController : TableWindow
{
    /// <summary>
    /// Paired with the tabs by position, so the order here must match that of the tabs in the
    /// markup.
    /// </summary>
    static readonly IReadOnlyList<GameType>[] _shelves = [GameShelves.All, GameShelves.Poker, GameShelves.Blackjack, GameShelves.Other];

    readonly Dictionary<GameType, ChangeGAmePanelGameIcon> _icons = [];

    public ChangeGamePanelController()
    {
        InitializeComponent();
        ContactButton.IsVisible = Utility.CanOpen(UrlDefine.MESSAGE_REQUEST);
        RateButton.IsVisible = Utility.CanOpen(UrlDefine.STORE_APP_LINK);
        TabItems.SelectedIndex = Run.Current.Get<LastChoice>().CurrentTab;
        // Attached after the restored index is set, so restoring does not fill the list. With
        // nothing selected the index is -1, which becomes the first tab.
        TabItems.SelectionChanged += (_, _) => OnClickTabItems(Math.Max(0, TabItems.SelectedIndex));
    }

    public static ChangeGamePanelController Instance => Run.Current.Scenes.Current!.GetPopup<ChangeGamePanelController>();

    /// <summary>
    /// Null until IconOf has made the icon of the newest game.
    /// </summary>
    ChangeGamePanelNewGameEffect? NewGameEffect => _icons.GetValueOrDefault(GameShelves.Newest)?.NewGameEffect;

    public void Show()
    {
        foreach (var (tab, shelf) in TabItems.Items.Cast<Tab>().Zip(_shelves))
        {
            tab.Count = shelf.Count(GameShelves.IsOffered);
            tab.IsEnabled = tab.Count > 0;
        }
        OnClickTabItems(TabItems.SelectedIndex);
        Open();
    }

    protected override void OnClosed() => NewGameEffect?.EndAnim();

    void OnClickTabItems(int index)
    {
        Run.Current.Get<LastChoice>().CurrentTab = index;
        Icons.Children.Clear();
        Icons.Children.AddRange([.. _shelves[index].Where(GameShelves.IsOffered).Select(IconOf)]);
        NewGameEffect?.DoAnim(Timeline);
    }

    ChangeGAmePanelGameIcon IconOf(GameType game)
    {
        if (_icons.TryGetValue(game, out var known)) return known;
        var icon = new ChangeGAmePanelGameIcon { Game = game };
        // The current game's icon gets no handler, so clicking it does not reload the table.
        if (game != Utility.GetCurrentGameType()) icon.Click += (_, _) => LeaveFor(game);
        return _icons[game] = icon;
    }

    void OnClickContact(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.MESSAGE_REQUEST);

    void OnClickRate(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.STORE_APP_LINK);

    /// <summary>Outlives the table, but not the run.</summary>
    sealed class LastChoice
    {
        public int CurrentTab { get; set; }
    }
}
