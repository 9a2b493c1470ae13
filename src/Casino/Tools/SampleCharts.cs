/*
 * Builds sample controls for the test stage out of random figures. Both charts draw on
 * RandomFigures, which sorts from the highest figure down, so a game's place in the list also
 * picks its colour.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Casino.Stats.Charts;

namespace Casino.Tools;

/// <summary>The two charts of the statistics, with random figures of thirteen games. No record is touched.</summary>
public static class SampleCharts
{
    const int Games = 13;

    public static Control TestBarChart()
    {
        var wins = RandomFigures(50_000);
        var chart = new StackPanel { Spacing = 7 };
        foreach (var (place, (game, win)) in wins.Index())
        {
            var bar = new BarChartUiBarItem { Width = 240 };
            // The first figure is the greatest after sorting, so it sets the scale for the others.
            // The last argument grows by .06 a row, from 0 to .72 in the thirteenth.
            bar.UpdateData(win, wins[0].Figure, StatisticWinLosePieChart.ColourOf(place), place * .06);
            chart.Children.Add(new DockPanel { Children = { new TextBlock { Text = game, Width = 220 }, bar } });
        }
        return chart;
    }

    public static Control TestPieChart()
    {
        var wins = RandomFigures(500);
        int total = wins.Sum(x => x.Figure);
        var pie = new PieChartController();
        // The cast comes before the division, as whole numbers would give 0: 50 of 200 becomes
        // .25.
        pie.UpdateChartUI([.. wins.Select((x, place) => new PieCharDataModel(x.Game, (float)x.Figure / total, x.Figure, StatisticWinLosePieChart.ColourOf(place)))]);
        return new StackPanel { Spacing = 16, Children = { pie, new TextBlock { Text = $"Total win: {total}", HorizontalAlignment = HorizontalAlignment.Center } } };
    }

    static List<(string Game, int Figure)> RandomFigures(int below) =>
    [
        .. Enumerable.Range(1, Games)
            .Select(type => (Game: Utility.GetGameNameFromGameType((GameType)type), Figure: Run.Current.Decoration.Number(1, below)))
            .OrderByDescending(x => x.Figure),
    ];
}
