/*
 * Builds a table with the Higher and Lower rates of each card side by side, and lights the row of
 * the card being called on. The rates come from HiLoServer's own lookups, so the panel prints what
 * a correct call multiplies by. Rows are kept in point order from ace to king, and ShowHightLight
 * finds a row by that order.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Games.OtherCards.HiLo;

/// <summary>The rates of both calls for every card, as rows of the payout panel.</summary>
public sealed class HiLoPayoutTable : StackPanel
{
    static readonly string[] _cardNames = ["Ace", "2", "3", "4", "5", "6", "7", "8", "9", "10", "Jack", "Queen", "King"];

    readonly List<PayoutRow> _rows = [];

    public HiLoPayoutTable()
    {
        Children.Add(new Panel { Children = { Heading("Card", HorizontalAlignment.Left), InMiddleColumn(Heading("Higher")), Heading("Lower") } });
        for (int point = HiLoServer.Ace; point <= HiLoServer.King; point++)
        {
            // For an ace or a king the server's lookup would still return 1.1, hence the dash.
            bool isCalled = HiLoServer.CanLieFaceUp(point);
            // On a two, Lower prints x10.7, the rate of Higher on a queen, as the server mirrors
            // the points (14 - 2 = 12).
            var row = new PayoutRow { Text = _cardNames[point - 1], Figure = isCalled ? Write(HiLoServer.GetPayOutLow(point)) : "–" };
            // The Higher figure is bound to the row's colour and size, so it changes along with
            // the row.
            var higher = new TextBlock
            {
                Text = isCalled ? Write(HiLoServer.GetPayOutHigh(point)) : "–",
                VerticalAlignment = VerticalAlignment.Center,
                [!TextBlock.ForegroundProperty] = row[!PayoutRow.ForegroundProperty],
                [!TextBlock.FontSizeProperty] = row[!PayoutRow.FontSizeProperty],
                FontWeight = Avalonia.Media.FontWeight.Medium,
            };
            _rows.Add(row);
            Children.Add(new Panel { Children = { row, InMiddleColumn(higher) } });
        }
    }

    /// <summary>A rate as it is printed: "x1.15".</summary>
    public static string Write(decimal rate) => "x" + rate.ToString(CultureInfo.InvariantCulture);

    /// <summary>Lights the row of the face-up card, or none.</summary>
    public void ShowHightLight(int? cardPoint)
    {
        // Points start at 1 and indexes at 0; a null point equals no index, which clears all rows.
        foreach (var (index, row) in _rows.Index()) row.Classes.Set("won", index + 1 == cardPoint);
    }

    static SectionHeading Heading(string text, HorizontalAlignment side = HorizontalAlignment.Right) =>
        new() { Text = text, Classes = { "small" }, HorizontalAlignment = side };

    static Control InMiddleColumn(Control control)
    {
        (control.HorizontalAlignment, control.Margin) = (HorizontalAlignment.Right, new Thickness(0, 0, 92, 0));
        return control;
    }
}
