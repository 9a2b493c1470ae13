/*
 * Builds a grid of cells for one kind of hand, then updates it in place. Setting Kind creates the
 * cells and names, filed by chart key, player value and dealer value. UpdateTable and Mark only
 * walk these dictionaries, so neither adds or removes controls.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerPlayerHandKind;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>One of the chart's three blocks: a row for each hand, the highest first, and a column for each up card.</summary>
public sealed class BlackjackTrainerActionTable : Grid
{
    readonly Dictionary<ChartKey, BlackjackTrainerActionCell> _cells = [];
    readonly Dictionary<int, TextBlock> _rowNames = [], _columnNames = [];

    public BlackjackTrainerPlayerHandKind Kind
    {
        get;
        // The rows depend on the kind, so the grid is built here and stays empty if Kind is not
        // set.
        init
        {
            field = value;
            AddItems();
        }
    }

    public void UpdateTable(BlackjackTrainerCorrectAction table, Timeline timeline)
    {
        // The cells' keys come from the same Columns and RowsOf that the table is read with, so
        // each key is found.
        foreach (var (key, cell) in _cells) cell.UpdateData(table.GetAction(key), timeline);
    }

    /// <summary>Rings a hand, if it is in this block, and lights the names of its row and column.</summary>
    public void Mark(ChartKey? hand)
    {
        // Null for a hand of another kind. Nothing equals null in the comparisons below, so old
        // marks are cleared.
        var here = hand?.Kind == Kind ? hand : null;
        foreach (var (key, cell) in _cells) cell.Mark(key == here);
        foreach (var (player, name) in _rowNames) Light(name, player == here?.Player);
        foreach (var (dealer, name) in _columnNames) Light(name, dealer == here?.Dealer);

        static void Light(TextBlock name, bool isLit) =>
            (name.Foreground, name.FontWeight) = isLit ? (Palette.Get("GoldLit"), FontWeight.Bold) : (Palette.Get("IvoryText"), FontWeight.Medium);
    }

    void AddItems()
    {
        ColumnDefinitions.Add(new ColumnDefinition(66, GridUnitType.Pixel));
        RowDefinitions.Add(new RowDefinition(40, GridUnitType.Pixel));
        Put(new SerifText { Text = Kind == Pair ? "Pairs" : $"{Kind}", FontSize = 21, Foreground = Palette.Get("Heading") }, 0, 0);
        foreach (int dealer in BlackjackTrainerCorrectAction.Columns)
        {
            ColumnDefinitions.Add(new ColumnDefinition(GridLength.Auto));
            // Column 0 holds the row names, so up card 2 stands in column 1 and the ace, 11, in
            // column 10.
            Put(_columnNames[dealer] = new TextBlock { Text = ChartKey.NameOf(dealer), FontSize = 17, HorizontalAlignment = HorizontalAlignment.Center }, 0, dealer - 1);
        }
        foreach (int player in BlackjackTrainerCorrectAction.RowsOf(Kind).Reverse())
        {
            // Taken before the row is added, the count is the new row's index: 1 for the highest
            // hand, below the header.
            int row = RowDefinitions.Count;
            RowDefinitions.Add(new RowDefinition(GridLength.Auto));
            Put(_rowNames[player] = new TextBlock { Text = NameOfRow(player), FontSize = 17, Margin = new(0, 0, 13, 0), HorizontalAlignment = HorizontalAlignment.Right }, row, 0);
            foreach (int dealer in BlackjackTrainerCorrectAction.Columns) Put(_cells[new(Kind, player, dealer)] = new BlackjackTrainerActionCell(), row, dealer - 1);
        }
    }

    /// <summary>
    /// A soft total includes an ace of 11, so 18 becomes A,7. A pair is keyed by one card, so 11
    /// becomes A,A.
    /// </summary>
    string NameOfRow(int player) => Kind switch
    {
        Hard => $"{player}",
        Soft => $"A,{player - 11}",
        _ => $"{ChartKey.NameOf(player)},{ChartKey.NameOf(player)}",
    };

    void Put(Control control, int row, int column)
    {
        control.VerticalAlignment = VerticalAlignment.Center;
        SetRow(control, row);
        SetColumn(control, column);
        Children.Add(control);
    }
}
