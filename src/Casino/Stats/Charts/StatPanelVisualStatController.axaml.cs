/*
 * Fills the page that compares the games with one another. Show draws three pies from
 * StatisticWinLosePieChart, names the game with the largest single win, lists played games that
 * the charts leave out, and ends by calling SortBy for the table. After that a click on a column
 * head goes through OnClickHead to SortBy, which reads the records again and rebuilds the rows;
 * the pies and texts change only through Show.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Casino.Stats.StatReporter;
using static Casino.Stats.StatController;

namespace Casino.Stats.Charts;

/// <summary>The charts over all games: three pies, and under them a table that can be sorted.</summary>
public sealed partial class StatPanelVisualStatController : UserControl
{
    const double BarStagger = .06;

    public StatPanelVisualStatController() => InitializeComponent();

    public void Show()
    {
        Fill(HandPie, WinLosePieType.TOTAL);
        Fill(WinPie, WinLosePieType.WIN);
        Fill(LosePie, WinLosePieType.LOSE);
        // MaxBy gives null for an empty list, so the next line needs at least one reporter. On a
        // tie the first in the list is named.
        var luckiest = Utility.GetListReporter().MaxBy(record => record.GetBiggestWin())!;
        BiggestWin.Text = Utility.ConvertMoneyNormal(luckiest.GetBiggestWin());
        BiggestWinGame.Text = luckiest.GetBiggestWin() > 0 ? NameOf(luckiest) : "still to come";
        BaseStatReporter[] uncharted = [CrissCrossPoker, OmahaPoker, PaiGowPoker, ThreeCardRummy];
        string leftOut = string.Join(", ", uncharted.Where(record => record.GetRound() > 0).Select(NameOf));
        LeftOut.Text = $"Counted on their own pages only: {leftOut}";
        LeftOut.IsVisible = leftOut != "";
        SortBy(ByHands);
    }

    static string NameOf(BaseStatReporter record) => Utility.GetGameNameFromGameType(record.ReporterType);

    static void Fill(PieChartController pie, WinLosePieType type)
    {
        var figures = new StatisticWinLosePieChart(type);
        pie.UpdateChartUI(figures.Slices());
        pie.Content = new TextBlock
        {
            TextAlignment = TextAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Inlines =
            [
                new Avalonia.Controls.Documents.Run(figures.Caption.TrimEnd() + "\n") { FontSize = 13, Foreground = Palette.Get("IvoryQuiet") },
                new Avalonia.Controls.Documents.Run($"{figures.Total}") { FontSize = 23, FontWeight = FontWeight.SemiBold },
            ],
        };
    }

    void SortBy(Button head)
    {
        foreach (var other in Heads.Children) other.Classes.Set("sorts", other == head);
        var played = StatisticWinLosePieChart.Played();
        // A column is known by its position among the heads, so moving a head in the markup
        // changes what it sorts by. Played comes most hands first, and as LINQ sorting is stable,
        // games with equal figures keep that order.
        IEnumerable<BaseStatReporter> sorted = Heads.Children.IndexOf(head) switch
        {
            0 => played.OrderBy(NameOf),
            1 => played,
            2 => played.OrderByDescending(record => record.GetWin()),
            3 => played.OrderByDescending(record => record.GetLose()),
            _ => played.OrderByDescending(record => record.GetBiggestWin()),
        };
        NoData.IsVisible = played.Count == 0;
        Rows.Children.Clear();
        foreach (var (line, record) in sorted.Index())
        {
            var row = new ChartRow();
            Rows.Children.Add(row);
            row.Show(record, played.IndexOf(record), played.Max(other => other.GetBiggestWin()), line * BarStagger);
        }
        Scroll.ScrollToHome();
    }

    void OnClickHead(object? sender, RoutedEventArgs e) => SortBy((Button)sender!);
}
