using System.Globalization;
using Avalonia.Controls;
using Casino.Stats.StatReporter;

namespace Casino.Stats.Charts;

/// <summary>One game in the table under the pies: their legend, and the bar of its biggest win.</summary>
public sealed partial class ChartRow : UserControl
{
    public ChartRow() => InitializeComponent();

    /// <param name="record">The game's record.</param>
    /// <param name="place">Its place among the games by their hands, which gives the colour.</param>
    /// <param name="largestWin">The biggest win of all games.</param>
    /// <param name="delay">Seconds before its bar grows.</param>
    public void Show(BaseStatReporter record, int place, decimal largestWin, double delay)
    {
        void Fill(WinLosePieType type, TextBlock countText, TextBlock shareText)
        {
            var pie = new StatisticWinLosePieChart(type);
            int count = pie.CountOf(record);
            countText.Text = $"{count}";
            shareText.Text = Utility.RoundFloat(pie.ShareOf(count * 100L), 1).ToString(CultureInfo.InvariantCulture) + "%";
        }

        Swatch.Background = StatisticWinLosePieChart.ColourOf(place);
        Game.Text = Utility.GetGameNameFromGameType(record.ReporterType);
        Fill(WinLosePieType.TOTAL, Hands, HandShare);
        Fill(WinLosePieType.WIN, Wins, WinShare);
        Fill(WinLosePieType.LOSE, Losses, LossShare);
        Bar.UpdateData(record.GetBiggestWin(), largestWin, Swatch.Background, delay);
    }
}
