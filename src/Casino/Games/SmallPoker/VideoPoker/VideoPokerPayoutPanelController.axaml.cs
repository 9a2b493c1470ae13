/*
 * Builds the large pay table once from VideoPokerPayTables, with the hand names in one part and a
 * column for each bet in the other; afterwards UpdateSingleHand just moves the "lit" class.
 */
using Avalonia.Controls;

namespace Casino.Games.SmallPoker.VideoPoker;

/// <summary>The large pay table: what each hand pays, in a column for every bet.</summary>
public sealed partial class VideoPokerPayoutPanelController : UserControl
{
    public VideoPokerPayoutPanelController()
    {
        InitializeComponent();
        // Any bet would do here, as the names and their order do not depend on it.
        Rows.Children.AddRange(VideoPokerPayTables.For(1).Select(row => new Border { Classes = { "row" }, Child = new SerifText { Text = row.Name } }));
        Columns.Children.AddRange(Enumerable.Range(1, VideoPokerPayTables.MostCredits).Select(MakeColumn));
    }

    /// <summary>Lights the column of a bet.</summary>
    public void UpdateSingleHand(int creditCount)
    {
        foreach (var (index, column) in Columns.Children.Index()) column.Classes.Set("lit", index + 1 == creditCount);
    }

    static Border MakeColumn(int credits)
    {
        var cells = new StackPanel { Children = { new TextBlock { Text = credits == 1 ? "1 credit" : $"{credits} credits" } } };
        // The rows are fetched for this very bet because the royal flush pays more at the highest
        // one: 4 credits give 4 * 250 = 1000, but 5 give 5 * 800 = 4000.
        cells.Children.AddRange(VideoPokerPayTables.For(credits).Select(row => new TextBlock { Text = $"{row.Odds.Back(credits):0}" }));
        return new Border { Classes = { "column" }, Child = cells };
    }
}
