/*
 * Builds two columns of game rows and raises Chosen when one is clicked. Show empties and refills
 * both columns, so the counts are as fresh as its last call. Setting IsChecked raises nothing,
 * since Watch listens to clicks only; the owner must show the page itself.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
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
        // Hooked up once here because this row outlives each Show; the other rows are new each
        // time and are hooked up in Add.
        Watch(AllGames, ALL_IN_ONE);
    }

    /// <summary>The player has chosen a game, or <see cref="ALL_IN_ONE"/>.</summary>
    public event Action<GameType>? Chosen;

    public void Show(GameType gameOn)
    {
        AllGames.Count = StatController.GetTotalRound(ALL_IN_ONE);
        AllGames.IsChecked = gameOn == ALL_IN_ONE;
        Left.Children.Clear();
        Right.Children.Clear();
        Add(Left, "Poker", GameShelves.Poker, gameOn);
        Add(Right, "Blackjack", GameShelves.Blackjack, gameOn);
        Add(Right, "Other", GameShelves.Other, gameOn);
    }

    void Add(StackPanel column, string heading, IEnumerable<GameType> shelf, GameType gameOn)
    {
        var games = shelf.Where(GameShelves.IsOffered).OrderBy(Utility.GetGameNameFromGameType).ToList();
        if (games.Count == 0) return;
        // Only a heading that follows something in its column gets the gap of 22 above it.
        column.Children.Add(new SectionHeading { Text = heading, Classes = { "small" }, Margin = new Thickness(14, column.Children.Count > 0 ? 22 : 0, 0, 0) });
        foreach (var game in games)
        {
            // A game without a statistics page shows 0 and its record is not asked for. The group
            // name shared with AllGames ties the rows of both columns to the line for all.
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
