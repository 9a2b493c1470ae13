using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Casino.Games;
using Casino.Stats.Pages;
using static Casino.Shell.GameType;

namespace Casino.Stats;

/// <summary>The games in the statistics window, by kind and alphabet, with their hands; above them the line for all.</summary>
public sealed partial class StatGameList : UserControl
{
    const double RowHeight = 35;

    public StatGameList()
    {
        InitializeComponent();
        Watch(AllGames, ALL_IN_ONE);
    }

    /// <summary>The player has chosen a game, or <see cref="ALL_IN_ONE"/>.</summary>
    public event Action<GameType>? Chosen;

    public void Show(GameType gameOn)
    {
        var games = TableList.All.Keys.Select(Utility.GetGameTypeFromSceneName).OfType<GameType>().OrderBy(Utility.GetGameNameFromGameType).ToLookup(KindOf);
        AllGames.Count = StatController.GetTotalRound(ALL_IN_ONE);
        AllGames.IsChecked = gameOn == ALL_IN_ONE;
        Left.Children.Clear();
        Right.Children.Clear();
        Add(Left, "Poker", games["Poker"], gameOn);
        Add(Right, "Blackjack", games["Blackjack"], gameOn);
        Add(Right, "Other", games["Other"], gameOn);
    }

    static string KindOf(GameType game) => game switch
    {
        BLACKJACK or SPANISH21 or LUCKY_LADY_BLACKJACK or CARIBBEAN_BLACKJACK or THREE_CARD_BLACKJACK or BLACKJACK_TRAINER or BAN_LUCK => "Blackjack",
        SICBO or BACCARAT or HIGH_LOW or HORSE_RACE or RED_DOG or WAR or POKER_WAR => "Other",
        _ => "Poker",
    };

    void Add(StackPanel column, string heading, IEnumerable<GameType> games, GameType gameOn)
    {
        if (!games.Any()) return;
        column.Children.Add(new SectionHeading { Text = heading, Classes = { "small" }, Margin = new Thickness(14, column.Children.Count > 0 ? 22 : 0, 0, 0) });
        foreach (var game in games)
        {
            var row = new ListRow
            {
                Content = Utility.GetGameNameFromGameType(game),
                Count = CollectionPages.Has(game) ? Utility.GetStatReporterFromGameType(game).GetRound() : 0,
                Height = RowHeight,
                GroupName = AllGames.GroupName,
            };
            AutomationProperties.SetName(row, (string)row.Content);
            column.Children.Add(row);
            row.IsChecked = game == gameOn;
            Watch(row, game);
        }
    }

    void Watch(ListRow row, GameType game) => row.Click += (_, _) => Chosen?.Invoke(game);
}
